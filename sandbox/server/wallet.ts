import { prices } from '../chain/prices';
import { readTransfers } from '../chain/transfers';
import { balanceOf, type Entry, ledgerOf } from './ledger';
import { portrait } from './others';
import { paged, recordsOf } from './records';
import { type Context, signedIn, walletOf } from './state';
import type { Api, Resolvers } from './types';

const { BNB, BUSD, ZLV, ZLVP } = prices;

/** A locked reward becomes free in steps: here there are two. */
function stepsOf({ id, type, amount, unlocked, createdAt }: Entry) {
  if (unlocked === undefined) return undefined;
  return [unlocked, amount - unlocked].map((part, index) => ({
    id: `${id}-${index}`,
    type: `${type}Subtransaction`,
    zlvpAmountWei: String(part),
    createdAt,
    locked: index > 0,
  }));
}

/** One for all servers that share a chain, whose blocks take long to read. */
const explorerOf = recordsOf(readTransfers);

export const wallet = {
  userBalance: (_, context) => balanceOf(signedIn(context), 'rewards'),
  zlvBalance: (_, context) => balanceOf(signedIn(context), 'gaming'),
  transactionHistory(
    { paginationInput }: { paginationInput: Api<'VirtualWalletTransactionPaginationInput'> },
    context,
  ) {
    const entries = ledgerOf(signedIn(context)).rewards.map(entry => ({
      ...entry,
      zlvpAmountWei: String(entry.amount),
      unlockedAmountWei: entry.unlocked === undefined ? undefined : String(entry.unlocked),
      childTransactions: stepsOf(entry),
    }));
    const { types } = paginationInput;
    return paged(
      entries.filter(({ type }) => !types || types.includes(type)),
      paginationInput,
    );
  },
  zlvTransactionHistory({ paginationInput }: { paginationInput: Api<'ZlvWalletTransactionPaginationInput'> }, context) {
    const entries = ledgerOf(signedIn(context)).gaming.map(({ amount, ...entry }) => ({
      ...entry,
      zlvAmountWei: String(amount),
    }));
    const types: string[] | null | undefined = paginationInput.types;
    return paged(
      entries.filter(({ type }) => !types || types.includes(type)),
      paginationInput,
    );
  },
  async tokenTransactions(
    {
      contractAddress,
      bscscanPaginationInput,
    }: { contractAddress?: string | null; bscscanPaginationInput?: Api<'BscscanPaginaitonInput'> },
    context,
  ) {
    const { state } = context;
    const { blockExplorerURL, mintConfirmationsCount } = state.config;
    const { page, offset } = bscscanPaginationInput ?? {};
    const transfers = await explorerOf(state.chain)(walletOf(signedIn(context)), contractAddress, {
      page: page ?? 1,
      limit: offset ?? 10,
      confirmations: mintConfirmationsCount,
    });
    return transfers.map(({ hash, value, time, fee, ...transfer }) => ({
      ...transfer,
      hash,
      value: String(value),
      timeStamp: String(time),
      txCost: String(fee),
      explorerUrl: `${blockExplorerURL}/tx/${hash}`,
    }));
  },
  exchanges: (_, { state }) =>
    ['Harbor', 'Northgate'].map((name, index) => ({
      id: name,
      name,
      url: `https://${name.toLowerCase()}.example`,
      tokens: index ? ['BNB', 'ZLV'] : ['BNB', 'BUSD', 'ZLV', 'ZLVP'],
      iconUrl: portrait(state, index),
    })),
  exchangeRates: () => ({
    bnbusd: BNB,
    bnbbusd: BNB / BUSD,
    busdbnb: BUSD / BNB,
    zlvbnb: ZLV / BNB,
    zlvpbnb: ZLVP / BNB,
    busdusd: BUSD,
    zlvusd: ZLV,
    zlvpusd: ZLVP,
    zlvusdt: String(ZLV),
  }),
} satisfies Resolvers<Context>;
