/*
 * Sells mystery boxes, signs their opening and keeps the free mints that come out of them. A
 * purchase either charges the ledger and hands the boxes over at once, or returns a transaction
 * for the player to send. What a box held is learnt later, from the chain's NumberLanded event,
 * which stores a prize under the owner's wallet address. Prizes and the state of the sale are kept
 * per State.
 */
import type { Listeners } from '../chain/follow';
import { giveBoxes, signBoxOpening, signBoxPurchase } from '../chain/sign';
import { enter } from './ledger';
import { placeOrder } from './orders';
import { chooseOption, paymentOptions } from './payments';
import { ranks } from './ranks';
import { record, recordsOf } from './records';
import { refusal } from './refusal';
import { type Context, signedIn, type State, timestamp, walletOf } from './state';
import type { Api, Resolvers } from './types';
import type { World } from './world';

/**
 * The price of one box; there is no discount, so seven cost 21.
 */
const dollars = 3;

type Prize = {
  /**
   * A wallet address, compared with `===`, so it must be spelled as the player's own is, down to
   * the case.
   */
  owner: string;
} & Api<'LootboxReward'>;

const prizesOf = recordsOf<State, Prize[]>(() => []);

const boxSaleOf = recordsOf<State, { sale: 'open' | 'coming' | 'closed'; startsAt?: string }>(() => ({ sale: 'open' }));

/** Gives the owner of an opened box a free mint. */
export function addPrize(state: State, owner: string, rankId: string, tokenId: string) {
  prizesOf(state).push({ ...record(timestamp(state)), owner, tokenId, rankId });
}

/** What a player's boxes have given: a free mint of a rank each. */
export const ownPrizes = (context: Context) =>
  prizesOf(context.state).filter(({ owner }) => owner === signedIn(context).walletAddress);

const optionsFor = (state: State, count: number) => paymentOptions(state, count * dollars);
const counts = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

export const boxes = {
  lootboxSaleOptions: (_, { state }) =>
    counts.map(count => {
      // Offered for a single box; larger counts can be paid in the other ways alone.
      const product = { token: 'STORE', productId: `boxes.${count}` };
      return {
        id: `boxes-${count}`,
        count,
        payments: [...(count === 1 ? [product] : []), ...optionsFor(state, count)],
      };
    }),
  lootboxPayments: ({ lootboxCount }: { lootboxCount: number }, { state }) => optionsFor(state, lootboxCount),
  lootboxSaleStats(_, { state }) {
    const { sale, startsAt } = boxSaleOf(state);
    if (sale === 'closed') return undefined;
    // Without an announced start, the sale is shown as starting now.
    const start = startsAt ?? timestamp(state);
    return { inProgress: sale === 'open', startsAt: start, soldCount: 1200, totalSupply: 5000 };
  },
  lootboxRewards: (_, context) => ownPrizes(context),
  async createLootbox({ createLootboxInput }: { createLootboxInput: Api<'CreateLootboxInput'> }, context) {
    const { token, count } = createLootboxInput;
    const payment = chooseOption(optionsFor(context.state, count), token);
    const { tokenAddress, amountWei } = payment;
    if (!amountWei) throw refusal('BAD_USER_INPUT');
    // An option without a token address is paid from the player's rewards. The ledger goes first:
    // if the entry throws, no boxes are given.
    if (!tokenAddress) {
      enter(context.state, signedIn(context), 'rewards', 'Lootbox', -BigInt(amountWei));
      await giveBoxes(context.state.chain, walletOf(signedIn(context)), count);
      return { payment };
    }
    // The callback is empty because this order has nothing to hand over on the server's side.
    const order = placeOrder(context, 'TokensMinted', () => {});
    return {
      payment,
      signedTransaction: await signBoxPurchase(context.state.chain, order, { tokenAddress, amountWei }, count),
    };
  },
  async openLootbox({ openLootboxInput }: { openLootboxInput: Api<'OpenLootboxInput'> }, context) {
    const { tokenId } = openLootboxInput;
    // One less than the number of ranks. The result that comes back is used as an index into the
    // same list, so reordering `ranks` changes what a box gives.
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

export const boxControls = {
  /** Opens, announces or closes the sale of mystery boxes. */
  setBoxes({ state }: World, changes: Partial<ReturnType<typeof boxSaleOf>>) {
    // Merges into the stored object, so what isn't named in the changes stays as it was.
    return Object.assign(boxSaleOf(state), changes);
  },
};
