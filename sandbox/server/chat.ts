import type { IncomingMessage, ServerResponse } from 'node:http';
import { text } from 'node:stream/consumers';
import { recordsOf } from './records';
import type { State } from './state';

const messagesOf = recordsOf<State, Map<string, string[]>>(() => new Map());

/** What players have written to support, by the id that the chat knows them by. */
export async function serveMessages(state: State, player: string, request: IncomingMessage, response: ServerResponse) {
  const messages = messagesOf(state).get(player) ?? [];
  if (request.method === 'POST') messagesOf(state).set(player, [...messages, await text(request)]);
  response.writeHead(200, { 'content-type': 'application/json' }).end(JSON.stringify(messages));
}
