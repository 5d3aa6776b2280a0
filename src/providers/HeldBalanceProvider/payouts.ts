import type { ApolloClient } from '@apollo/client';
import { CLAIM_BALANCE, GET_ZLV_PENDING_WITHDRAW, PENDING_CLAIM_BALANCE, WITHDRAW_ZLV } from '@/api/documents/wallet';
import { fetchRecord, mutate } from '@/api/requests';
import type { SignedPayout } from '@/api/types';
import { parseValues } from '@/contracts/parseValues';
import type { TransactionResult } from '@/contracts/transactionResult';
import { tellStored } from '@/platform/windows';
import type { Charge } from '@/providers/WalletProvider/charges/charge';
import { defineHoldings } from '@/providers/WalletProvider/charges/holdings';
import type { Operations, Payout as Order, Sent } from '@/providers/WalletProvider/types';
import { within } from '@/utils/delays';

/** The balances that the server holds for a player. */
export type HeldBalanceKind = 'gaming' | 'rewards';

type Wallet = Pick<Operations, 'withdrawZLV' | 'collectReward' | 'isPayoutDone'>;

type Way = {
  /** Names the charge and, with its amount, the payment, whether the payout is new or has waited. */
  id: string;
  /** Its entry in the balance's history. */
  entryType: string;
  /** Where the arguments of the signed call hold these. */
  noncePlace: number;
  commissionPlace?: number;
  /** What is ordered and hasn't been fetched. */
  find: (client: ApolloClient) => Promise<SignedPayout | null>;
  order: (client: ApolloClient, amountWei: string) => Promise<SignedPayout>;
  /** The order names no amount: the server pays out what there is. */
  takesAll?: boolean;
  fetch: (wallet: Wallet, order: Order<SignedPayout>, arrivingWei: string) => Promise<Sent<SignedPayout>>;
};

/** How each of them reaches the player's wallet. */
export const payouts: Record<HeldBalanceKind, Way> = {
  gaming: {
    id: 'withdrawal',
    entryType: 'Withdraw',
    noncePlace: 3,
    commissionPlace: 2,
    find: async client => (await fetchRecord(client, GET_ZLV_PENDING_WITHDRAW, {})).zlvPendingWithdraw,
    order: async (client, amount) => (await mutate(client, WITHDRAW_ZLV, { amount })).withdrawZlv,
    fetch: ({ withdrawZLV }, order, arrivingWei) => withdrawZLV({ ...order, arrivingWei }),
  },
  rewards: {
    id: 'claim',
    entryType: 'Claim',
    noncePlace: 2,
    find: async client => (await fetchRecord(client, PENDING_CLAIM_BALANCE, {})).pendingBalanceClaim,
    order: async client => (await mutate(client, CLAIM_BALANCE, {})).claimBalance,
    takesAll: true,
    fetch: ({ collectReward }, order) => collectReward(order),
  },
};

/** What leaves a balance, as the player reads it. */
export type Payout = {
  amountWei: string;
  /** Kept back from it. */
  commissionWei: string;
  /** Of one that is ordered already. */
  nonce?: string;
};

/** What arrives in the wallet. */
export const subtractCommission = ({ amountWei, commissionWei }: Payout) =>
  String(BigInt(amountWei) - BigInt(commissionWei));

export function describePayout(
  kind: HeldBalanceKind,
  { paymentOption, signedTransaction }: SignedPayout,
): Required<Payout> {
  const { noncePlace, commissionPlace } = payouts[kind];
  const values = parseValues(signedTransaction.execTransactionValuesStringified);
  return {
    amountWei: paymentOption.amountWei ?? '0',
    commissionWei: commissionPlace === undefined ? '0' : String(values[commissionPlace]),
    nonce: String(values[noncePlace]),
  };
}

/** Whether the chain has executed it. */
export const isDone = (kind: HeldBalanceKind, payout: SignedPayout, { isPayoutDone }: Pick<Wallet, 'isPayoutDone'>) =>
  isPayoutDone(payout.signedTransaction.contractAddress, describePayout(kind, payout).nonce);

const PATIENCE = 3000;

/** Drops a payout that the chain has executed: the server may go on listing it for some seconds. */
export async function unlessDone(
  kind: HeldBalanceKind,
  payout: SignedPayout | null | undefined,
  wallet: Pick<Wallet, 'isPayoutDone'>,
): Promise<SignedPayout | null> {
  if (!payout) return null;
  const asked = isDone(kind, payout, wallet);
  const isOver = await within(PATIENCE, asked).catch(failure => Console.log('[Payout] The chain is silent', failure));
  return isOver ? null : payout;
}

/** What is ordered from a balance and waits to be fetched. */
async function findWaiting(kind: HeldBalanceKind, client: ApolloClient, wallet: Pick<Wallet, 'isPayoutDone'>) {
  const payout = await unlessDone(kind, await payouts[kind].find(client), wallet);
  return payout ? [{ ...payout, id: describePayout(kind, payout).nonce }] : [];
}

const waitingPayout = defineHoldings('payout', ({ client, wallet }, kind: HeldBalanceKind) =>
  findWaiting(kind, client, wallet),
);

/** Under this name, windows tell each other that one of them pays out. */
export const PAYOUTS = 'payouts';

/** Nothing was ordered or sent: this one waits in place of what the player has confirmed, or none at all. */
export class OtherPayoutError extends Error {
  readonly payout: SignedPayout | null;

  constructor(payout: SignedPayout | null) {
    super('Another payout than the one that was confirmed');
    this.name = 'OtherPayoutError';
    this.payout = payout;
  }
}

type Tools = {
  client: ApolloClient;
  wallet: Wallet;
  charge: <Answer, Item>(order: Charge<Answer, Item>) => Promise<Answer>;
};

/**
 * Moves from a balance to the player's wallet what they have confirmed, and tells what has really arrived. The balance
 * is charged once, whatever is lost on the way: a payout that is ordered waits at the server until it's fetched.
 */
export async function payOut(
  kind: HeldBalanceKind,
  confirmed: Payout,
  title: string,
  { client, wallet, charge }: Tools,
): Promise<Payout & { transactionResult: TransactionResult }> {
  const { id, order, takesAll, fetch } = payouts[kind];
  const { amountWei, nonce } = confirmed;
  let waiting: SignedPayout | null = null;
  let isOrdered = false;

  async function prepare(): Promise<SignedPayout> {
    tellStored(PAYOUTS);
    const payout = await charge({
      holdings: {
        ...waitingPayout(kind, id),
        async look() {
          const held = await findWaiting(kind, client, wallet);
          waiting = held[0] ?? null;
          return held.filter(payout => !nonce || payout.id === nonce);
        },
      },
      // One that has waited has left the balance already.
      title: nonce ? undefined : title,
      showsItself: true,
      since: [],
      price: null, // the request itself names the amount
      async send() {
        // Who has confirmed one that waited doesn't want a new one.
        if (nonce) throw new OtherPayoutError(waiting);
        isOrdered = true;
        return order(client, amountWei);
      },
      answerWith: (held): SignedPayout => held,
      isPreparation: !!nonce,
    });
    if (nonce) return payout;
    // The server may answer with one that it still takes for unfinished, or that another device has ordered.
    const fresh = isOrdered ? await unlessDone(kind, payout, wallet) : payout;
    const isWanted = fresh?.paymentOption.amountWei === amountWei || (isOrdered && takesAll);
    if (!fresh || !isWanted) throw new OtherPayoutError(fresh);
    return fresh;
  }

  const payment = { id: `${id} ${amountWei}`, title, prepare };
  const { answer, transactionResult } = await fetch(wallet, payment, subtractCommission(confirmed));
  return { ...describePayout(kind, answer), transactionResult };
}
