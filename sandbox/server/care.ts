/*
 * Prices and sells care for a pet: a level, a rank, health and two ways of reviving. A `Care` says
 * when it can be had, what it costs and what it changes; `optionsFor` and `buy` turn it into a
 * resolver that lists the ways to pay and one that takes the payment. Both go through `prepare`,
 * so they share its price and refusals. The pet changes in the `give` callback that `sell`
 * receives.
 */
import { chooseOption, paymentOptions, sell } from './payments';
import { findOwnPet, type Pet } from './pets';
import { findRank } from './ranks';
import { refusal } from './refusal';
import type { Context } from './state';
import type { Resolvers } from './types';

type Care = {
  /**
   * The type under which the sale is made; both revivals use the same one.
   */
  payment: string;
  isAvailable: (pet: Pet) => boolean;
  /** In dollars. */
  price: (pet: Pet, healthPoints: number) => number;
  apply: (pet: Pet, healthPoints: number) => void;
};

const rankOf = (pet: Pet) => findRank(pet.rank);

const levelUp: Care = {
  payment: 'PetLevelUpPayment',
  isAvailable: pet => pet.levelUpAvailable,
  price: pet => pet.level,
  apply(pet) {
    pet.level++;
    pet.experience = 0;
  },
};
const rankUp: Care = {
  payment: 'PetRankUpPayment',
  isAvailable: pet => pet.rankUpAvailable,
  // `prepare` checks availability before it asks the price, so the `!` holds as long as
  // `rankUpAvailable` is false for the last rank.
  price: pet => findRank(rankOf(pet).next!).dollars,
  apply(pet) {
    pet.rank = rankOf(pet).next!;
    pet.level = 1;
    pet.experience = 0;
  },
};
const healUp: Care = {
  payment: 'PetHealUpPayment',
  isAvailable: pet => pet.healUpAvailable,
  // A hundred points cost a dollar, 40 points 0.4.
  price: (_, healthPoints) => healthPoints / 100,
  apply(pet, healthPoints) {
    // Health stops at 100, but experience counts the points paid for: 50 points at a health of 80
    // give 100 and 250 experience.
    pet.health = Math.min(100, pet.health + healthPoints);
    pet.experience += 5 * healthPoints; // a newcomer's first meal leads to the next level
  },
};
const revive: Care = {
  payment: 'PetRevivePayment',
  isAvailable: pet => pet.reviveAvailable,
  price: pet => 2 + rankOf(pet).dollars / 10,
  apply(pet) {
    pet.health = 100;
  },
};
const ageRevive: Care = {
  payment: 'PetRevivePayment',
  isAvailable: pet => pet.reviveAgeAvailable,
  // For a rank of 20 dollars this is 12, where `revive` asks 4.
  price: pet => 2 + rankOf(pet).dollars / 2,
  apply(pet) {
    pet.ageDays = 0;
    pet.health = 100;
  },
};

type Request = {
  petId: string;
  healthPoints?: number;
};

function prepare(care: Care, { petId, healthPoints }: Request, context: Context) {
  const pet = findOwnPet(context, petId);
  if (!care.isAvailable(pet)) throw refusal('PET_WRONG_STATE');
  // Without a number, whatever is missing: a health of 30 makes 70 points. An explicit 0 stays 0.
  const points = healthPoints ?? 100 - pet.health;
  return { pet, points, options: paymentOptions(context.state, care.price(pet, points)) };
}

const optionsFor = (care: Care) => (request: Request, context: Context) => prepare(care, request, context).options;

const buy = (care: Care) => (request: Request & { token: string }, context: Context) => {
  // Priced afresh on purchase, from the pet as it is now, not as it was when the options were
  // listed.
  const { pet, points, options } = prepare(care, request, context);
  return sell(context, chooseOption(options, request.token), {
    type: care.payment,
    give() {
      if (care.isAvailable(pet)) care.apply(pet, points); // else somebody has paid for it twice
    },
  });
};

export const care = {
  levelupPayments: optionsFor(levelUp),
  rankupPayments: optionsFor(rankUp),
  healupPayments: optionsFor(healUp),
  revivePayments: optionsFor(revive),
  ageRevivePayments: optionsFor(ageRevive),
  createLevelUpPayment: buy(levelUp),
  createRankUpPayment: buy(rankUp),
  createHealUpPayment: buy(healUp),
  createRevivePayment: buy(revive),
  createAgeRevivePayment: buy(ageRevive),
  petNextLevelInfo: ({ petId }: Request, context) => {
    const pet = findOwnPet(context, petId);
    return { levelupRewardBoostPercentage: pet.level * rankOf(pet).levelRewardModifier };
  },
  rankupInfo: ({ petId }: Request, context) => {
    const { next } = rankOf(findOwnPet(context, petId));
    if (!next) throw refusal('PET_WRONG_STATE');
    return findRank(next);
  },
} satisfies Resolvers<Context>;
