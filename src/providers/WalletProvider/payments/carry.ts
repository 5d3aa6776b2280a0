import { wait } from '@/utils/delays';
import { WalletError } from '../WalletError';
import { type Attempt, type Call, judge, readAnswer, type Receipt, type Sight, type Transaction } from './transaction';

/** The wallet's way to the chain; any of these may fail for want of a connection. */
export type Chain = {
  look: (transaction: Transaction) => Promise<Sight>;
  /** Sends nothing, and fails when the contract would refuse the call. */
  sign: (call: Call) => Promise<Transaction>;
  /** Signs the same again with a higher fee, or only frees its nonce. */
  raise: (attempt: Attempt, isCancel: boolean) => Promise<Attempt>;
  send: (raw: string) => Promise<void>;
};

export type Pace = { pollMs: number; resendMs: number; raiseMs: number };

export type End =
  | { is: 'done' | 'reverted'; receipt: Receipt }
  | { is: 'replaced' }
  /** No block holds it, and none ever will. */
  | { is: 'unsent'; isPoor: boolean };

type Options = {
  chain: Chain;
  confirmations: number;
  /** Nobody can have seen the bytes yet. */
  isNew: boolean;
  /** Stores the transaction: called before each further attempt is sent. */
  keep: (transaction: Transaction) => Promise<void>;
  signal: AbortSignal;
  pace: Pace;
};

/** Each attempt offers an eighth more than the one before: the last one three times the first. */
const MAX_ATTEMPTS = 10;

/** Sends a transaction until the chain has decided on it. No lost connection ends this. */
export async function carry(
  transaction: Transaction,
  { chain, confirmations, isNew, keep, signal, pace }: Options,
): Promise<End> {
  let mayBeOut = !isNew;
  let isPoor = false;
  let sentAt = 0;
  /** Some time after a node first knew the last attempt, though no block holds it. */
  let raiseAt = Infinity;
  let takenSince: number | undefined;

  for (; ; await wait(pace.pollMs)) {
    if (signal.aborted) throw new WalletError('PAYMENT_PENDING');
    try {
      const sight = await chain.look(transaction);
      const verdict = judge(transaction, sight, confirmations, takenSince);
      takenSince = verdict.is === 'taken' ? (takenSince ?? sight.head) : undefined;
      if (verdict.is === 'settling' || verdict.is === 'taken') continue;
      if (verdict.is === 'cancelled') return { is: 'unsent', isPoor: true };
      if (verdict.is !== 'out') return verdict;

      const canRaise = transaction.attempts.length < MAX_ATTEMPTS;
      let last = transaction.attempts.at(-1)!;
      if (canRaise && Date.now() >= raiseAt) {
        last = await chain.raise(last, isPoor || !!last.isCancel);
        const raised = { ...transaction, attempts: [...transaction.attempts, last] };
        await keep(raised);
        transaction = raised;
        sentAt = 0;
        raiseAt = Infinity;
      }
      if (Date.now() - sentAt < pace.resendMs) continue;

      sentAt = Date.now();
      const answer = await chain.send(last.raw).then(() => 'taken' as const, readAnswer);
      isPoor = answer === 'too poor';
      mayBeOut ||= answer === 'taken' || answer === 'unclear';
      const isHopeless = answer === 'impossible' || !(mayBeOut || (answer === 'too cheap' && canRaise));
      if (isHopeless) return { is: 'unsent', isPoor };
      if (answer === 'too cheap') raiseAt = 0;
      else if (answer !== 'unclear') raiseAt = Math.min(raiseAt, sentAt + pace.raiseMs);
    } catch (error) {
      Console.log('[Payment] The chain is out of sight', error);
    }
  }
}
