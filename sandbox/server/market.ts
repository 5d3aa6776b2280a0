import { prices } from '../chain/prices';
import { many, one, others, paged, picture, wei } from './records';
import { refusal } from './refusal';
import type { Context, State } from './state';
import { now, timestamp } from './state';
import type { Api, Resolvers } from './types';

const ranks = ['common', 'uncommon', 'rare', 'epic', 'legendary'];

export const petSummary = (index: number): Api<'PetSummary'> => ({
  id: `pet-${index}`,
  name: `${one(['Biscuit', 'Shadow', 'Pepper', 'Sunny'], index)} ${index + 1}`,
  level: (index % 9) + 1,
  rank: one(ranks, index),
  imageUrl: picture(index),
  healthPercentage: 100 - (index % 5) * 20,
  ageDays: 10 + index,
  maxAgeDays: 90,
  levelProgressPercentage: (index * 17) % 100,
  isFromPhoto: index % 2 === 0,
  currentLevelMaxExperience: 100,
  dead: index % 13 === 12,
  age: one(['Baby', 'Young', 'Adult', 'Old'] as const, index),
  ageDead: false,
  experience: (index * 17) % 100,
  nftDetectionResult: [{ label: 'Dog', confidence: 93 }],
});

const day = 86_400_000;

function orders(state: State): Api<'MarketplaceOrder'>[] {
  return many(45, index => {
    const seller = one(others, index);
    return {
      id: `order-${index}`,
      pet: petSummary(index),
      sellerAddress: seller.walletAddress,
      sellerUsername: index % 4 ? seller.username : undefined,
      priceZlvAmountWei: wei(100 + ((index * 37) % 400)),
      deadline: new Date(now(state) + ((index % 7) + 1) * day).toISOString(),
      createdAt: new Date(now(state) - index * 3_600_000).toISOString(),
    };
  });
}

type Order = Api<'MarketplaceOrder'>;
const compare = (a: string, b: string) => a.localeCompare(b, 'en', { numeric: true });
const sorting: Record<Api<'MarketplaceOrdersSort'>, (a: Order, b: Order) => number> = {
  FromLowestPrice: (a, b) => compare(a.priceZlvAmountWei, b.priceZlvAmountWei),
  FromHighestPrice: (a, b) => compare(b.priceZlvAmountWei, a.priceZlvAmountWei),
  RecentlyListed: (a, b) => compare(b.createdAt, a.createdAt),
  EndingSoon: (a, b) => compare(a.deadline, b.deadline),
};

const isOfType: Record<Api<'MarketplacePetType'>, (pet: Api<'PetSummary'>) => boolean> = {
  AISystem: pet => !pet.isFromPhoto,
  FromPhoto: pet => pet.isFromPhoto,
  Alive: pet => !pet.dead && !pet.ageDead,
  Dead: pet => pet.dead || pet.ageDead,
};

const profile = (state: State, walletAddress: string): Api<'MarketplaceUser'> => ({
  username: others.find(other => other.walletAddress === walletAddress)?.username,
  walletAddress,
  createdAt: timestamp(state),
});

const trades = (transactionCount: number): Api<'MarketplaceTradeStats'> => ({
  volumeZlvAmountWei: wei(transactionCount * 150),
  volumeUsd: transactionCount * 150 * prices.ZLV,
  transactionCount,
});
const stats = { soldStats: trades(3), boughtStats: trades(1) };

type PetId = { petId: string };

export const market = {
  marketplaceSaleablePets: () => [],
  marketplaceFilteredActiveOrders(
    {
      searchInput,
      paginationInput,
    }: { searchInput: Api<'MarketplaceSearchInput'>; paginationInput: Api<'MarketplaceSearchPaginationInput'> },
    { state },
  ) {
    const { nftType, rankIds, searchKeyword, sort } = searchInput;
    const found = orders(state).filter(
      ({ pet }) =>
        (!nftType || isOfType[nftType](pet)) &&
        (!rankIds || rankIds.includes(pet.rank)) &&
        pet.name.toLowerCase().includes((searchKeyword ?? '').toLowerCase()),
    );
    return paged(found.toSorted(sorting[sort]), paginationInput);
  },
  marketplaceCountsForRanks: (_, { state }) =>
    ranks.map(rank => ({ rank, count: orders(state).filter(({ pet }) => pet.rank === rank).length })),
  marketplaceNftDetails({ petId }: PetId, { state }) {
    const order = orders(state).find(({ pet }) => pet.id === petId);
    if (!order) throw refusal('NOT_FOUND');
    return {
      pet: order.pet,
      owner: { profile: profile(state, order.sellerAddress), stats },
      order: { ...order, buyTransactionValuesStringified: '[]' },
    };
  },
  marketplaceNftTransactionHistory: (_: PetId, { state }) => ({
    transactions: others.slice(0, 3).map(({ walletAddress }, index) => ({
      priceZlvAmountWei: wei(100 * (index + 1)),
      soldUsdPrice: 100 * (index + 1) * prices.ZLV,
      buyerAddress: walletAddress,
      buyer: index ? profile(state, walletAddress) : undefined,
      boughtAt: timestamp(state),
    })),
    totalVolumeZlv: wei(600),
    totalVolumeUsd: 600 * prices.ZLV,
  }),
  marketplaceProfile: ({ walletAddress }: { walletAddress: string }, { state }) => ({
    user: profile(state, walletAddress),
    stats,
    listedOrders: orders(state).filter(({ sellerAddress }) => sellerAddress === walletAddress),
  }),
} satisfies Resolvers<Context>;
