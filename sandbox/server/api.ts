/*
 * Turns the body of a GraphQL request into an answer on the response. The request is parsed, put
 * on the world's list and matched against the faults first. Unless a fault answers in its place,
 * the query is then validated and executed with one flat object of resolvers as its root, for the
 * player whose session the bearer token names. State, faults and requests belong to the World that
 * the caller passes in; nothing is kept here between requests.
 */
import { readFileSync } from 'node:fs';
import type { IncomingHttpHeaders, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import {
  buildSchema,
  type DocumentNode,
  execute,
  GraphQLError,
  Kind,
  type OperationDefinitionNode,
  parse,
  validate,
} from 'graphql';
import { account } from './account';
import { admin } from './admin';
import { boxes } from './boxes';
import { care } from './care';
import { charity } from './charity';
import { community } from './community';
import { config } from './config';
import { takeFault } from './faults';
import { games } from './games/games';
import { leaderboards } from './leaderboards';
import { market } from './market';
import { mint } from './mint';
import { payouts } from './payouts';
import { pets } from './pets';
import { pictures } from './pictures';
import { referralProgramme } from './referrals';
import { refusal } from './refusal';
import { social } from './social';
import { staking } from './staking';
import type { Context, State } from './state';
import { tasks } from './tasks';
import type { Api } from './types';
import { wallet } from './wallet';
import type { World } from './world';

export const schema = buildSchema(readFileSync(join(__dirname, '../../src/api/schema.graphql'), 'utf8'));

/**
 * Spread in order, so if two modules had a field of the same name, the later one would win
 * silently. `satisfies` makes the compiler reject the object when a query or mutation is left
 * without a resolver.
 */
export const resolvers = {
  ...config,
  ...account,
  ...social,
  ...pets,
  ...pictures,
  ...mint,
  ...care,
  ...tasks,
  ...wallet,
  ...payouts,
  ...staking,
  ...community,
  ...charity,
  ...referralProgramme,
  ...leaderboards,
  ...boxes,
  ...market,
  ...games,
  ...admin,
} satisfies Record<keyof Api<'Query'> | keyof Api<'Mutation'>, unknown>;

export type Request = {
  operation: string;
  /** The root fields that it asks for: names of operations repeat. */
  fields: string[];
  variables: Record<string, unknown>;
  headers: IncomingHttpHeaders;
  /**
   * Milliseconds by the machine's own clock, not by the one that tests can shift.
   */
  at: number;
};

function describe(document: DocumentNode) {
  const operation = document.definitions.find(
    (node): node is OperationDefinitionNode => node.kind === Kind.OPERATION_DEFINITION,
  );
  // Plain fields count by their real name, not their alias; fragments at the root are passed over.
  const fields = operation?.selectionSet.selections.flatMap(node => (node.kind === Kind.FIELD ? node.name.value : []));
  return { operation: operation?.name?.value ?? '', fields: fields ?? [] };
}

function contextOf(state: State, { authorization = '' }: IncomingHttpHeaders): Context {
  // A missing header or an unknown token leads to no player rather than a refusal, so a resolver
  // that needs one must ask for it.
  const id = state.sessions.get(authorization.replace('Bearer ', ''));
  return { state, player: id === undefined ? undefined : state.players.get(id) };
}

/** Nobody waits any more once a test has ended; the chain may be gone then, too. */
export const isAwaited = ({ socket }: ServerResponse) => socket?.destroyed === false;

async function answer(state: State, document: DocumentNode, { variables, headers }: Request, response: ServerResponse) {
  const context = contextOf(state, headers);
  // Guests and admins still get through.
  if (state.config.isFullMaintenance && context.player && context.player.role !== 'ADMIN') {
    return { errors: [refusal('FULL_MAINTENANCE', { action: 'FULL_MAINTENANCE' })] };
  }
  const errors = validate(schema, document);
  if (errors.length) return { errors };
  // graphql's default resolver calls a function found on the root value with the arguments first
  // and the context second, which is why resolvers here have no parent parameter.
  const result = await execute({
    schema,
    document,
    rootValue: resolvers,
    contextValue: context,
    variableValues: variables,
  });
  for (const { originalError } of result.errors ?? []) {
    if (originalError && !(originalError instanceof GraphQLError) && isAwaited(response)) console.error(originalError);
  }
  return result;
}

/** Answers one GraphQL request, or lets it go wrong as a test has asked. */
export async function handleRequest(
  { state, faults, requests, catchUp }: World,
  headers: IncomingHttpHeaders,
  body: string,
  response: ServerResponse,
) {
  const { query, variables = {} } = JSON.parse(body) as { query: string; variables?: Record<string, unknown> };
  const document = parse(query);
  const request = { ...describe(document), variables, headers, at: Date.now() };
  // Noted before the faults apply, so a request that hangs or is dropped is on the list too.
  requests.push(request);

  const fault = takeFault(faults, [request.operation, ...request.fields]);
  if (fault?.delay) await sleep(fault.delay);
  // The response is left open: the client waits until it gives up by itself.
  if (fault?.answer === 'hang') return;
  if (fault?.answer === 'drop') {
    response.destroy();
    return;
  }
  if (fault?.status) {
    response.writeHead(fault.status).end();
    return;
  }
  await catchUp();
  // The first that applies wins: a code, a value, an empty answer, the real one. The first three
  // skip the resolvers, so the operation changes nothing. A value of 5 for the fields a and b
  // gives { a: 5, b: 5 }.
  const result = fault?.code
    ? { errors: [refusal(fault.code, fault)] }
    : fault?.value !== undefined
      ? { data: Object.fromEntries(request.fields.map(field => [field, fault.value])) }
      : fault?.answer === 'empty'
        ? {}
        : await answer(state, document, request, response);
  // Unlike 'drop', this comes after the work: the operation may have taken effect though the
  // client hears nothing.
  if (fault?.answer === 'lose') response.destroy();
  else response.writeHead(200, { 'content-type': 'application/json' }).end(JSON.stringify(result));
}
