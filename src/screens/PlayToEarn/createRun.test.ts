import type { AppMessage } from '@/components/frame/UnityWrapper/bridge';
import { TaskOverError } from '@/providers/PlayProvider/endOfTask';
import type { DonePlayTask, GameResult } from '@/providers/PlayProvider/taskReports';
import { createRun } from './createRun';

type Answer<Value> = { resolve: (value: Value) => void; reject: (failure: unknown) => void };

const task = { id: 'run', energyRewarded: 25 } as DonePlayTask;
const first = { score: 1200, countEatenFruits: 15, lives: 2 };
const later = { score: 3, countEatenFruits: 0, lives: 0 };
const resultOf = ({ score, countEatenFruits, lives }: typeof first): GameResult => ({
  points: score,
  collectedFruits: countEatenFruits,
  lives,
});

/** A run whose server answers when the test says so. */
function open() {
  const run = createRun();
  const sent: AppMessage['message'][] = [];
  const creations: Answer<string | undefined>[] = [];
  const reports: (Answer<DonePlayTask | undefined> & { id: string; result: GameResult })[] = [];
  const told: unknown[] = [];
  run.connect({ send: ({ message }) => sent.push(message), getLaunchData: () => ({}) });
  run.reportTo({
    create: () => new Promise((resolve, reject) => creations.push({ resolve, reject })),
    report: (id, result) => new Promise((resolve, reject) => reports.push({ resolve, reject, id, result })),
    tell: failure => told.push(failure),
  });
  const tell = (message: string, messageBody = {}) => run.handleOnMessage({ message, messageBody });
  const load = async () => {
    tell('gameInited');
    tell('onReady');
    await settled();
  };
  return {
    run,
    state: run.getState,
    sent,
    creations,
    reports,
    told,
    tell,
    load,
    /** Until the player runs. */
    async play() {
      await load();
      run.onLoadingLineStop();
      run.onTimerEnd();
    },
  };
}

const settled = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a page loads, is counted in, and plays; the bar is full only when the page is ready', async () => {
  const { run, state, sent, tell } = open();
  for (const [value, shown] of [
    [0.2, 0.2],
    [0.94, 0.94],
    [0.95, 0.99],
    [1, 0.99],
  ]) {
    tell('setLoadingProgressValue', { value });
    expect(state()).toMatchObject({ phase: 'loading', progress: shown });
  }
  tell('gameInited');
  tell('onReady');
  tell('setLoadingProgressValue', { value: 1 });
  expect(state().progress).toBe(1);
  run.onLoadingLineStop();
  expect(state().phase).toBe('countdown');
  expect(sent).toEqual(['getLaunchData']);
  run.onTimerEnd();
  expect(sent).toEqual(['getLaunchData', 'play']);
});

test.each(['creation first', 'end first', 'press first'])('an end is reported once and shown: %s', async order => {
  const { run, state, creations, reports, tell, play } = open();
  await play();
  if (order === 'creation first') creations[0]!.resolve('run');
  tell('win', first);
  expect(state()).toMatchObject({ gameState: 'win', modalVisible: true, isPractice: false });
  if (order === 'press first') void run.onModalAccept();
  await settled();
  if (order !== 'creation first') {
    expect(reports).toEqual([]);
    creations[0]!.resolve('run');
    await settled();
  }
  if (order !== 'press first') void run.onModalAccept();
  expect(state()).toMatchObject({ phase: 'leaving', modalVisible: false });
  expect(state().wayOut).toBeUndefined();
  reports[0]!.resolve(task);
  await settled();
  expect(reports.map(({ result }) => result)).toEqual([resultOf(first)]);
  expect(state().wayOut).toEqual({ result: { task, gameResult: resultOf(first) } });
});

test('a paused run goes on, or ends with what it has come to', async () => {
  const { run, state, sent, creations, reports, tell, play } = open();
  await play();
  tell('fruit-pause', { ...later, lives: 3 });
  expect(state()).toMatchObject({ gameState: 'pause', gameData: { points: 3, lives: 3 } });
  creations[0]!.resolve('run');
  await settled();
  expect(state()).toMatchObject({ gameState: 'pause', modalVisible: true });
  run.handleOnDismiss();
  expect(sent.filter(message => message === 'play')).toHaveLength(2);
  expect(reports).toEqual([]);

  tell('fruit-pause', first);
  void run.onModalAccept();
  await settled();
  reports[0]!.resolve(task);
  await settled();
  expect(state().wayOut?.result?.gameResult).toEqual(resultOf(first));
});

test.each([
  ['recorded', task],
  ['not recorded', undefined],
])('the first end settles the run, which is %s', async (_, answer) => {
  const { run, state, creations, reports, tell, play } = open();
  await play();
  creations[0]!.resolve('run');
  tell('loose', first);
  tell('fruit-pause', later); // the page has lost the focus to the dialog
  expect(state()).toMatchObject({ gameState: 'loose', gameData: resultOf(first), isPractice: false });
  run.handleOnDismiss();
  await settled();
  for (const message of ['fruit-pause', 'win']) {
    tell(message, later);
    expect(state()).toMatchObject({ gameData: resultOf(later), isPractice: true });
  }
  void run.onModalAccept();
  await settled();
  expect(reports.map(({ id, result }) => [id, result])).toEqual([['run', resultOf(first)]]);
  reports[0]!.resolve(answer);
  await settled();
  const failure = expect.any(TaskOverError);
  expect(state().wayOut).toEqual(answer ? { result: { task, gameResult: resultOf(first) } } : { failure });
});

test.each(['before the end', 'under the dialog'])('practice, known %s, reports nothing', async moment => {
  const { run, state, creations, reports, tell, play } = open();
  await play();
  if (moment === 'before the end') creations[0]!.resolve(undefined);
  await settled();
  tell('win', first);
  if (moment === 'under the dialog') creations[0]!.resolve(undefined);
  await settled();
  expect(state()).toMatchObject({ gameState: 'win', isPractice: true });
  void run.onModalAccept();
  await settled();
  expect(reports).toEqual([]);
  expect(state().wayOut).toEqual({});
});

test('a player waits 10 seconds at most, and is told later if nothing was recorded', async () => {
  const { run, state, creations, reports, told, tell, play } = open();
  await play();
  tell('win', first);
  void run.onModalAccept();
  await jest.advanceTimersByTimeAsync(5000);
  creations[0]!.resolve('run');
  await jest.advanceTimersByTimeAsync(4999);
  expect(state().wayOut).toBeUndefined();
  await jest.advanceTimersByTimeAsync(1);
  const { wayOut } = state();
  expect(wayOut).toEqual({});
  reports[0]!.resolve(undefined);
  await settled();
  expect(state().wayOut).toBe(wayOut);
  expect(told).toEqual([expect.any(TaskOverError)]);
});

test('a creation that fails leads away before the run; later it is tried again at the end', async () => {
  const failure = new Error('refused');
  const early = open();
  await early.load();
  early.creations[0]!.reject(failure);
  await settled();
  expect(early.state()).toMatchObject({ phase: 'leaving', wayOut: { failure } });

  const { run, state, creations, reports, tell, play } = open();
  await play();
  creations[0]!.reject(failure);
  await settled();
  expect(state().phase).toBe('playing');
  tell('loose', first);
  void run.onModalAccept();
  await settled();
  creations[1]!.resolve('run');
  await settled();
  reports[0]!.resolve(task);
  await settled();
  expect(state().wayOut?.result?.task).toBe(task);
});

test('a page that fails begins anew from the loader, and the run counts on', async () => {
  const { run, state, sent, creations, tell, load, play } = open();
  await play();
  tell('error', { error: 'Out of memory' });
  expect(state()).toMatchObject({ phase: 'loading', progress: 0, errorModal: true, errorText: 'Out of memory' });
  run.handleOnErrorAgree();
  expect(state()).toMatchObject({ renderAttempt: 2, phase: 'loading', errorModal: false, errorText: '' });
  await load();
  expect(creations).toHaveLength(1);
  creations[0]!.reject(new Error('no connection')); // the former page's: the new one asks itself
  await settled();
  expect(state()).toMatchObject({ phase: 'loading', progress: 1 });
  expect(creations).toHaveLength(2);
  run.onLoadingLineStop();
  run.onTimerEnd();
  expect(sent.filter(message => message === 'play')).toHaveLength(2);
});

test('a page that was missed goes on when it speaks again; one that has failed does not', async () => {
  const { run, state, tell, play } = open();
  run.errorModalOpen();
  expect(state()).toMatchObject({ errorModal: true, errorText: '' });
  tell('setLoadingProgressValue', { value: 0.5 });
  expect(state()).toMatchObject({ errorModal: false, progress: 0.5 });
  await play();
  run.errorModalOpen();
  tell('fruit-collected');
  expect(state()).toMatchObject({ errorModal: false, phase: 'playing' });
  tell('error', { error: 'Out of memory' });
  tell('fruit-collected');
  expect(state()).toMatchObject({ errorModal: true, phase: 'loading' });
});

test('who leaves a failed page comes to the tasks at once; what the page has told before counts', async () => {
  const { run, state, creations, reports, tell, play } = open();
  await play();
  creations[0]!.resolve('run');
  tell('fruit-pause', first);
  run.handleOnDismiss();
  tell('error', { error: 'Out of memory' });
  expect(state().phase).toBe('loading');
  run.errorModalClose();
  expect(state()).toMatchObject({ phase: 'leaving', errorModal: false, wayOut: {} });
  await settled();
  expect(reports.map(({ result }) => result)).toEqual([resultOf(first)]);
  reports[0]!.resolve(task);
  await settled();
  expect(state().wayOut).toEqual({});
});
