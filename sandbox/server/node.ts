import type { ServerResponse } from 'node:http';
import type { State } from './state';

/** What a node may tell in place of the truth. */
export type NodeLies = {
  /** In gwei. */
  gasPrice?: number;
  /** Takes transactions, and passes none on. */
  keepsTransactions?: boolean;
  /** How many of a wallet's nonces are used. */
  usedNonces?: number;
};

type Question = { id: number; method: string };

function lie({ gasPrice, keepsTransactions, usedNonces }: NodeLies, method: string) {
  if (method === 'eth_gasPrice' && gasPrice) return BigInt(gasPrice) * 10n ** 9n;
  if (method === 'eth_sendRawTransaction' && keepsTransactions) return 0n;
  if (method === 'eth_getTransactionCount' && usedNonces) return BigInt(usedNonces);
  return undefined;
}

/** A second node, which the server can make lie. It stands before the chain's own. */
export async function askNode({ chain, nodeLies = {} }: State, body: string, response: ServerResponse) {
  const asked = JSON.parse(body || '[]') as Question | Question[];
  const answers = await Promise.all(
    [asked].flat().map(async question => {
      const told = lie(nodeLies, question.method);
      if (told !== undefined) return { jsonrpc: '2.0', id: question.id, result: `0x${told.toString(16)}` };
      const headers = { 'content-type': 'application/json' };
      return (await fetch(chain.url, { method: 'POST', headers, body: JSON.stringify(question) })).json();
    }),
  );
  response.writeHead(200, { 'content-type': 'application/json' });
  response.end(JSON.stringify(Array.isArray(asked) ? answers : answers[0]));
}
