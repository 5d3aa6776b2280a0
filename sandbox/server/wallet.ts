import { prices } from '../chain/prices';
import { balanceOf, ledgerOf } from './ledger';
import { portrait } from './others';
import { many, one, paged, wei } from './records';
import { type Context, now, type Player, signedIn, type State } from './state';
import type { Api, Resolvers } from './types';

const { BNB, BUSD, ZLV, ZLVP } = prices;

/** Transfers of the player's wallet, newest first. */
function transfers(state: State, player: Player, isPets: boolean): Api<'TokenTransaction'>[] {
  const own = player.walletAddress ?? '';
  const types = isPets ? ['MINT', 'DEPOSIT', 'WITHDRAW'] : ['DEPOSIT', 'WITHDRAW', 'SWAP', 'NFT_PAYMENT', 'CLAIM'];
  return many(25, index => {
    const type = one(types, index);
    const other = `0x${String(index % 10).repeat(40)}`;
    const isIn = type !== 'WITHDRAW' && type !== 'NFT_PAYMENT';
    return {
      from: isIn ? other : own,
      to: isIn ? own : other,
      value: isPets ? '0' : wei(1.5 * (index + 1)),
      timeStamp: String(Math.floor(now(state) / 1000) - index * 40_000),
      status: index === 3 ? 'FAILED' : 'CONFIRMED',
      explorerUrl: `${state.config.blockExplorerURL}/tx/0x${index}`,
      tokenID: isPets ? String(index + 1) : undefined,
      hash: `0x${index}`,
      txCost: wei(0.0003),
      type,
    };
  });
}

export const wallet = {
  userBalance: (_, context) => balanceOf(signedIn(context), 'rewards'),
  zlvBalance: (_, context) => balanceOf(signedIn(context), 'gaming'),
  transactionHistory(
    { paginationInput }: { paginationInput: Api<'VirtualWalletTransactionPaginationInput'> },
    context,
  ) {
    const entries = ledgerOf(signedIn(context)).rewards.map(({ amount, ...entry }) => ({
      ...entry,
      zlvpAmountWei: String(amount),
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
  tokenTransactions(
    {
      contractAddress,
      bscscanPaginationInput,
    }: { contractAddress?: string; bscscanPaginationInput?: Api<'BscscanPaginaitonInput'> },
    context,
  ) {
    const { state } = context;
    const isPets = contractAddress === state.config.nftZolvaneContractAddress;
    const { page, offset } = bscscanPaginationInput ?? {};
    return paged(transfers(state, signedIn(context), isPets), { page, limit: offset }).items;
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
