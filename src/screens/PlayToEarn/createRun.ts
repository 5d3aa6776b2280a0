import { type AppMessage, type GameMessage, messageTypes } from '@/components/frame/UnityWrapper/bridge';
import { P2E_STATUS } from '@/components/frame/UnityWrapper/runnerGame';
import type { DonePlayTask, GameResult } from '@/hooks/tasks/useGameTask';
import { within } from '@/utils/delays';

/** So long a player waits at most for what a run has earned. */
const PATIENCE = 30_000;

/** Where a run leads: to its result or, without one, to the tasks, with a failure that hasn't been told yet. */
export type WayOut = { result?: { task: DonePlayTask; gameResult: GameResult }; failure?: unknown };

export type RunState = {
  /** The page begins anew with each. */
  renderAttempt: number;
  phase: 'loading' | 'countdown' | 'playing' | 'leaving';
  /** Of the loading: from 0 to 1. */
  progress: number;
  /** What the game dialog tells. */
  gameState: Exclude<(typeof P2E_STATUS)[keyof typeof P2E_STATUS], 'playing'>;
  gameData: GameResult;
  modalVisible: boolean;
  /** Nothing is earned with what is being played. */
  isPractice: boolean;
  errorModal: boolean;
  errorText: string;
  wayOut?: WayOut;
};

const start: RunState = {
  renderAttempt: 1,
  phase: 'loading',
  progress: 0,
  gameState: P2E_STATUS.ON_PAUSE,
  gameData: { points: 0, lives: 0, collectedFruits: 0 },
  modalVisible: false,
  isPractice: false,
  errorModal: false,
  errorText: '',
};

type World = {
  send: (message: AppMessage) => void;
  getLaunchData: () => object;
  /** Begins the day's run, and answers whether it was played before. Rejects when it may not have begun. */
  create: () => Promise<boolean>;
  /** Never rejects: a failure has been told. */
  report: (result: GameResult) => Promise<DonePlayTask | false>;
};

const figure = (value: unknown) => (typeof value === 'number' ? value : 0);

/**
 * The runner game from its loading to its result, without anything drawn: messages, answers and presses come in any
 * order. The first end of a run that counts settles it; all that is played later is practice.
 */
export function createRun() {
  let state = start;
  let world: World;
  const listeners = new Set<() => void>();
  const change = (values: Partial<RunState>) => {
    state = { ...state, ...values };
    for (const tell of listeners) tell();
  };

  /** Whether what is played counts, once the server has said so. */
  let counts = Promise.resolve(true);
  let end: { gameResult: GameResult; counts: Promise<boolean>; task: Promise<DonePlayTask | false> } | undefined;

  const goTo = (wayOut: WayOut) => change({ phase: 'leaving', modalVisible: false, errorModal: false, wayOut });

  async function create(renderAttempt: number) {
    try {
      const isPractice = await world.create();
      if (isPractice || !end) change({ isPractice });
      return !isPractice;
    } catch (failure) {
      const isAwaited = (state.phase === 'loading' || state.phase === 'countdown') && !state.errorModal;
      if (isAwaited && renderAttempt === state.renderAttempt) goTo({ failure });
      return true; // it may have begun all the same
    }
  }

  function settle() {
    const gameResult = state.gameData;
    return (end ??= {
      gameResult,
      counts,
      task: counts.then(isCounted => isCounted && world.report(gameResult)),
    });
  }

  async function finish(): Promise<WayOut> {
    const { gameResult, counts: isCounted, task } = settle();
    if (!(await isCounted)) return {};
    const done = (await task) || (await world.report(gameResult));
    return { result: done ? { task: done, gameResult } : undefined };
  }

  function stop(gameState: RunState['gameState'], { score, lives, countEatenFruits }: GameMessage['messageBody']) {
    // A page may also pause because a dialog has opened.
    const isTold = state.modalVisible && state.gameState !== P2E_STATUS.ON_PAUSE;
    if (state.phase !== 'playing' || isTold) return;
    const gameData = { points: figure(score), lives: figure(lives), collectedFruits: figure(countEatenFruits) };
    change({ gameState, gameData, modalVisible: true, isPractice: state.isPractice || end !== undefined });
    if (gameState !== P2E_STATUS.ON_PAUSE && !state.isPractice) settle();
  }

  /** A page that has failed can only begin anew. */
  const fail = (errorText: string) => change({ phase: 'loading', progress: 0, errorModal: true, errorText });

  const hear: Partial<Record<string, (body: GameMessage['messageBody']) => void>> = {
    setLoadingProgressValue({ value }) {
      // The bar is full only when the page is ready.
      if (state.progress < 1) change({ progress: figure(value) < 0.95 ? figure(value) : 0.99 });
    },
    gameInited: () => world.send({ message: messageTypes.getLaunchData, messageBody: world.getLaunchData() }),
    onReady() {
      if (state.phase !== 'loading' || state.progress === 1) return;
      const { renderAttempt } = state;
      if (!end) counts = counts.then(() => create(renderAttempt));
      change({ progress: 1, errorModal: false, errorText: '' });
    },
    'fruit-pause': body => stop(P2E_STATUS.ON_PAUSE, body),
    loose: body => stop(P2E_STATUS.LOOSE, body),
    win: body => stop(P2E_STATUS.WIN, body),
    error: ({ error }) => fail(String(error ?? '')),
  };

  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    connect(to: World) {
      world = to;
    },

    handleOnMessage({ message, messageBody }: GameMessage) {
      if (state.phase !== 'leaving') hear[message]?.(messageBody);
    },
    /** The page couldn't be loaded, or doesn't get ready. */
    errorModalOpen: () => fail(state.errorText),
    onLoadingLineStop: () => change({ phase: 'countdown' }),
    onTimerEnd() {
      change({ phase: 'playing' });
      world.send({ message: messageTypes.play });
    },

    /** The game dialog's first button: takes the player to what the run has earned. */
    async onModalAccept() {
      if (state.phase === 'leaving') return;
      change({ phase: 'leaving', modalVisible: false });
      const late = { failure: new Error('The run was not recorded in time') };
      goTo((await within(PATIENCE, finish())) ?? late);
    },
    /** Its second button: plays on. */
    handleOnDismiss() {
      change({ modalVisible: false });
      if (state.phase === 'playing') world.send({ message: messageTypes.play });
    },

    /** The error dialog's buttons: to begin anew, and to leave. */
    handleOnErrorAgree: () =>
      change({ renderAttempt: state.renderAttempt + 1, progress: 0, errorModal: false, errorText: '' }),
    errorModalClose() {
      if (end) void finish(); // sends a lost report once more
      goTo({});
    },
  };
}
