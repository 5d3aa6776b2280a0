import type { GameMessage } from '@/components/frame/UnityWrapper/bridge';
import { createGame, type GameState, newGame } from '@/components/frame/UnityWrapper/createGame';
import { P2E_STATUS } from '@/components/frame/UnityWrapper/runnerGame';
import type { DonePlayTask, GameResult } from '@/hooks/tasks/useGameTask';
import { within } from '@/utils/delays';
import { createStore } from '@/utils/store';

/** So long a player waits at most for what a run has earned. */
const PATIENCE = 30_000;

/** Where a run leads: to its result or, without one, to the tasks, with a failure that hasn't been told yet. */
export type WayOut = { result?: { task: DonePlayTask; gameResult: GameResult }; failure?: unknown };

export type RunState = GameState & {
  /** What the game dialog tells. */
  gameState: Exclude<(typeof P2E_STATUS)[keyof typeof P2E_STATUS], 'playing'>;
  gameData: GameResult;
  modalVisible: boolean;
  /** Nothing is earned with what is being played. */
  isPractice: boolean;
  wayOut?: WayOut;
};

const start: RunState = {
  ...newGame,
  gameState: P2E_STATUS.ON_PAUSE,
  gameData: { points: 0, lives: 0, collectedFruits: 0 },
  modalVisible: false,
  isPractice: false,
};

type Server = {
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
  const store = createStore(start);
  const { getState, change } = store;
  let server: Server;

  /** Whether what is played counts, once the server has said so. */
  let counts = Promise.resolve(true);
  let end: { gameResult: GameResult; counts: Promise<boolean>; task: Promise<DonePlayTask | false> } | undefined;

  const goTo = (wayOut: WayOut) => change({ phase: 'leaving', modalVisible: false, errorModal: false, wayOut });

  async function create(attempt: number) {
    try {
      const isPractice = await server.create();
      if (isPractice || !end) change({ isPractice });
      return !isPractice;
    } catch (failure) {
      const { phase, errorModal, renderAttempt } = getState();
      const isAwaited = (phase === 'loading' || phase === 'countdown') && !errorModal;
      if (isAwaited && attempt === renderAttempt) goTo({ failure });
      return true; // it may have begun all the same
    }
  }

  function settle() {
    const gameResult = getState().gameData;
    return (end ??= {
      gameResult,
      counts,
      task: counts.then(isCounted => isCounted && server.report(gameResult)),
    });
  }

  async function finish(): Promise<WayOut> {
    const { gameResult, counts: isCounted, task } = settle();
    if (!(await isCounted)) return {};
    const done = (await task) || (await server.report(gameResult));
    return { result: done ? { task: done, gameResult } : undefined };
  }

  function stop(gameState: RunState['gameState'], { score, lives, countEatenFruits }: GameMessage['messageBody']) {
    const before = getState();
    // A page may also pause because a dialog has opened.
    const isTold = before.modalVisible && before.gameState !== P2E_STATUS.ON_PAUSE;
    if (before.phase !== 'playing' || isTold) return;
    const gameData = { points: figure(score), lives: figure(lives), collectedFruits: figure(countEatenFruits) };
    const isPractice = before.isPractice || end !== undefined;
    change({ gameState, gameData, modalVisible: true, isPractice });
    if (gameState !== P2E_STATUS.ON_PAUSE && !isPractice) settle();
  }

  const game = createGame(store, {
    onReady() {
      const { renderAttempt } = getState();
      if (!end) counts = counts.then(() => create(renderAttempt));
    },
    'fruit-pause': body => stop(P2E_STATUS.ON_PAUSE, body),
    loose: body => stop(P2E_STATUS.LOOSE, body),
    win: body => stop(P2E_STATUS.WIN, body),
  });

  return {
    ...game,
    getState,
    reportTo(to: Server) {
      server = to;
    },

    /** The game dialog's first button: takes the player to what the run has earned. */
    async onModalAccept() {
      if (getState().phase === 'leaving') return;
      change({ phase: 'leaving', modalVisible: false });
      const late = { failure: new Error('The run was not recorded in time') };
      goTo((await within(PATIENCE, finish())) ?? late);
    },
    /** Its second button. */
    handleOnDismiss() {
      change({ modalVisible: false });
      game.playOn();
    },

    /** The error dialog's button to leave. */
    errorModalClose() {
      if (end) void finish(); // sends a lost report once more
      goTo({});
    },
  };
}
