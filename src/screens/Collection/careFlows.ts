import type { TypedDocumentNode } from '@apollo/client';
import {
  CREATE_AGE_REVIVE_PAYMENT,
  CREATE_HEALUP_PAYMENT,
  CREATE_LEVELUP_PAYMENT,
  CREATE_RANK_UP_PAYMENT,
  CREATE_REVIVE_PAYMENT,
} from '@/api/documents/care';
import type { Pet, SignedPayment } from '@/api/types';
import { CARE_OPERATIONS, type CareOperation } from '@/components/pets/PetCare/care';
import { careCheckouts, careRefusals } from '@/components/pets/PetCare/careCheckouts';
import type { TextKey } from '@/i18n/i18n';
import { ROUTES } from '@/navigation/routes';

type Condition = Pick<Pet, 'rank' | 'level' | 'health' | 'dead' | 'ageDead'>;

type Flow = {
  createPayment: TypedDocumentNode<
    Record<string, SignedPayment>,
    { petId: string; token: string; healthPoints?: number }
  >;
  /** Whether a pet shows the care that it needed before. */
  isDone: (before: Condition, now: Condition) => boolean;
  /** Without a title and a text the checkout has its usual ones. */
  checkout: { title?: TextKey; text?: TextKey; transaction: TextKey };
  /** The pet no longer needs the care: a title, or a text under the usual one. */
  wrongState: { title?: TextKey; text?: TextKey };
  success: { title: TextKey; text: TextKey; backToPet: TextKey };
};

/** How the five kinds of care differ once they are priced. */
export const careFlows: Record<CareOperation, Flow> = {
  healUp: {
    createPayment: CREATE_HEALUP_PAYMENT,
    isDone: (before, now) => now.health > before.health,
    checkout: {
      title: 'detailedPet.health.checkoutHealUp.title',
      text: 'detailedPet.health.checkoutHealUp.text',
      transaction: 'detailedPet.health.checkoutHealUp.transaction',
    },
    wrongState: { text: 'detailedPet.health.checkoutHealUp.errors.wrongState' },
    success: {
      title: 'detailedPet.health.successHealUp.title',
      text: 'detailedPet.health.successHealUp.text',
      backToPet: 'detailedPet.health.successHealUp.backToPet',
    },
  },
  levelUp: {
    createPayment: CREATE_LEVELUP_PAYMENT,
    isDone: (before, now) => now.level !== before.level,
    checkout: { transaction: 'petLevelUp.checkout.transaction' },
    wrongState: careRefusals.levelUp,
    success: {
      title: 'petLevelUp.petLevelUpSuccess.title',
      text: 'petLevelUp.petLevelUpSuccess.text',
      backToPet: 'petLevelUp.petLevelUpSuccess.backToPet',
    },
  },
  rankUp: {
    createPayment: CREATE_RANK_UP_PAYMENT,
    isDone: (before, now) => now.rank !== before.rank,
    checkout: {
      title: 'ranks.checkoutUpgradeRank.title',
      text: 'ranks.checkoutUpgradeRank.text',
      transaction: 'ranks.checkoutUpgradeRank.transaction',
    },
    wrongState: careRefusals.rankUp,
    success: {
      title: 'ranks.successUpgradeRank.title',
      text: 'ranks.successUpgradeRank.text',
      backToPet: 'ranks.successUpgradeRank.backToPet',
    },
  },
  revive: {
    createPayment: CREATE_REVIVE_PAYMENT,
    isDone: (_, now) => !now.dead,
    checkout: {
      title: 'detailedPet.health.checkoutRevive.title',
      text: 'detailedPet.health.checkoutRevive.text',
      transaction: 'detailedPet.health.checkoutRevive.transaction',
    },
    wrongState: { text: 'detailedPet.health.checkoutRevive.errors.wrongState' },
    success: {
      title: 'detailedPet.health.successRevive.title',
      text: 'detailedPet.health.successRevive.text',
      backToPet: 'detailedPet.health.successRevive.backToPet',
    },
  },
  ageRevive: {
    createPayment: CREATE_AGE_REVIVE_PAYMENT,
    isDone: (_, now) => !now.ageDead,
    checkout: {
      title: 'detailedPet.age.checkoutAgeRevive.title',
      text: 'detailedPet.age.checkoutAgeRevive.text',
      transaction: 'detailedPet.age.checkoutAgeRevive.transaction',
    },
    wrongState: { text: 'detailedPet.age.checkoutAgeRevive.errors.wrongState' },
    success: {
      title: 'detailedPet.age.successAgeRevive.title',
      text: 'detailedPet.age.successAgeRevive.text',
      backToPet: 'detailedPet.age.successAgeRevive.backToPet',
    },
  },
};

export const careSuccesses = {
  ageRevive: ROUTES.COLLECTION_PET_AGE_REVIVE_SUCCESS,
  revive: ROUTES.COLLECTION_PET_REVIVE_SUCCESS,
  healUp: ROUTES.COLLECTION_PET_HEAL_UP_SUCCESS,
  rankUp: ROUTES.COLLECTION_PET_RANK_UP_SUCCESS,
  levelUp: ROUTES.COLLECTION_PET_LEVEL_UP_SUCCESS,
} as const satisfies Record<CareOperation, string>;

export type CareCheckoutRoute = (typeof careCheckouts)[CareOperation];
export type CareSuccessRoute = (typeof careSuccesses)[CareOperation];

/** The care that a checkout or success screen is about. */
export const careOf = (route: CareCheckoutRoute | CareSuccessRoute): CareOperation =>
  CARE_OPERATIONS.find(operation => route === careCheckouts[operation] || route === careSuccesses[operation])!;
