import { NFT_ROYAL_GAME_EVENT as EVENT } from '@/api/enums';
import { createGame, type GameState, newGame } from '@/components/frame/UnityWrapper/createGame';
import { wait } from '@/utils/delays';
import { isGraphqlError } from '@/utils/graphqlErrors';
import { createStore } from '@/utils/store';
import type { RunEvent } from './gameEvents';

const OPENING = 1000;
/** What a page still needs that calls itself ready. */
const WARM_UP = 2000;
const TURN = 500;
/** So long the server compares both runs. */
const ANALYSIS = 80_000;
/** So long the end of a run looks for a connection. */
const PATIENCE = 45_000;

export type RoyalState = GameState & {
  /** The game waits for the player's turn, so that its page may load. */
  gameVisible: boolean;
  /** Lies over the whole screen; a plain one hides how it turns. */
  cover?: 'prepare' | 'turn' | 'finish' | 'complete';
};

const start: RoyalState = { ...newGame, gameVisible: false, cover: 'prepare' };

type Server = {
  /** Whether the game waits for the player's turn. */
  isPending: () => Promise<boolean>;
  register: (type: RunEvent, data?: unknown) => Promise<unknown>;
  /** Leads to the result. */
  finish: () => Promise<unknown>;
  /** Leads back, and tells of the failure if there is one. */
  leave: (failure?: unknown) => void;
};

/**
 * A run against another player, from the check whether it may begin to its result, without anything drawn. Whoever has
 * created the game doesn't wait for an analysis: nobody else has played it yet.
 */
export function createRoyalRun(isNewCreated: boolean) {
  const store = createStore(start);
  const { getState, change } = store;
  let server: Server;
  /** What the server was told of the run. */
  const sent: Promise<unknown>[] = [];

  function register(type: RunEvent, data?: unknown) {
    const registration = server.register(type, data);
    sent.push(registration);
    return registration;
  }

  async function leave(failure?: unknown) {
    if (getState().phase === 'leaving') return;
    change({ phase: 'leaving', errorModal: false, cover: 'turn' });
    await wait(TURN);
    server.leave(failure);
  }

  async function turn() {
    const isReady = () => getState().phase === 'loading' && getState().progress === 1;
    await wait(WARM_UP);
    if (!isReady()) return;
    change({ cover: 'turn' });
    await wait(TURN);
    if (!isReady()) return;
    change({ cover: undefined });
    game.onLoadingLineStop();
  }

  /** The run has ended when the server says so, or when the game doesn't wait for it any more. */
  async function end(data: unknown, until: number): Promise<void> {
    try {
      await server.register(EVENT.Finish, data);
    } catch (failure) {
      const isPending = await server.isPending().catch(() => undefined);
      if (isPending === false) return;
      if ((isPending && isGraphqlError(failure)) || performance.now() > until) throw failure;
      await wait(1000);
      await end(data, until);
    }
  }

  async function finish(data: unknown) {
    change({ phase: 'leaving', errorModal: false, cover: 'turn' });
    const turned = wait(TURN).then(() => change({ cover: isNewCreated ? 'finish' : 'complete' }));
    await Promise.allSettled(sent); // what arrives after the end may not count
    await server.register(EVENT.CactusCollided, data).catch(Console.log);
    await end(data, performance.now() + PATIENCE);
    await turned;
    if (!isNewCreated) await wait(ANALYSIS);
    await server.finish();
  }

  const whilePlaying =
    (act: (body?: Record<string, unknown>) => Promise<unknown>) => (body?: Record<string, unknown>) =>
      void (getState().phase === 'playing' && act(body));
  const reports = [EVENT.CactusCollided, EVENT.CactusAvoided, EVENT.FruitCollided, EVENT.FruitAvoided].map(type => [
    type,
    whilePlaying(body => register(type, body).catch(leave)),
  ]);

  const game = createGame(store, {
    ...Object.fromEntries(reports),
    onReady: () => void turn(),
    loose: whilePlaying(({ eventData } = {}) => finish(eventData).catch(failure => server.leave(failure))),
  });

  return {
    ...game,
    getState,
    reportTo(to: Server) {
      server = to;
    },
    async open() {
      await wait(OPENING);
      try {
        if (await server.isPending()) change({ gameVisible: true });
        else server.leave();
      } catch (failure) {
        server.leave(failure);
      }
    },
    onTimerEnd() {
      game.onTimerEnd();
      register(EVENT.Start).catch(Console.log);
    },
    handleOnErrorAgree() {
      change({ cover: 'prepare' });
      game.handleOnErrorAgree();
    },
    exitOnErrorModal: () => void leave(),
  };
}
