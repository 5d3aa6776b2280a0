import { wait } from '@/utils/delays';
import type { Intent } from '../chain/gate';
import { WalletError } from '../WalletError';
import {
  type Attempt,
  type Call,
  type End,
  type FeeLimit,
  judge,
  readAnswer,
  type Sight,
  type Transaction,
} from './transaction';

/** The wallet's way to the chain; any of these may fail for want of a connection. */
export type Chain = {
  look: (transaction: Transaction) => Promise<Sight>;
  /**
   * The same through another node, which is believed from then on; undefined where only one is listed. Fails while none
   * answers.
   */
  lookElsewhere: (transaction: Transaction) => Promise<Sight | undefined>;
  /** Signs the next call; fails when the gate or the contract would refuse it, or its fee may exceed the limit. */
  sign: (intent: Intent, limit: FeeLimit) => Promise<Transaction>;
  /** Signs the same again with a higher fee, or only frees its nonce; undefined when that would cost too much. */
  raise: (transaction: Transaction, isCancel: boolean) => Promise<Attempt | undefined>;
  /** Uses a nonce for nothing, at a price at which no other transaction of the wallet can keep it. */
  fill: (nonce: number, transaction: Transaction) => Promise<void>;
  send: (raw: string) => Promise<void>;
  /** Whether a contract refuses a call since the price has left what was confirmed. */
  isRisen: (call: Call) => Promise<boolean>;
};

export type Tools = {
  chain: Chain;
  pace: { pollMs: number; resendMs: number; raiseMs: number };
  /** Aborted when the player is gone. */
  signal: AbortSignal;
};

type Options = Tools & {
  confirmations: number;
  /** Nobody can have seen the bytes yet. */
  isNew: boolean;
  /** Stores the transaction: called before each further attempt is sent. */
  keep: (transaction: Transaction) => Promise<void>;
};

/** Each offers an eighth more than the one before. The last one only frees the nonce, so that there is an end. */
const MAX_ATTEMPTS = 10;

/** Sends a transaction until the chain has decided on it. No lost connection ends this. */
export async function carry(
  transaction: Transaction,
  { chain, pace, signal, confirmations, isNew, keep }: Options,
): Promise<End> {
  let mayBeOut = !isNew;
  let isPoor = false;
  /** After a refusal; then a second one counts. */
  let hasAskedAnother = false;
  let takenSince: number | undefined;
  // Not by the clock, which people set.
  let sendAt = 0;
  let raiseAt = Infinity;
  let fillAt = Infinity;

  for (; ; await wait(pace.pollMs)) {
    if (signal.aborted) throw new WalletError('CHARGE_PENDING');
    try {
      const sight = await chain.look(transaction);
      if (signal.aborted) continue; // whoever takes over will see the same
      const verdict = judge(transaction, sight, confirmations, takenSince);
      takenSince = verdict.is === 'taken' ? (takenSince ?? sight.head) : undefined;
      if (verdict.is === 'settling' || verdict.is === 'taken') continue;
      if (verdict.is === 'done') return verdict;
      if (verdict.is !== 'out') {
        // Whoever believes a single node that nothing was paid may pay twice.
        const other = await chain.lookElsewhere(transaction);
        const second = other ? judge(transaction, other, confirmations, -Infinity) : verdict;
        if (second.is === verdict.is || second.is === 'done') return second;
        takenSince = undefined;
        continue;
      }

      // An earlier transaction was lost with its block: no node takes this one before something has its place.
      const isBehindGap = sight.usedNonces < transaction.nonce;
      fillAt = isBehindGap ? Math.min(fillAt, performance.now() + pace.raiseMs) : Infinity;
      if (performance.now() >= fillAt) {
        fillAt = Infinity;
        await chain.fill(sight.usedNonces, transaction);
      }

      const { attempts } = transaction;
      const canRaise = attempts.length < MAX_ATTEMPTS;
      if (canRaise && performance.now() >= raiseAt) {
        const isCancel = isPoor || !!attempts.at(-1)!.isCancel || attempts.length === MAX_ATTEMPTS - 1;
        const attempt = await chain.raise(transaction, isCancel);
        if (!attempt && !mayBeOut) return { is: 'unsent' };
        // Who can't offer more gives way, if they can afford that.
        const next = attempt ?? (isCancel ? undefined : await chain.raise(transaction, true));
        if (next) {
          const raised = { ...transaction, attempts: [...attempts, next] };
          await keep(raised);
          transaction = raised;
          sendAt = 0;
        }
        raiseAt = next ? Infinity : performance.now() + pace.raiseMs;
      }
      if (performance.now() < sendAt) continue;

      const answer = await chain.send(transaction.attempts.at(-1)!.raw).then(() => 'taken' as const, readAnswer);
      sendAt = performance.now() + pace.resendMs;
      raiseAt = answer === 'too cheap' ? 0 : Math.min(raiseAt, performance.now() + pace.raiseMs);
      isPoor = answer === 'too poor';
      mayBeOut ||= answer === 'taken' || answer === 'unclear';
      if (mayBeOut || (answer === 'too cheap' && canRaise)) continue;
      if (hasAskedAnother || !(await chain.lookElsewhere(transaction))) return { is: 'unsent' };
      hasAskedAnother = true;
      sendAt = 0;
    } catch (error) {
      Console.log('[Payment] The chain is out of sight', error);
    }
  }
}
