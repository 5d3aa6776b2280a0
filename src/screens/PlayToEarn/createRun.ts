import type { GameMessage } from '@/components/frame/UnityWrapper/bridge';
import { createGame, type GameState, newGame } from '@/components/frame/UnityWrapper/createGame';
import { P2E_STATUS } from '@/components/frame/UnityWrapper/runnerGame';
import { TaskOverError } from '@/providers/PlayProvider/endOfTask';
import type { DonePlayTask, GameResult } from '@/providers/PlayProvider/taskReports';
import { within } from '@/utils/delays';
import { createStore } from '@/utils/store';

/** So long a player waits at most for what a run has earned. Later, the card of the task tells. */
const PATIENCE = 10_000;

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
  /** Begins the day's run, and answers its id; none for practice. When it rejects, it may have begun all the same. */
  create: (isOver?: boolean) => Promise<string | undefined>;
  /** Answers the task as it ended, whenever that is; none when it can't be ended any more. */
  report: (id: string, result: GameResult) => Promise<DonePlayTask | undefined>;
  /** Tells of a failure after which the player has left. */
  tell: (failure: unknown) => void;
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

  /** The day's run, once the server has said so. It counts until its first end, however often the page is loaded. */
  let begun = Promise.resolve<string | undefined>(undefined);
  let end: Promise<WayOut> | undefined;

  const goTo = (wayOut: WayOut) => change({ phase: 'leaving', modalVisible: false, errorModal: false, wayOut });

  async function begin(attempt: number) {
    try {
      const id = await server.create();
      if (!id || !end) change({ isPractice: !id });
      return id;
    } catch (failure) {
      const { phase, errorModal, renderAttempt } = getState();
      const isAwaited = (phase === 'loading' || phase === 'countdown') && !errorModal;
      if (isAwaited && attempt === renderAttempt) goTo({ failure });
      throw failure;
    }
  }

  async function settle(gameResult: GameResult): Promise<WayOut> {
    try {
      const id = await begun.catch(() => server.create(true));
      if (!id) return {};
      const task = await server.report(id, gameResult);
      return task ? { result: { task, gameResult } } : { failure: new TaskOverError() };
    } catch (failure) {
      return { failure };
    }
  }

  /** Leads to the tasks without waiting for what becomes of the run. */
  function leave() {
    goTo({});
    void end?.then(({ failure }) => failure && server.tell(failure));
  }

  function stop(gameState: RunState['gameState'], { score, lives, countEatenFruits }: GameMessage['messageBody'] = {}) {
    const before = getState();
    // A page may also pause because a dialog has opened.
    const isTold = before.modalVisible && before.gameState !== P2E_STATUS.ON_PAUSE;
    if (before.phase !== 'playing' || isTold) return;
    const gameData = { points: figure(score), lives: figure(lives), collectedFruits: figure(countEatenFruits) };
    const isPractice = before.isPractice || end !== undefined;
    change({ gameState, gameData, modalVisible: true, isPractice });
    if (gameState !== P2E_STATUS.ON_PAUSE && !isPractice) end = settle(gameData);
  }

  const game = createGame(store, {
    onReady() {
      if (end) return;
      const { renderAttempt } = getState();
      const anew = () => begin(renderAttempt);
      begun = begun.then(id => id ?? anew(), anew);
      begun.catch(() => {}); // at the end it is tried once more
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
      end ??= settle(getState().gameData);
      const wayOut = await within(PATIENCE, end);
      if (wayOut) goTo(wayOut);
      else leave();
    },
    /** Its second button. */
    handleOnDismiss() {
      change({ modalVisible: false });
      game.playOn();
    },

    /** The error dialog's button to leave. What the page has told before it failed counts. */
    errorModalClose() {
      const { gameData, isPractice } = getState();
      if (gameData.points && !isPractice) end ??= settle(gameData);
      leave();
    },
    /** The screen is taken away, not left: what the page has told counts. */
    close() {
      if (getState().phase !== 'leaving') this.errorModalClose();
    },
  };
}
