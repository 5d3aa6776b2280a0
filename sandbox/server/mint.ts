import { administrator, whitelistOf } from './admin';
import { ownPrizes } from './boxes';
import { enter } from './ledger';
import { chooseOption, paymentOptions, sell } from './payments';
import { addPet, Pet, petsOf } from './pets';
import { findImage } from './pictures';
import { ranks } from './ranks';
import { wei } from './records';
import { refusal } from './refusal';
import { type Context, now, signedIn, timestamp, walletOf } from './state';
import type { Api, Resolvers } from './types';

const day = 86_400_000;
/** Days until a rank's bonus ends. */
const bonuses: Record<string, number> = { legendary: 9, diamond: 20, rare: -2 };
const obscene = /damn|shit/i;

const freePrizes = (context: Context, slug: string) =>
  ownPrizes(context).filter(({ rankId, consumedAt }) => rankId === slug && !consumedAt);

/** The ranks as one player may mint them, in no order. */
function ranksFor(context: Context): Api<'Rank'>[] {
  const { state } = context;
  const player = signedIn(context);
  const hasFreePet = petsOf(state).some(pet => pet.rank === 'free' && pet.creatorAddress === player.walletAddress);
  return ranks
    .map(({ slug, dollars, ...figures }) => {
      const lootboxFreeMintsCount = freePrizes(context, slug).length;
      const endsIn = bonuses[slug];
      return {
        ...figures,
        id: `rank-${slug}`,
        slug,
        available: slug !== 'free' || !hasFreePet,
        mintPriceUsd: String(dollars),
        payments: [
          ...(lootboxFreeMintsCount ? [{ token: 'LOOTBOX', amountWei: '0' }] : []),
          ...paymentOptions(state, dollars),
        ],
        whitelistFreeMintsCount: whitelistOf(player)[slug] ?? 0,
        lootboxFreeMintsCount,
        mintBonus:
          endsIn === undefined
            ? undefined
            : {
                endsAt: new Date(now(state) + endsIn * day).toISOString(),
                zlvpAmountWei: wei(2500),
                lockedPeriodDays: 30,
              },
      };
    })
    .toSorted((a, b) => a.slug.localeCompare(b.slug));
}

export const mint = {
  ranks: (_, context) => ranksFor(context),
  whitelistRanks(_, context) {
    administrator(context);
    return ranksFor(context);
  },
  async createPet({ createPetInput }: { createPetInput: Api<'CreatePetInput'> }, context) {
    const { state } = context;
    const player = signedIn(context);
    const { token, fileId, name, rank: rankId } = createPetInput;
    const rank = ranksFor(context).find(({ id }) => id === rankId);
    if (obscene.test(name)) throw refusal('OBSCENE_PET_NAME');
    if (!rank) throw refusal('BAD_USER_INPUT');
    const { slug, whitelistFreeMintsCount, available, payments, mintBonus } = rank;
    const prize = token === 'LOOTBOX' ? freePrizes(context, slug)[0] : undefined;
    const isFree = whitelistFreeMintsCount > 0 || prize !== undefined || slug === 'free';
    if (!available && !whitelistFreeMintsCount && !prize) throw refusal('PET_WRONG_STATE');

    const origin = { name, image: findImage(state, fileId), rank: slug, creatorAddress: walletOf(player) };
    const pet = Object.assign(new Pet(state, origin), { health: 80 }); // so that it can be fed at once
    const payment = isFree ? { token, amountWei: '0' } : chooseOption(payments, token);
    const give = (tokenId?: string) => {
      if (whitelistFreeMintsCount) whitelistOf(player)[slug] = whitelistFreeMintsCount - 1;
      else if (prize) prize.consumedAt = timestamp(state);
      pet.tokenId = tokenId;
      addPet(state, pet);
      if (!mintBonus || bonuses[slug]! < 0) return;
      const amount = BigInt(mintBonus.zlvpAmountWei);
      enter(state, player, 'rewards', 'MintBonus', amount, true);
    };
    return { ...(await sell(context, payment, { type: 'PetMintPayment', petsToMint: 1, give })), petId: pet.id };
  },
} satisfies Resolvers<Context>;
