import { randomInt, randomUUID } from 'node:crypto';
import { enterGaming } from '../ledger';
import { summaryOf } from '../others';
import { coinOptions, sell } from '../payments';
import { addPet, findOwnPet, ownPets, Pet } from '../pets';
import { drawPet, findImage } from '../pictures';
import { findRank, ranks } from '../ranks';
import { many, recordsOf, wei } from '../records';
import { refusal } from '../refusal';
import { type Context, type Player, signedIn, walletOf } from '../state';
import type { Api, Resolvers } from '../types';

type Pair = { pet1Id: string; pet2Id: string };

const draftsOf = recordsOf<Player, Api<'BreedingPetDraft'>[]>(() => []);
const breedingPrice = wei(50);

/** A pair gives the lower of its ranks, or with some luck the next one. */
function chancesOf(rank1: string, rank2: string) {
  const [lower] = ranks.filter(({ slug }) => slug === rank1 || slug === rank2);
  const { slug, next } = lower!;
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

export const nftEvolution = {
  breedingRanksStats: () =>
    ranks.flatMap(({ slug, next }) =>
      next
        ? {
            rank1Id: slug,
            rank2Id: slug,
            winRankId: next,
            winChance: 30,
            payment: { token: 'VZLV', amountWei: breedingPrice },
          }
        : [],
    ),
  breedingPets: (_, context) =>
    ownPets(context.state, signedIn(context))
      .filter(pet => !pet.dead && !pet.ageDead)
      .map(summaryOf),
  breedingPetsPairStats({ pet1Id, pet2Id }: Pair, context) {
    const [rank1, rank2] = [findOwnPet(context, pet1Id).rank, findOwnPet(context, pet2Id).rank];
    return { vzlvAmountWei: breedingPrice, chances: chancesOf(rank1, rank2) };
  },
  breedingBreedPets({ pet1Id, pet2Id }: Pair, context) {
    const [parent1, parent2] = [findOwnPet(context, pet1Id), findOwnPet(context, pet2Id)];
    if (parent1 === parent2) throw refusal('PET_WRONG_STATE');
    enterGaming(context, 'Breeding', -BigInt(breedingPrice));
    const [usual, lucky] = chancesOf(parent1.rank, parent2.rank);
    const images = many(4, index => drawPet(context.state, randomInt(100) + index));
    const draft: Api<'BreedingPetDraft'> = {
      id: randomUUID(),
      rank: (lucky && randomInt(100) < lucky.winChance ? lucky : usual!).rankId,
      parent1: summaryOf(parent1),
      parent2: summaryOf(parent2),
      selectableImages: images.map(({ id, url }) => ({ id, url: url ?? '' })),
      editable: true,
      mintable: true,
    };
    draftsOf(signedIn(context)).push(draft);
    return draft;
  },
  breedingPetDrafts: (_, context) => draftsOf(signedIn(context)),
  breedingPetDraftDetails: ({ petDraftId }: { petDraftId: string }, context) => findDraft(context, petDraftId),
  breedingPetDraftUpdate(
    { petDraftId, name, imageId }: { petDraftId: string; name: string; imageId: string },
    context,
  ) {
    const draft = findDraft(context, petDraftId);
    const image = draft.selectableImages.find(({ id }) => id === imageId);
    if (!image) throw refusal('NOT_FOUND');
    Object.assign(draft, { name, selectedImageId: imageId, imageUrl: image.url });
    return true;
  },
  async breedingMintPetDraft({ petDraftId }: { petDraftId: string }, context) {
    const { state } = context;
    const player = signedIn(context);
    const draft = findDraft(context, petDraftId);
    if (!draft.name || !draft.selectedImageId) throw refusal('PET_WRONG_STATE');
    const image = findImage(state, draft.selectedImageId);
    const pet = new Pet(state, { name: draft.name, image, rank: draft.rank, creatorAddress: walletOf(player) });
    const [payment] = coinOptions(state, findRank(draft.rank).dollars / 10 + 1);
    const give = (tokenId?: string) => {
      pet.tokenId = tokenId;
      addPet(state, pet);
      draftsOf(player).splice(draftsOf(player).indexOf(draft), 1);
    };
    return { ...(await sell(context, payment!, { type: 'PetMintPayment', petsToMint: 1, give })), petId: pet.id };
  },
} satisfies Resolvers<Context>;
