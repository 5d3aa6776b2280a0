/// <reference types="node" />
import { createServer, type IncomingHttpHeaders, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { json } from 'node:stream/consumers';
import { runInThisContext } from 'node:vm';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { parse } from 'graphql';
import { sessionState, setSessionToken } from '@/api/session';
import { ErrorReporting } from '@/platform/errorReporting';
import { isGraphqlError, isServerError, isSessionOver } from '@/utils/graphqlErrors';
import { createApolloClient, dropCache } from './client';
import { flags, setFlags } from './flags';

jest.mock('@/platform/secureStore');
jest.mock('expo-crypto', () => ({ randomUUID: jest.requireActual('node:crypto').randomUUID }));

type Request = { operation: string; headers: IncomingHttpHeaders; response: ServerResponse };

const requests: Request[] = [];
let answer: (request: Request) => unknown;

/** A real server: it answers what `answer` returns, or leaves the response to it. */
const server = createServer(async (message, response) => {
  const { operationName } = (await json(message)) as { operationName: string };
  const request = { operation: operationName, headers: message.headers, response };
  requests.push(request);
  const result = answer(request);
  if (result) respond(request, result);
});
const respond = ({ response }: Request, result: unknown) =>
  response.writeHead(200, { 'content-type': 'application/json' }).end(JSON.stringify(result));
const fail = (extensions: object, message = 'refused') => ({ data: null, errors: [{ message, extensions }] });

let client: ReturnType<typeof createApolloClient>;
const untouched = flags.value;
const report = jest.spyOn(ErrorReporting, 'report');

const ME = parse(`
  query Me {
    me {
      id
      name
    }
  }
`);
const CONFIG = parse(`
  query Config {
    config {
      chainId
    }
  }
`);
const VERSION = parse(`
  query Version {
    config {
      version
    }
  }
`);
const PETS = parse(`
  query Pets {
    pets {
      id
      name
    }
  }
`);
const FEED = parse(`
  mutation Feed {
    feed
  }
`);

const me = (id: string) => ({ data: { me: { __typename: 'User', id, name: `Player ${id}` } } });
const ask = (query: typeof ME) =>
  client.query({ query, fetchPolicy: 'network-only', context: { queryDeduplication: false } });
const outcome = (promise: Promise<unknown>) =>
  promise.then(
    () => 'answered',
    (error: unknown) => error,
  );
const sent = (operation: string) => requests.filter(request => request.operation === operation);

/** Lets real connections go on while the clock of the app stands still. */
async function until(condition: () => boolean) {
  for (let turn = 0; turn < 2000 && !condition(); turn++) await new Promise(setImmediate);
  if (!condition()) throw new Error('It never happened');
}
const settle = async () => {
  for (let turn = 0; turn < 50; turn++) await new Promise(setImmediate);
};

beforeAll(async () => {
  globalThis.fetch = runInThisContext('fetch'); // the test environment's own one reaches no server
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  client = createApolloClient(`http://127.0.0.1:${(server.address() as AddressInfo).port}/graphql`);
});
beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'clearImmediate', 'queueMicrotask', 'performance'] });
  requests.length = 0;
  await setSessionToken('A');
  setFlags(untouched);
  report.mockClear();
});
afterEach(() => jest.useRealTimers());
afterAll(() => {
  server.close();
  server.closeAllConnections();
});

test('every request tells who sends it, even when storage fails', async () => {
  answer = () => me('A');
  await ask(ME);
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('unreadable'));
  await ask(ME);
  const [first, second] = sent('Me').map(request => request.headers);
  expect(first).toMatchObject({
    authorization: 'Bearer A',
    'x-api-version': '29.0.0',
    'x-platform': 'ios',
    'x-locale': 'EN',
  });
  expect(first).toMatchObject({ 'x-app-version': expect.any(String), 'x-device-name': expect.any(String) });
  expect(first!['x-device-id']).toMatch(/^[\w-]{32,36}$/);
  expect(second).toMatchObject({ 'x-locale': 'EN', 'x-device-id': first!['x-device-id'] });
});

test.each([
  ['Pets', { code: 'UNAUTHENTICATED' }, {}, { isSignedOut: true }],
  ['Pets', { action: 'LOGOUT' }, {}, { isSignedOut: true }],
  ['Me', { code: 'NOT_FOUND' }, {}, { isSignedOut: true }],
  ['Config', { code: 'NOT_FOUND' }, { isConfigFailed: true }, { reports: 1 }],
  ['Me', { code: 'INTERNAL' }, { isMeFailed: true }, { reports: 1 }],
  ['Pets', { code: 'INTERNAL' }, {}, { reports: 1 }],
  ['Config', { code: 'UNAUTHENTICATED', action: 'FULL_MAINTENANCE' }, { isFullMaintenance: true }, {}],
  ['Pets', { action: 'GAME_MAINTENANCE' }, { isGameMaintenance: true }, {}],
  ['Pets', { action: 'FORCE_UPDATE' }, { isUpdateRequired: true }, {}],
] as const)('"%s" refused with %j', async (operation, extensions, raised, consequences) => {
  const { isSignedOut = false, reports = 0 }: { isSignedOut?: boolean; reports?: number } = consequences;
  answer = () => fail(extensions);
  const error = await outcome(ask({ Me: ME, Config: CONFIG, Pets: PETS }[operation]));
  await settle();
  expect(flags.value).toEqual({ ...untouched, ...raised });
  expect(sessionState.value.sessionToken).toBe(isSignedOut ? null : 'A');
  expect(isSignedOut ? isSessionOver(error) : isGraphqlError(error)).toBeTruthy();
  expect(report).toHaveBeenCalledTimes(reports);
});

test.each([{ code: 'UNAUTHENTICATED' }, { action: 'LOGOUT' }])(
  'a session that is only looked at ends nobody else’s when it is refused with %j',
  async extensions => {
    answer = () => fail(extensions);
    const error = await outcome(client.query({ query: PETS, fetchPolicy: 'no-cache', context: { session: 'old' } }));
    await settle();
    expect(sent('Pets').map(({ headers }) => headers.authorization)).toEqual(['Bearer old']);
    expect(isGraphqlError(error)).toBeTruthy();
    expect(sessionState.value.sessionToken).toBe('A');
  },
);

test('an answer with data lowers what failures raised', async () => {
  setFlags({ isFullMaintenance: true, isMeFailed: true, isConfigFailed: true });
  answer = () => ({ data: { config: { __typename: 'Config', chainId: 1, isFullMaintenance: false } } });
  await ask(CONFIG);
  expect(flags.value).toMatchObject({ isFullMaintenance: true, isMeFailed: true, isConfigFailed: false });
  answer = () => me('A');
  await ask(ME);
  expect(flags.value).toEqual(untouched);

  setFlags({ isFullMaintenance: true });
  await setSessionToken(null);
  answer = () => ({ data: { config: { __typename: 'Config', isFullMaintenance: false } } });
  await ask(
    parse(`
    query FullMaintenance {
      config {
        isFullMaintenance
      }
    }
  `),
  );
  expect(flags.value).toEqual(untouched);
});

test('"Config" is asked for until the server answers; nothing else is asked for twice', async () => {
  const troubles = [
    ({ response }: Request) => void response.writeHead(500).end('down'),
    ({ response }: Request) => void response.destroy(),
    () => undefined, // never answers
    () => ({ data: null }),
    () => ({ data: { config: { __typename: 'Config', chainId: 7 } } }),
  ];
  answer = request => troubles[sent('Config').length - 1]!(request);
  const config = ask(CONFIG);

  for (const [attempt, delay] of [5000, 10_000, 30_000, 10_000].entries()) {
    await until(() => sent('Config').length === attempt + 1);
    await settle();
    if (attempt === 0) expect(flags.value).toEqual({ ...untouched, isConfigFailed: true });
    await jest.advanceTimersByTimeAsync(delay - 1);
    await settle();
    expect(sent('Config')).toHaveLength(attempt + 1);
    await jest.advanceTimersByTimeAsync(1);
  }
  expect((await config).data).toEqual({ config: { __typename: 'Config', chainId: 7 } });
  expect(flags.value).toEqual(untouched);

  answer = ({ response }) => void response.writeHead(500).end('down');
  expect(isServerError(await outcome(ask(PETS)))).toBe(true);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(sent('Pets')).toHaveLength(1);
  expect(flags.value).toEqual(untouched);
});

test('a start whose first request is lost costs ten seconds; a slow server then gets more time', async () => {
  answer = () => undefined;
  const start = ask(ME);
  for (const [index, wait] of [10_000, 30_000].entries()) {
    const asked = index + 1;
    await until(() => sent('Me').length === asked);
    await jest.advanceTimersByTimeAsync(wait - 1);
    await settle();
    expect(sent('Me')).toHaveLength(asked);
    if (wait === 30_000) answer = () => me('A');
    await jest.advanceTimersByTimeAsync(1);
  }
  expect((await start).data).toMatchObject({ me: { id: 'A' } });
});

test.each([{}, { data: null }])('an answer like %j is a failure, of a mutation too', async nothing => {
  answer = () => me('A');
  await ask(ME);
  answer = () => nothing;
  expect(isServerError(await outcome(client.mutate({ mutation: FEED })))).toBe(true);
  expect(isServerError(await outcome(ask(PETS)))).toBe(true);
});

test('every request ends, also one that the server never answers', async () => {
  answer = () => undefined;
  const drawing = parse('query Text2Image { text2Image }');
  const ends: string[] = [];
  const asked = { Pets: ask(PETS), Feed: client.mutate({ mutation: FEED }), Text2Image: ask(drawing) };
  for (const [name, request] of Object.entries(asked)) void outcome(request).then(() => ends.push(name));
  await until(() => requests.length === 3);
  const pass = async (time: number) => {
    await jest.advanceTimersByTimeAsync(time);
    await settle();
    return [...ends];
  };
  expect(await pass(29_000)).toEqual([]);
  expect(await pass(1000)).toEqual(['Pets', 'Feed']);
  expect(await pass(269_000)).toEqual(['Pets', 'Feed']);
  expect(await pass(1000)).toEqual(['Pets', 'Feed', 'Text2Image']);
  expect(requests).toHaveLength(3);
});

test('a late answer to the former player reaches neither the next one nor their session', async () => {
  answer = () => undefined;
  const late = [outcome(ask(ME)), outcome(ask(PETS)), outcome(client.mutate({ mutation: FEED }))];
  await until(() => requests.length === 3);
  const held = [...requests];

  await setSessionToken(null);
  expect((await Promise.all(late)).every(isSessionOver)).toBe(true);

  await setSessionToken('B');
  answer = () => me('B');
  await ask(ME);
  respond(held[0]!, me('A'));
  respond(held[1]!, fail({ code: 'UNAUTHENTICATED' }));
  respond(held[2]!, fail({ action: 'LOGOUT' }));
  await settle();
  expect(sessionState.value.sessionToken).toBe('B');
  expect(JSON.stringify(client.cache.extract())).not.toContain('Player A');
  expect(client.readQuery({ query: ME })).toEqual(me('B').data);
});

test('a "Me" that waits to be sent again ends with its session', async () => {
  answer = ({ response }) => void response.destroy();
  const player = outcome(ask(ME));
  await until(() => sent('Me').length === 1);
  await settle();
  await setSessionToken(null);
  expect(isSessionOver(await player)).toBe(true);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(sent('Me')).toHaveLength(1);
});

test('a session that the server ends leaves nothing in the cache, and what stays on screen loads for the next player', async () => {
  answer = ({ headers }) => me(headers.authorization!.replace('Bearer ', ''));
  const names: unknown[] = [];
  const watching = client
    .watchQuery({ query: ME })
    .subscribe(({ data }) => data && names.push((data as { me: { id: string } }).me.id));
  await until(() => names.length === 1);

  answer = () => fail({ code: 'UNAUTHENTICATED' });
  await outcome(ask(PETS));
  await until(() => sessionState.value.sessionToken === null);
  expect(client.cache.extract()).toEqual({});

  answer = ({ headers }) => me(headers.authorization!.replace('Bearer ', ''));
  await setSessionToken('B');
  await until(() => names.length === 2);
  expect(names).toEqual(['A', 'B']);
  watching.unsubscribe();
});

test('a change of language sends the queries in flight again, but no mutation', async () => {
  answer = request =>
    request.operation === 'Version' ? { data: { config: { __typename: 'Config', version: '1' } } } : undefined;
  await ask(VERSION);
  const [pets, feeding] = [ask(PETS), client.mutate({ mutation: FEED })];
  await until(() => requests.length === 3);

  await AsyncStorage.setItem('locale', 'pl');
  await dropCache(client);
  expect(client.cache.extract()).toEqual({});
  await until(() => sent('Pets').length === 2);
  expect(sent('Pets').map(({ headers }) => headers['x-locale'])).toEqual(['EN', 'PL']);
  respond(sent('Pets')[1]!, { data: { pets: [] } });
  respond(sent('Feed')[0]!, { data: { feed: true } });
  expect([(await pets).data, (await feeding).data]).toEqual([{ pets: [] }, { feed: true }]);
  expect(sent('Feed')).toHaveLength(1);
});

test('the cache merges what documents select of one record, and replaces lists', async () => {
  const config = (fields: object) => ({ data: { config: { __typename: 'Config', ...fields } } });
  const pets = (...ids: string[]) => ({ data: { pets: ids.map(id => ({ __typename: 'Pet', id, name: id })) } });
  answer = ({ operation }) => (operation === 'Config' ? config({ chainId: 1 }) : config({ version: '2' }));
  await ask(CONFIG);
  await ask(VERSION);
  expect(client.readQuery({ query: CONFIG })).toEqual(config({ chainId: 1 }).data);

  answer = () => pets('1', '2');
  await ask(PETS);
  answer = () => pets('2');
  await ask(PETS);
  expect(client.readQuery({ query: PETS })).toEqual(pets('2').data);
});
