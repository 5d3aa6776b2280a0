/*
 * Lets a player breed two of their own pets into a draft, edit it and mint it as a new pet.
 * Breeding charges the price, draws a rank and four images, and adds the draft to the player's
 * list. The draft needs a name and a chosen image before it can be minted, which locks it and
 * places an order. When that order's callback runs, the pet is added and the draft leaves the
 * list. The controls at the end work on the same state, but breed without charging.
 */
import { randomInt, randomUUID } from 'node:crypto';
import { bnb, signPetPayment } from '../../chain/sign';
import { enterGaming } from '../ledger';
import { placeOrder } from '../orders';
import { summaryOf } from '../others';
import { addPet, findOwnPet, ownPets, Pet } from '../pets';
import { drawPet, findImage } from '../pictures';
import { findRank, ranks } from '../ranks';
import { many, recordsOf, wei } from '../records';
import { refusal } from '../refusal';
import { type Context, type Player, signedIn, type State, walletOf } from '../state';
import type { Api, Resolvers } from '../types';
import { known, type World } from '../world';

type Pair = { pet1Id: string; pet2Id: string };

type Draft = Api<'BreedingPetDraft'> & {
  /** Mints its pet: however often it's prepared, the chain carries it out once. */
  order?: ReturnType<typeof placeOrder>;
};

const draftsOf = recordsOf<Player, Draft[]>(() => []);
const luckOf = recordsOf((_: State): { rank?: string } => ({}));

/**
 * Relies on ranks being listed from lowest to highest, so that the first match is the lower one.
 * Two equal slugs simply give that rank.
 */
const lowerOf = (rank1: string, rank2: string) => ranks.find(({ slug }) => slug === rank1 || slug === rank2)!;

/** Less than the next rank costs; the highest has none. */
const priceOf = (rank1: string, rank2: string) => {
  // The highest rank has no next and falls back to its own slug, so it costs 2.5 times its own
  // dollars.
  const { slug, next = slug } = lowerOf(rank1, rank2);
  return wei(2.5 * findRank(next).dollars);
};

/** A pair gives the lower of its ranks, or with some luck the next one. */
function chancesOf(rank1: string, rank2: string) {
  const { slug, next } = lowerOf(rank1, rank2);
  if (!next) return [{ rankId: slug, winChance: 100 }];
  return [
    { rankId: slug, winChance: 70 },
    { rankId: next, winChance: 30 },
  ];
}

function findDraft(context: Context, petDraftId: string) {
  const draft = draftsOf(signedIn(context)).find(({ id }) => id === petDraftId);
  if (!draft) throw refusal('NOT_FOUND');
  return draft;
}

function breed(context: Context, parent1: Pet, parent2: Pet) {
  const { state } = context;
  const [usual, lucky] = chancesOf(parent1.rank, parent2.rank);
  // randomInt(100) gives 0 to 99, so 0 to 29 is lucky and 30 to 99 usual. At the highest rank
  // there is no lucky entry and nothing is drawn.
  const drawn = lucky && randomInt(100) < lucky.winChance ? lucky : usual!;
  const images = many(4, index => drawPet(state, randomInt(100) + index));
  const draft: Draft = {
    id: randomUUID(),
    rank: luckOf(state).rank ?? drawn.rankId,
    parent1: summaryOf(parent1),
    parent2: summaryOf(parent2),
    selectableImages: images.map(({ id, url }) => ({ id, url: url ?? '' })),
    editable: true,
    mintable: true,
  };
  draftsOf(signedIn(context)).push(draft);
  return draft;
}

export const nftEvolution = {
  breedingRanksStats: () =>
    ranks.flatMap(({ slug, next }) =>
      next
        ? {
            rank1Id: slug,
            rank2Id: slug,
            winRankId: next,
            winChance: 30,
            payment: { token: 'VZLV', amountWei: priceOf(slug, slug) },
          }
        : [],
    ),
  breedingPets: (_, context) => ownPets(context.state, signedIn(context)).map(summaryOf),
  breedingPetsPairStats({ pet1Id, pet2Id }: Pair, context) {
    const [rank1, rank2] = [findOwnPet(context, pet1Id).rank, findOwnPet(context, pet2Id).rank];
    return { vzlvAmountWei: priceOf(rank1, rank2), chances: chancesOf(rank1, rank2) };
  },
  breedingBreedPets({ pet1Id, pet2Id }: Pair, context) {
    const [parent1, parent2] = [findOwnPet(context, pet1Id), findOwnPet(context, pet2Id)];
    // Refused before the ledger entry below, so trying to breed a pet with itself costs nothing.
    if (parent1 === parent2) throw refusal('PET_WRONG_STATE');
    enterGaming(context, 'Breeding', -BigInt(priceOf(parent1.rank, parent2.rank)));
    return breed(context, parent1, parent2);
  },
  breedingPetDrafts: (_, context) => draftsOf(signedIn(context)),
  breedingPetDraftDetails: ({ petDraftId }: { petDraftId: string }, context) => findDraft(context, petDraftId),
  breedingPetDraftUpdate(
    { petDraftId, name, imageId }: { petDraftId: string; name: string; imageId: string },
    context,
  ) {
    const draft = findDraft(context, petDraftId);
    // After the first mint request the order already holds the name, image and rank, so a later
    // edit would no longer reach the pet.
    if (!draft.editable) throw refusal('PET_WRONG_STATE');
    // Only an image drawn for this very draft can be picked.
    const image = draft.selectableImages.find(({ id }) => id === imageId);
    if (!image) throw refusal('NOT_FOUND');
    Object.assign(draft, { name, selectedImageId: imageId, imageUrl: image.url });
    return true;
  },
  /** From now on the draft is as its pet will be. */
  async breedingMintPetDraft({ petDraftId }: { petDraftId: string }, context) {
    const { state } = context;
    const player = signedIn(context);
    const draft = findDraft(context, petDraftId);
    if (!draft.name || !draft.selectedImageId) throw refusal('PET_WRONG_STATE');
    const image = findImage(state, draft.selectedImageId);
    const origin = { name: draft.name, image, rank: draft.rank, creatorAddress: walletOf(player) };
    draft.editable = false;
    // A repeated request reuses the order and only signs it again. The order is stored before the
    // await below, so overlapping requests share it too. The pet takes over the draft's id, which
    // is why petId can be told before the pet is there.
    draft.order ??= placeOrder(context, 'TokensMinted', ({ startTokenId }) => {
      addPet(state, Object.assign(new Pet(state, origin), { id: draft.id, tokenId: String(startTokenId) }));
      draftsOf(player).splice(draftsOf(player).indexOf(draft), 1);
    });
    const price = { tokenAddress: bnb, amountWei: '0' };
    return {
      payment: { token: 'BNB', ...price },
      signedTransaction: await signPetPayment(state.chain, draft.order, price, 1),
      petId: draft.id,
    };
  },
} satisfies Resolvers<Context>;

export const breedingControls = {
  /** Has a player's first two pets bred. */
  breed({ state }: World, { email }: { email: string }) {
    const player = known(state, email);
    // The player must own at least two pets.
    const [pet1, pet2] = ownPets(state, player);
    return breed({ state, player }, pet1!, pet2!);
  },
  /** What is bred from now on gets this rank; without one, chance decides. */
  setBredRank({ state }: World, { rank }: { rank?: string }) {
    luckOf(state).rank = rank;
  },
};
