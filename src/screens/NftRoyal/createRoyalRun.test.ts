import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { createRoyalRun } from './createRoyalRun';

type Answer = { resolve: () => void; reject: (failure: unknown) => void };
type Sent = Answer & { type: string; data: unknown };

const refusal = new CombinedGraphQLErrors({ errors: [{ message: 'NOT_FOUND' }] });
jest.spyOn(Console, 'log').mockImplementation();
const lost = new Error('no connection');
const pass = (time = 0) => jest.advanceTimersByTimeAsync(time);

/** A run whose events are answered when the test says so. */
function open({ isNewCreated = false } = {}) {
  const run = createRoyalRun(isNewCreated);
  const sent: Sent[] = [];
  const told: string[] = [];
  const server = {
    isPending: jest.fn(async () => true),
    finish: jest.fn(async () => {}),
    leave: jest.fn(),
  };
  run.connect({ send: ({ message }) => told.push(message), getLaunchData: () => ({}) });
  run.reportTo({
    ...server,
    register: (type, data) =>
      new Promise((resolve, reject) => sent.push({ type, data, resolve: () => resolve(1), reject })),
  });
  const tell = (message: string, messageBody?: object) =>
    run.handleOnMessage({ message, messageBody: messageBody as never });
  async function load() {
    tell('gameInited');
    tell('onReady');
    await pass(2500);
  }
  return {
    run,
    state: run.getState,
    server,
    sent,
    told,
    tell,
    load,
    types: () => sent.map(({ type }) => type),
    /** Answers all that the server was told so far. */
    async answer() {
      for (const { resolve } of sent) resolve();
      await pass();
    },
    /** Until the player runs. */
    async play() {
      void run.open();
      await pass(1000);
      await load();
      run.onTimerEnd();
    },
  };
}

const end = { distanceMeters: 70 };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a run is prepared, counted in, reported event by event, and leads to its result after the analysis', async () => {
  const { run, state, server, sent, told, tell, types, answer } = open();
  void run.open();
  expect(state()).toMatchObject({ gameVisible: false, cover: 'prepare' });
  await pass(1000);
  expect(state().gameVisible).toBe(true);
  tell('gameInited');
  tell('onReady');
  await pass(1999);
  expect(state().cover).toBe('prepare');
  await pass(1);
  expect(state()).toMatchObject({ phase: 'loading', cover: 'turn' });
  await pass(500);
  expect(state()).toMatchObject({ phase: 'countdown', cover: undefined });
  run.onTimerEnd();
  expect(told).toEqual(['getLaunchData', 'play']);
  tell('fruit-collected', { fruitsCollected: 1 });
  tell('obstacle-avoided');
  expect(sent.map(({ type, data }) => [type, data])).toEqual([
    ['start', undefined],
    ['fruit-collected', { fruitsCollected: 1 }],
    ['obstacle-avoided', undefined],
  ]);

  tell('loose', { eventData: end });
  tell('fruit-collected', {});
  expect(state()).toMatchObject({ phase: 'leaving', cover: 'turn' });
  await pass(5000);
  expect(types()).toHaveLength(3); // an earlier one is still on its way
  await answer();
  expect(sent[3]).toMatchObject({ type: 'obstacle-collided', data: end });
  await answer();
  expect(sent[4]).toMatchObject({ type: 'end', data: end });
  expect(state().cover).toBe('complete');
  await answer();
  await pass(79_999);
  expect(server.finish).not.toHaveBeenCalled();
  await pass(1);
  expect(server.finish).toHaveBeenCalledTimes(1);
  expect(types()).toHaveLength(5);
});

test('whoever has created the game sees at once that it waits', async () => {
  const { state, server, tell, answer, play } = open({ isNewCreated: true });
  await play();
  tell('loose', { eventData: end });
  for (let event = 0; event < 3; event++) await answer();
  await pass(500);
  expect(state().cover).toBe('finish');
  expect(server.finish).toHaveBeenCalled();
});

test('a game that waits for nobody is left before its page loads', async () => {
  const { run, state, server } = open();
  server.isPending.mockResolvedValue(false);
  void run.open();
  await pass(1000);
  expect(server.leave).toHaveBeenCalledWith();
  expect(state().gameVisible).toBe(false);
});

test.each([
  ['the answer to it is lost', lost, [false], 1, true],
  ['it arrives at the second time', lost, [true], 2, true],
  ['it was refused because the first one had arrived', refusal, [false], 1, true],
  ['it is refused', refusal, [true], 1, false],
])('an end counts if the game says so: %s', async (_, failure, pending, ends, isFinished) => {
  const { server, sent, tell, types, answer, play } = open({ isNewCreated: true });
  await play();
  for (const isPending of pending) server.isPending.mockResolvedValueOnce(isPending);
  tell('loose', { eventData: end });
  await answer();
  sent[1]!.reject(lost);
  await pass();
  sent[2]!.reject(failure);
  await pass(1500);
  await answer();
  await pass(500);
  expect(types().filter(type => type === 'end')).toHaveLength(ends);
  expect(server.finish).toHaveBeenCalledTimes(Number(isFinished));
  expect(server.leave.mock.calls).toEqual(isFinished ? [] : [[refusal]]);
});

test("an event that fails ends a running game; the start doesn't, nor one that fails after the end", async () => {
  const { state, server, sent, tell, play } = open();
  await play();
  sent[0]!.reject(lost);
  await pass();
  expect(state().phase).toBe('playing');
  tell('fruit-collected', {});
  sent[1]!.reject(refusal);
  await pass(500);
  expect(server.leave.mock.calls).toEqual([[refusal]]);

  const late = open();
  await late.play();
  late.tell('fruit-collected', {});
  late.tell('loose', { eventData: end });
  late.sent[1]!.reject(lost);
  await late.answer();
  expect(late.types().at(-1)).toBe('obstacle-collided');
  expect(late.server.leave).not.toHaveBeenCalled();
});

test.each(['while it warms up', 'during the countdown', 'in the run'])(
  'a page that fails %s begins anew with its preparation',
  async moment => {
    const { run, state, told, tell, load, play } = open();
    if (moment === 'in the run') await play();
    else if (moment === 'during the countdown') await load();
    else tell('onReady');
    tell('error', { error: 'Out of memory' });
    await pass(5000);
    expect(state()).toMatchObject({ phase: 'loading', errorModal: true, errorText: 'Out of memory' });
    const before = told.length;
    run.handleOnErrorAgree();
    expect(state()).toMatchObject({ cover: 'prepare', errorModal: false, renderAttempt: 2 });
    await load();
    expect(state()).toMatchObject({ phase: 'countdown', cover: undefined });
    run.onTimerEnd();
    expect(told.slice(before)).toEqual(['getLaunchData', 'play']);
  },
);

test('whoever leaves a failed page is upright before the screen goes, and reads nothing more', async () => {
  const { run, state, server, sent, tell, play } = open();
  await play();
  tell('error', {});
  run.exitOnErrorModal();
  expect(state()).toMatchObject({ phase: 'leaving', cover: 'turn', errorModal: false });
  sent[0]!.reject(lost);
  await pass(500);
  expect(server.leave.mock.calls).toEqual([[undefined]]);
});
