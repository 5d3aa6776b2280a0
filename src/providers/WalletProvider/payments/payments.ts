import { withLock } from '@/platform/locks';
import { onStored } from '@/platform/windows';
import { now } from '@/utils/clock';
import { wait } from '@/utils/delays';
import { PATIENCE } from '../notice';
import { WalletError } from '../WalletError';
import type { Chain, Tools } from './carry';
import { openNews } from './news';
import { finish, isOpen, type Payment } from './payment';
import { openStored } from './stored';
import type { Call } from './transaction';

export type Request = Pick<Payment, 'id' | 'title' | 'confirmations' | 'confirmed' | 'confirmedFee' | 'lapses'> & {
  prepare: () => Promise<{ answer: unknown; calls: Call[] }>;
};

type Options = {
  playerId: string;
  address: string;
  chainId: number;
  chain: Chain;
  /** Hears of a payment that ended without the player seeing it: the app was closed, or the screen was left. */
  onEnded: (payment: Payment) => void;
  /** A busy dialog still stands over a payment, and its screen is about to show how that has ended. */
  isShowing?: () => boolean;
  pace?: Tools['pace'];
};

/** A payment that this window carries. */
type Run = { id: string; end: Promise<Payment | undefined>; isAwaited: boolean };

const usualPace = { pollMs: 1000, resendMs: 5000, raiseMs: 60_000 };

const pending = () => new WalletError('PAYMENT_PENDING');

/**
 * The payments of one player: one at a time in all windows, each carried to its end whatever happens to the screen or
 * the app.
 */
export function openPayments({
  playerId,
  address,
  chainId,
  chain,
  onEnded,
  isShowing = () => false,
  pace = usualPace,
}: Options) {
  const name = `payment.${playerId}`;
  const stopping = new AbortController();
  const { signal } = stopping;
  const tools = { chain, pace, signal };
  const stored = openStored(name, { from: address, chainId });
  const news = openNews({ name, stored, signal, onEnded, isShowing });
  let running: Run | undefined;
  /** A caller of this window waits for its turn. */
  let isAsking = false;
  let isMinding = false;
  let isNewsWaiting = false;

  let tellRead: () => void;
  /** What an earlier run of the app left open is known. */
  const isRead = new Promise<void>(resolve => (tellRead = resolve));

  function follow(id: string, end: Run['end'], isAwaited = false): Run {
    const run = { id, end, isAwaited };
    const leave = () => {
      if (running === run) running = undefined;
    };
    end.then(leave, leave);
    running = run;
    return run;
  }

  /** Tells before it lets another window look: that one would tell, too. */
  async function carryOut(payment: Payment): Promise<Payment> {
    const ended = await finish(payment, stored, tools);
    if (ended.receipt || ended.failure) void news.tell(ended, running?.isAwaited ? PATIENCE : 0);
    return ended;
  }

  /** Carries on what an earlier run of the app, or a window that was closed, has left open, and tells what has ended. */
  async function mind(): Promise<void> {
    if (signal.aborted) return;
    if (isMinding) {
      isNewsWaiting = true;
      return;
    }
    isMinding = true;
    isNewsWaiting = false;
    try {
      if (!(await news.load())) return;
      let unseen: Payment | undefined;
      const end = withLock(
        name,
        async () => {
          if (isAsking) return undefined; // who may be back for this very payment
          const held = await news.load();
          if (held && isOpen(held)) {
            follow(held.id, end);
            tellRead();
            return carryOut(held);
          }
          unseen = held;
          return undefined;
        },
        () => tellRead(),
      );
      await end;
      tellRead();
      if (unseen) await news.tell(unseen, 0);
    } catch (error) {
      Console.log('[Payment] Left open', error);
      void wait(PATIENCE).then(mind);
    } finally {
      isMinding = false;
      tellRead();
      if (isNewsWaiting) void mind();
    }
  }

  /**
   * Undefined when another window pays for something else; one that only looks, or is just closing, is done soon. What it
   * pays for the same thing is waited for.
   */
  async function lock(request: Request): Promise<Payment | undefined> {
    isAsking = true;
    const begin = (awaited?: number) => () => {
      isAsking = false;
      return start(request, awaited);
    };
    try {
      for (let tries = 0; tries < 30; tries++) {
        const ended = await withLock(name, begin());
        if (ended) return ended;
        const held = await news.load();
        if (held && isOpen(held)) {
          if (held.id !== request.id) break;
          return await withLock(name, begin(held.key), () => {});
        }
        await wait(100);
      }
    } catch (error) {
      isAsking = false;
      void mind(); // which has stood back for this caller
      throw error;
    }
    isAsking = false;
    void mind();
    return undefined;
  }

  /** `awaited`: the key of the same payment in another window, where it may have ended meanwhile. */
  async function start({ prepare, ...request }: Request, awaited?: number): Promise<Payment> {
    const held = await news.load();
    if (held) {
      if (held.key === awaited && !isOpen(held)) return held;
      if (isOpen(held) && held.id === request.id) return carryOut(held);
      // Another one is open, or nobody has seen yet how it ended: the player may not want the same again.
      void mind();
      throw pending();
    }
    const prepared = { ...request, ...(await prepare()) };
    await news.passOver();
    return carryOut({ ...prepared, key: Math.random(), from: address, chainId, confirmedAt: now() });
  }

  /** Another window pays: it may be closed before it's done, or before it could tell. */
  const stopListening = onStored(name, () => {
    if (!running) void mind();
  });
  void mind();

  return {
    /**
     * Pays for one thing. Whoever asks for the same thing meanwhile, or after a restart, gets the same payment. Fails
     * only when nothing was paid.
     */
    async pay(request: Request): Promise<Payment> {
      await isRead;
      if (running && running.id !== request.id) throw pending();
      const run = running ?? follow(request.id, lock(request), true);
      run.isAwaited = true;
      const ended = await run.end;
      if (!ended) throw pending(); // another window pays
      news.note(ended);
      if (ended.failure) throw new WalletError(ended.failure.code, ended.failure.reason, ended.key);
      return ended;
    },
    tellUnseen: news.tellUnseen,
    acknowledge: news.acknowledge,
    /** Waits until no window pays any more. Answers whether one did. */
    async rest(): Promise<boolean> {
      await isRead;
      let wasBusy = false;
      const noteBusy = () => (wasBusy = true);
      await withLock(name, async () => {}, noteBusy);
      return wasBusy;
    },
    /** The player is gone; what is open goes on when they are back. */
    stop() {
      stopListening();
      stopping.abort();
    },
  };
}

export type Payments = ReturnType<typeof openPayments>;
