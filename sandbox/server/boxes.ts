import type { Listeners } from '../chain/follow';
import { signBoxOpening, signBoxPurchase } from '../chain/sign';
import { placeOrder } from './orders';
import { chooseOption, coinOptions } from './payments';
import { ranks } from './ranks';
import { record, recordsOf } from './records';
import { type Context, signedIn, type State, timestamp, walletOf } from './state';
import type { Api, Resolvers } from './types';

const dollars = 3;

type Prize = {
  owner: string;
} & Api<'LootboxReward'>;

const prizesOf = recordsOf<State, Prize[]>(() => []);

/** Gives the owner of an opened box a free mint. */
export function addPrize(state: State, owner: string, rankId: string, tokenId: string) {
  prizesOf(state).push({ ...record(timestamp(state)), owner, tokenId, rankId });
}

/** What a player's boxes have given: a free mint of a rank each. */
export const ownPrizes = (context: Context) =>
  prizesOf(context.state).filter(({ owner }) => owner === signedIn(context).walletAddress);

const optionsFor = (state: State, count: number) => coinOptions(state, count * dollars);

export const boxes = {
  lootboxSaleOptions: (_, { state }) =>
    [1, 5, 10].map(count => ({ id: `boxes-${count}`, count, payments: optionsFor(state, count) })),
  lootboxPayments: ({ lootboxCount }: { lootboxCount: number }, { state }) => optionsFor(state, lootboxCount),
  lootboxSaleStats: (_, { state }) => ({
    inProgress: true,
    startsAt: timestamp(state),
    soldCount: 1200,
    totalSupply: 5000,
  }),
  lootboxRewards: (_, context) => ownPrizes(context),
  async createLootbox({ createLootboxInput }: { createLootboxInput: Api<'CreateLootboxInput'> }, context) {
    const { token, count } = createLootboxInput;
    const payment = chooseOption(optionsFor(context.state, count), token);
    const order = placeOrder(context, 'TokensMinted', () => {});
    return { payment, signedTransaction: await signBoxPurchase(context.state.chain, order, payment, count) };
  },
  async openLootbox({ openLootboxInput }: { openLootboxInput: Api<'OpenLootboxInput'> }, context) {
    const { tokenId } = openLootboxInput;
    const results = ranks.length - 1;
    return {
      signedTransaction: await signBoxOpening(context.state.chain, walletOf(signedIn(context)), tokenId, results),
    };
  },
} satisfies Resolvers<Context>;

export const boxEvents = (state: State): Listeners => ({
  boxes: {
    NumberLanded({ tokenOwner, result, tokenId }) {
      addPrize(state, tokenOwner, ranks[Number(result)]!.slug, String(tokenId));
    },
  },
});
