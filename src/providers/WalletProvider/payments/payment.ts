import { now } from '@/utils/clock';
import { wait } from '@/utils/delays';
import type { Confirmed } from '@/utils/prices';
import { WalletError, type WalletErrorCode } from '../WalletError';
import { carry, type Tools } from './carry';
import type { Stored } from './stored';
import type { Call, ConfirmedFee, FeeLimit, Receipt, Transaction } from './transaction';

/** One purchase with all its transactions, as it's stored until the player has seen how it ended. */
export type Payment = {
  /** Tells it from every other payment. */
  key: number;
  /** What is paid for. */
  id: string;
  title: string;
  from: string;
  chainId: number;
  confirmations: number;
  /** The price; the gate lets nothing through that takes more. */
  confirmed: Confirmed;
  confirmedFee: ConfirmedFee;
  /** In ms. */
  confirmedAt: number;
  /** Isn't carried on after a long break. */
  lapses?: boolean;
  /** What the server said when it prepared the payment. */
  answer: unknown;
  /** Still to be made, in this order: approvals first. */
  calls: Call[];
  /** Of the first of these calls, from the moment it's signed. */
  transaction?: Transaction;
  /** Of the last call that is done, with the fees of all. */
  receipt?: Receipt;
  failure?: { code: WalletErrorCode; reason?: string };
};

/** How often the contract must refuse a call after an approval: a node may not know of the approval yet. */
const SURE_REFUSALS = 5;
/** No refusal of the contract. */
const PASSING = new Set<WalletErrorCode>(['PAYMENT_PENDING', 'NO_ANSWER']);
const LONGEST_BREAK = 86_400_000;

export const isOpen = ({ calls, failure }: Payment) => calls.length > 0 && !failure;

const addFee = (receipt: Receipt, earlier?: Receipt): Receipt => ({
  ...receipt,
  feeWei: String(BigInt(receipt.feeWei) + BigInt(earlier?.feeWei ?? 0)),
});

const limitFee = ({ confirmedFee, calls, receipt }: Payment): FeeLimit => ({
  ...confirmedFee,
  wei: String(BigInt(confirmedFee.wei) - BigInt(receipt?.feeWei ?? 0)),
  isLast: calls.length === 1,
});

/** Carries a payment to its end, and stores each step before it's taken. */
export async function finish(payment: Payment, { save, forget }: Stored, tools: Tools): Promise<Payment> {
  const { chain, pace, signal } = tools;

  /** Signs the next call. The first one may fail freely; after it, only a refusal ends a payment, or a long break. */
  async function sign(): Promise<Payment> {
    for (let refusals = 1; ; await wait(pace.pollMs)) {
      if (signal.aborted) throw new WalletError('CHARGE_PENDING');
      if (payment.receipt && payment.lapses && now() - payment.confirmedAt > LONGEST_BREAK)
        return { ...payment, failure: { code: 'TRANSACTION_FAILED', reason: 'too late' } };
      try {
        const signed = { ...payment, transaction: await chain.sign(payment, limitFee(payment)) };
        await save(signed);
        return signed;
      } catch (error) {
        if (!payment.receipt) {
          // What could not be stored may be there all the same.
          await forget().catch(() => {});
          throw error;
        }
        Console.log('[Payment] Waiting to sign', error);
        if (!(error instanceof WalletError) || PASSING.has(error.code)) continue;
        if (refusals++ === SURE_REFUSALS) return { ...payment, failure: { code: error.code, reason: error.reason } };
      }
    }
  }

  while (isOpen(payment)) {
    const isNew = !payment.transaction;
    if (isNew) payment = await sign();
    const { transaction, ...rest } = payment;
    if (transaction) {
      const keep = (raised: Transaction) => save({ ...rest, transaction: raised });
      const end = await carry(transaction, { ...tools, confirmations: payment.confirmations, isNew, keep });
      // Between its estimate and its block, others may have moved the price.
      const isRisen = end.is === 'reverted' && (await chain.isRisen(rest.calls[0]!));
      payment =
        end.is === 'done'
          ? { ...rest, calls: rest.calls.slice(1), receipt: addFee(end.receipt, rest.receipt) }
          : { ...rest, failure: { code: isRisen ? 'PRICE_RISEN' : 'TRANSACTION_FAILED', reason: end.is } };
    }
    // Without this note the next start finds out again.
    await save(payment).catch(failure => Console.error('[Payment] Not stored', failure));
  }
  return payment;
}
