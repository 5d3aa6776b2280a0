import { type Contract, Wallet } from 'ethers';
import type { Listeners } from '../chain/follow';
import { prices } from '../chain/prices';
import { bnb, newNonce, prepareSale, readSale, signPetPayment } from '../chain/sign';
import { createPlayer } from './account';
import { othersOf, summaryOf } from './others';
import { addPet, findOwnPet, ownPets, Pet, petsOf } from './pets';
import { drawPet } from './pictures';
import { ranks } from './ranks';
import { one, paged, recordsOf, wei } from './records';
import { refusal } from './refusal';
import { type Context, findOwner, now, signedIn, type State, timestamp, walletOf } from './state';
import type { Api, Resolvers } from './types';

type Listing = {
  /** As the contract's events name it. */
  id: string;
  pet: Pet;
  seller: string;
  priceZlvAmountWei: string;
  deadline: string;
  createdAt: string;
  callValuesStringified: string;
};

type Sale = {
  pet: Pet;
  price: bigint;
  seller: string;
  buyer: string;
  boughtAt: string;
};

type Market = {
  listings: Listing[];
  sales: Sale[];
  shop?: Promise<void>;
};

const marketOf = recordsOf<State, Market>(() => ({ listings: [], sales: [] }));

/** An offer ends at its deadline, and when the pet has left its seller. */
function openListings(state: State) {
  const market = marketOf(state);
  market.listings = market.listings.filter(
    ({ pet, seller, deadline }) => pet.currentOwnerAddress === seller && Date.parse(deadline) > now(state),
  );
  return market.listings;
}

function list(state: State, pet: Pet, valuesStringified: string, signature: string) {
  const { hash, signer, tokenId, price, deadline, callValuesStringified } = readSale(
    state.chain,
    valuesStringified,
    signature,
  );
  if (signer !== pet.currentOwnerAddress || String(tokenId) !== pet.tokenId) throw refusal('BAD_USER_INPUT');
  const listing: Listing = {
    id: hash,
    pet,
    seller: signer,
    priceZlvAmountWei: price,
    deadline: new Date(deadline * 1000).toISOString(),
    createdAt: timestamp(state),
    callValuesStringified,
  };
  marketOf(state).listings.unshift(listing);
  return listing;
}

const stock = 36;
const day = 86_400_000;

/** Gives a pet so many former owners, the latest sale first. */
function sellBefore(state: State, pet: Pet, count: number) {
  const others = othersOf(state);
  for (let index = 0; index < count; index++) {
    marketOf(state).sales.push({
      pet,
      price: BigInt(wei(40 - 7 * index)),
      seller: one(others, index + 1).walletAddress,
      buyer: one(others, index).walletAddress,
      boughtAt: new Date(now(state) - (index + 1) * 5 * day).toISOString(),
    });
  }
}

/** A shop sells pets, so that a player who is alone finds some. */
async function openShop(state: State) {
  const { chain } = state;
  const wallet = new Wallet(Wallet.createRandom().privateKey, chain.provider);
  const shop = createPlayer(state, 'shop@example.com');
  Object.assign(shop, { username: 'Pet Shop', walletAddress: wallet.address });
  await chain.fund(wallet.address, { BNB: 1 });
  const order = { nonce: newNonce(), player: wallet.address };
  const call = await signPetPayment(chain, order, { tokenAddress: bnb, amountWei: '0' }, stock);
  const contract = chain.contracts.pets.connect(wallet) as Contract;
  await contract.getFunction('execTransaction')(...JSON.parse(call.execTransactionValuesStringified));
  await contract.getFunction('setApprovalForAll')(chain.contracts.marketplace, true);
  await chain.provider.send('evm_mine', []);

  const tokens: bigint[] = await contract.getFunction('tokensOfOwner')(wallet.address);
  for (const [index, tokenId] of tokens.entries()) {
    const origin = {
      name: one(['Biscuit', 'Shadow', 'Pepper', 'Sunny', 'Mochi'], index),
      image: drawPet(state, index),
      rank: one(ranks, index + 2).slug,
      creatorAddress: wallet.address,
    };
    const pet = Object.assign(new Pet(state, origin), { tokenId: String(tokenId), level: (index % 3) + 1 });
    if (index % 12 === 11) pet.health = 0;
    if (index % 3 === 1)
      pet.image.metadata = { isFromGallery: true, detectionResult: [{ label: 'Cat', confidence: 88 }] };
    addPet(state, pet);
    sellBefore(state, pet, index % 4);
    const price = wei(50 + ((index * 37) % 400));
    const sale = await prepareSale(chain, wallet.address, pet.tokenId!, price, (index % 7) + 1);
    const [domain, types, values] = [sale.domainDataStringified, sale.typesStringified, sale.valuesStringified].map(
      text => JSON.parse(text),
    );
    list(state, pet, sale.valuesStringified, await wallet.signTypedData(domain, types, values));
  }
}

async function listingsOf(state: State) {
  const market = marketOf(state);
  await (market.shop ??= openShop(state));
  return openListings(state);
}

/** Only the seller may cancel an order. */
function orderOf({ state, player }: Context, { pet, callValuesStringified, ...listing }: Listing) {
  const sellerAddress = pet.currentOwnerAddress;
  return {
    ...listing,
    pet: summaryOf(pet),
    sellerAddress,
    sellerUsername: findOwner(state, sellerAddress)?.username,
    cancelTransactionValuesStringified: sellerAddress === player?.walletAddress ? callValuesStringified : undefined,
  };
}

const compare = (a: string, b: string) => a.localeCompare(b, 'en', { numeric: true });
const sorting: Record<Api<'MarketplaceOrdersSort'>, (a: Listing, b: Listing) => number> = {
  FromLowestPrice: (a, b) => compare(a.priceZlvAmountWei, b.priceZlvAmountWei),
  FromHighestPrice: (a, b) => compare(b.priceZlvAmountWei, a.priceZlvAmountWei),
  RecentlyListed: (a, b) => compare(b.createdAt, a.createdAt),
  EndingSoon: (a, b) => compare(a.deadline, b.deadline),
};

const isFromPhoto = (pet: Pet) => summaryOf(pet).isFromPhoto;
const isOfType: Record<Api<'MarketplacePetType'>, (pet: Pet) => boolean> = {
  AISystem: pet => !isFromPhoto(pet),
  FromPhoto: isFromPhoto,
  Alive: pet => !pet.dead && !pet.ageDead,
  Dead: pet => pet.dead || pet.ageDead,
};

function profile(state: State, walletAddress: string): Api<'MarketplaceUser'> {
  const player = findOwner(state, walletAddress);
  const picture = player?.mainPet?.image.url;
  return {
    username: player?.username,
    walletAddress,
    avatarUrl: picture,
    avatarThumbnailUrl: picture,
    createdAt: player?.createdAt ?? timestamp(state),
  };
}

const dollars = (amount: bigint) => (Number(amount) / 1e18) * prices.ZLV;
const volume = (sales: Sale[]) => sales.reduce((sum, { price }) => sum + price, 0n);

const trades = (sales: Sale[]): Api<'MarketplaceTradeStats'> => ({
  volumeZlvAmountWei: String(volume(sales)),
  volumeUsd: dollars(volume(sales)),
  transactionCount: sales.length,
});

function stats(state: State, walletAddress: string) {
  const { sales } = marketOf(state);
  return {
    soldStats: trades(sales.filter(({ seller }) => seller === walletAddress)),
    boughtStats: trades(sales.filter(({ buyer }) => buyer === walletAddress)),
  };
}

type PetId = { petId: string };

export const market = {
  marketplaceSaleablePets(_, context) {
    const { state } = context;
    const listings = openListings(state);
    const lowest = ranks.findIndex(({ slug }) => slug === state.config.marketplaceMinimalRank);
    return ownPets(state, signedIn(context))
      .filter(pet => pet.isMinted && ranks.findIndex(({ slug }) => slug === pet.rank) >= lowest)
      .filter(pet => !listings.some(listing => listing.pet === pet))
      .map(summaryOf);
  },
  async marketplaceFilteredActiveOrders(
    {
      searchInput,
      paginationInput,
    }: { searchInput: Api<'MarketplaceSearchInput'>; paginationInput: Api<'MarketplaceSearchPaginationInput'> },
    context,
  ) {
    const { nftType, rankIds, searchKeyword, sort } = searchInput;
    const found = (await listingsOf(context.state)).filter(
      ({ pet }) =>
        (!nftType || isOfType[nftType](pet)) &&
        (!rankIds || rankIds.includes(pet.rank)) &&
        pet.name.toLowerCase().includes((searchKeyword ?? '').toLowerCase()),
    );
    const { items, meta } = paged(found.toSorted(sorting[sort]), paginationInput);
    return { items: items.map(listing => orderOf(context, listing)), meta };
  },
  async marketplaceCountsForRanks(_, { state }) {
    const listings = await listingsOf(state);
    return ranks
      .map(({ slug }) => ({ rank: slug, count: listings.filter(({ pet }) => pet.rank === slug).length }))
      .filter(({ count }) => count);
  },
  marketplaceNftDetails({ petId }: PetId, { state }) {
    const pet = petsOf(state).find(({ id }) => id === petId);
    if (!pet) throw refusal('NOT_FOUND');
    const owner = pet.currentOwnerAddress;
    const listing = openListings(state).find(other => other.pet === pet);
    return {
      pet: summaryOf(pet),
      owner: { profile: profile(state, owner), stats: stats(state, owner) },
      order: listing && { ...listing, buyTransactionValuesStringified: listing.callValuesStringified },
    };
  },
  marketplaceNftTransactionHistory({ petId }: PetId, { state }) {
    const sales = marketOf(state).sales.filter(({ pet }) => pet.id === petId);
    return {
      transactions: sales.map(({ price, buyer, boughtAt }) => ({
        priceZlvAmountWei: String(price),
        soldUsdPrice: dollars(price),
        buyerAddress: buyer,
        buyer: profile(state, buyer),
        boughtAt,
      })),
      totalVolumeZlv: String(volume(sales)),
      totalVolumeUsd: dollars(volume(sales)),
    };
  },
  marketplaceProfile: ({ walletAddress }: { walletAddress: string }, context) => ({
    user: profile(context.state, walletAddress),
    stats: stats(context.state, walletAddress),
    listedOrders: openListings(context.state)
      .filter(({ seller }) => seller === walletAddress)
      .map(listing => orderOf(context, listing)),
  }),

  marketplaceOrderDataToSign({ petId, zlvPriceWei }: PetId & { zlvPriceWei: string }, context) {
    const { chain, config } = context.state;
    const { tokenId } = findOwnPet(context, petId);
    if (!tokenId) throw refusal('PET_WRONG_STATE');
    const days = config.marketplaceTerminationDays ?? 7;
    return prepareSale(chain, walletOf(signedIn(context)), tokenId, zlvPriceWei, days);
  },
  async marketplaceCreateOrder({ petId, signedData }: PetId & { signedData: Api<'SignedDataInput'> }, context) {
    const pet = findOwnPet(context, petId);
    const { pets, marketplace } = context.state.chain.contracts;
    const isApproved = await pets.getFunction('isApprovedForAll')(walletOf(signedIn(context)), marketplace);
    if (!isApproved) throw refusal('BAD_USER_INPUT', { message: "The marketplace mayn't move the pet" });
    if (openListings(context.state).some(listing => listing.pet === pet)) throw refusal('PET_WRONG_STATE');
    return orderOf(context, list(context.state, pet, signedData.valuesStringified, signedData.signature));
  },
} satisfies Resolvers<Context>;

/** Takes an order off the market. */
function close(state: State, hash: string) {
  const { listings } = marketOf(state);
  const index = listings.findIndex(({ id }) => id === hash);
  return index < 0 ? undefined : listings.splice(index, 1)[0];
}

export const marketEvents = (state: State): Listeners => ({
  marketplace: {
    Trade({ signature, seller, buyer, askPrice }) {
      const sold = close(state, signature);
      const sale = { price: askPrice, seller, buyer, boughtAt: timestamp(state) };
      if (!sold) return;
      marketOf(state).sales.unshift({ pet: sold.pet, ...sale });
      sold.pet.cooldownExpiresAt = new Date(now(state) + day).toISOString();
    },
    AskCancel: ({ signature }) => void close(state, signature),
  },
});
