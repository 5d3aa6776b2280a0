import type { Store } from '@/utils/store';
import { type AppMessage, type GameMessage, messageTypes } from './bridge';

export type GameState = {
  /** The page begins anew with each. */
  renderAttempt: number;
  phase: 'loading' | 'countdown' | 'playing' | 'leaving';
  /** Of the loading: from 0 to 1. */
  progress: number;
  errorModal: boolean;
  errorText: string;
};

export const newGame: GameState = {
  renderAttempt: 1,
  phase: 'loading',
  progress: 0,
  errorModal: false,
  errorText: '',
};

type GamePage = { send: (message: AppMessage) => void; getLaunchData: () => object };
type Answers = Partial<Record<string, (body?: GameMessage['messageBody']) => void>>;

export type Game = ReturnType<typeof createGame>;

/**
 * The life of a game's page, without anything drawn: it loads, is counted in and plays, falls silent or fails, and
 * begins anew. What the game is played for is the caller's, in the same state.
 */
export function createGame(
  {
    getState,
    subscribe,
    change,
  }: Pick<Store<GameState>, 'getState' | 'subscribe'> & {
    change: (values: Partial<GameState>) => void;
  },
  /** To the page's messages; `onReady` is called once for each page. */
  answers: Answers,
) {
  let page: GamePage;
  /** Nothing was heard of the page for too long, or it couldn't be loaded. */
  let isMissed = false;

  const hear: Answers = {
    ...answers,
    setLoadingProgressValue({ value } = {}) {
      // The bar is full only when the page is ready.
      const progress = typeof value === 'number' ? value : 0;
      if (getState().progress < 1) change({ progress: progress < 0.95 ? progress : 0.99 });
    },
    gameInited: () => page.send({ message: messageTypes.getLaunchData, messageBody: page.getLaunchData() }),
    onReady(body) {
      const { phase, progress } = getState();
      if (phase !== 'loading' || progress === 1) return;
      answers.onReady?.(body);
      change({ progress: 1, errorModal: false, errorText: '' });
    },
    // A page that has failed can only begin anew.
    error: ({ error } = {}) =>
      change({ phase: 'loading', progress: 0, errorModal: true, errorText: String(error ?? '') }),
  };

  return {
    getState,
    subscribe,
    connect(to: GamePage) {
      page = to;
    },
    handleOnMessage({ message, messageBody }: GameMessage) {
      if (getState().phase === 'leaving') return;
      if (isMissed) change({ errorModal: false });
      isMissed = false;
      hear[message]?.(messageBody);
    },
    onLoadingLineStop: () => change({ phase: 'countdown' }),
    onTimerEnd() {
      change({ phase: 'playing' });
      page.send({ message: messageTypes.play });
    },
    /** After a pause, or an end. */
    playOn() {
      if (getState().phase === 'playing') page.send({ message: messageTypes.play });
    },

    errorModalOpen() {
      const { phase, progress } = getState();
      if (phase !== 'playing' && progress === 1) return hear.error?.(); // nobody waits for a page that is ready: it broke
      isMissed = true;
      change({ errorModal: true });
    },
    /** The error dialog's first button. */
    handleOnErrorAgree() {
      isMissed = false;
      const renderAttempt = getState().renderAttempt + 1;
      change({ renderAttempt, phase: 'loading', progress: 0, errorModal: false, errorText: '' });
    },
  };
}
