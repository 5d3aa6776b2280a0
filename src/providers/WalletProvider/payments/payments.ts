import { durableStore } from '@/platform/durableStore';
import { withLock } from '@/platform/locks';
import { wait } from '@/utils/delays';
import { WalletError, type WalletErrorCode } from '../WalletError';
import { carry, type Chain, type End, type Pace } from './carry';
import type { Call, Receipt, Transaction } from './transaction';

/** One purchase with all its transactions, as it's stored until the player has seen how it ended. */
export type Payment = {
  /** What is paid for. */
  id: string;
  title: string;
  from: string;
  chainId: number;
  confirmations: number;
  /** What the server said when it prepared the payment. */
  answer: unknown;
  /** Still to be made, in this order: approvals first. */
  calls: Call[];
  /** Of the first of these calls, from the moment it's signed. */
  transaction?: Transaction;
  /** Of the last call that is done. */
  receipt?: Receipt;
  failure?: { code: WalletErrorCode; reason?: string };
};

/** Until its caller shows how a payment ended; its data may have to be loaded first. */
const PATIENCE = 10_000;

export type Request = {
  id: string;
  title: string;
  confirmations: number;
  prepare: () => Promise<{ answer: unknown; calls: Call[] }>;
};

type Options = {
  playerId: string;
  address: string;
  chainId: number;
  chain: Chain;
  /** Hears of a payment that ended without the player seeing it: the app was closed, or the screen was left. */
  onEnded: (payment: Payment) => void;
  pace?: Pace;
};

type Run = { id: string; end: Promise<Payment | undefined>; isAwaited: boolean };

const usualPace: Pace = { pollMs: 1000, resendMs: 5000, raiseMs: 60_000 };

const isOpen = ({ calls, failure }: Payment) => calls.length > 0 && !failure;
const pending = () => new WalletError('PAYMENT_PENDING');

function failureOf(end: End): Payment['failure'] {
  return { code: end.is === 'unsent' && end.isPoor ? 'INSUFFICIENT_FUNDS' : 'TRANSACTION_FAILED', reason: end.is };
}

/** The payments of one player: one at a time, each carried to its end whatever happens to the screen or the app. */
export function openPayments({ playerId, address, chainId, chain, onEnded, pace = usualPace }: Options) {
  const name = `payment.${playerId}`;
  const stopping = new AbortController();
  let running: Run | undefined;
  /** Its caller has the outcome, but the player may not have seen it yet. */
  let handedOver: string | undefined;
  let reminder: ReturnType<typeof setTimeout> | undefined;

  let tellRead: () => void;
  /** What an earlier run left open is known. */
  const isRead = new Promise<void>(resolve => (tellRead = resolve));

  const save = (payment: Payment) => durableStore.set(name, JSON.stringify(payment));

  async function load(): Promise<Payment | undefined> {
    const held: Payment | null = JSON.parse((await durableStore.get(name)) ?? 'null');
    return held?.from === address && held.chainId === chainId ? held : undefined;
  }

  /** Signs the next call. The first one may fail freely; after it, only the contract's refusal ends a payment. */
  async function begin(payment: Payment): Promise<Payment> {
    for (; ; await wait(pace.pollMs)) {
      if (stopping.signal.aborted) throw pending();
      try {
        return { ...payment, transaction: await chain.sign(payment.calls[0]!) };
      } catch (error) {
        if (!payment.receipt) throw error;
        if (error instanceof WalletError && error.code !== 'PAYMENT_PENDING')
          return { ...payment, failure: { code: error.code, reason: error.reason } };
        Console.log('[Payment] Waiting to sign', error);
      }
    }
  }

  async function finish(payment: Payment): Promise<Payment> {
    while (isOpen(payment)) {
      const isNew = !payment.transaction;
      if (isNew) {
        payment = await begin(payment);
        await save(payment); // before the first byte leaves the device
      }
      const { transaction, ...rest } = payment;
      if (!transaction) continue;
      const end = await carry(transaction, {
        chain,
        confirmations: payment.confirmations,
        isNew,
        keep: raised => save({ ...rest, transaction: raised }),
        signal: stopping.signal,
        pace,
      });
      payment =
        end.is === 'done'
          ? { ...rest, calls: rest.calls.slice(1), receipt: end.receipt }
          : { ...rest, failure: failureOf(end) };
      // The chain has decided: without this note the next start finds out again.
      await save(payment).catch(error => Console.error('[Payment] Not stored', error));
    }
    return payment;
  }

  function follow(id: string, end: Run['end']): Run {
    const run = { id, end, isAwaited: false };
    const leave = () => {
      if (running === run) running = undefined;
    };
    end.then(leave, leave);
    running = run;
    return run;
  }

  /** Carries on what an earlier run of the app, or a closed window, has left open. */
  async function resume(isPatient = false): Promise<void> {
    let isFree = false;
    let run: Run | undefined;
    const end = withLock(
      name,
      async () => {
        isFree = true;
        const held = await load();
        if (!held || !isOpen(held)) return isPatient ? undefined : held; // another window has just told the player
        run = follow(held.id, end);
        tellRead();
        return finish(held);
      },
      isPatient,
    );
    const ended = await end.finally(tellRead);
    if (!isFree) return resume(true);
    if (ended && !run?.isAwaited && !stopping.signal.aborted) onEnded(ended);
  }

  const carryOn = () => {
    resume().catch(error => Console.log('[Payment] Left open', error));
  };

  async function start({ prepare, ...request }: Request): Promise<Payment> {
    const held = await load();
    if (held && isOpen(held)) {
      if (held.id === request.id) return finish(held);
      carryOn();
      throw pending();
    }
    if (held?.id === request.id && held.id !== handedOver && !held.failure) return held;
    return finish({ ...request, ...(await prepare()), from: address, chainId });
  }

  /** Forgets a payment once the player knows how it ended. */
  async function acknowledge(): Promise<void> {
    clearTimeout(reminder);
    await withLock(name, async () => {
      const held = await load();
      if (held && !isOpen(held)) await durableStore.delete(name);
    });
  }

  carryOn();

  return {
    /**
     * Pays for one thing. Whoever asks for the same thing meanwhile, or after a restart, gets the same payment. Fails
     * only when nothing was paid.
     */
    async pay(request: Request): Promise<Payment> {
      await isRead;
      clearTimeout(reminder);
      if (running && running.id !== request.id) throw pending();
      const run =
        running ??
        follow(
          request.id,
          withLock(name, () => start(request)),
        );
      run.isAwaited = true;
      const ended = await run.end;
      if (!ended) throw pending(); // another window pays
      if (ended.failure) {
        await acknowledge().catch(error => Console.error('[Payment] Not forgotten', error));
        throw new WalletError(ended.failure.code, ended.failure.reason);
      }
      handedOver = ended.id;
      clearTimeout(reminder); // a second tap gets here too
      if (ended.receipt) reminder = setTimeout(() => onEnded(ended), PATIENCE);
      return ended;
    },
    acknowledge,
    /** The player is gone; what is open goes on when they are back. */
    stop() {
      clearTimeout(reminder);
      stopping.abort();
    },
  };
}

export type Payments = ReturnType<typeof openPayments>;
