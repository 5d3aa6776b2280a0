import type { ApolloClient, TypedDocumentNode } from '@apollo/client';
import {
  GET_AGE_REVIVE_PAYMENTS,
  GET_HEALUP_PAYMENTS,
  GET_LEVELUP_PAYMENTS,
  GET_RANK_UP_PAYMENTS,
  GET_REVIVE_PAYMENTS,
} from '@/api/documents/care';
import { fetchRecord } from '@/api/requests';
import type { TextKey } from '@/i18n/i18n';
import { ROUTES } from '@/navigation/routes';
import { isPaymentOptionInAppPurchase, type PaymentOption, STORE } from '@/utils/prices';
import type { CareOperation } from './care';

type Variables = { petId: string; healthPoints?: number };

/** Its one field answers the ways to pay. */
type Prices = TypedDocumentNode<Record<string, PaymentOption[]>, Variables>;

const prices: Record<CareOperation, Prices> = {
  ageRevive: GET_AGE_REVIVE_PAYMENTS,
  revive: GET_REVIVE_PAYMENTS,
  healUp: GET_HEALUP_PAYMENTS,
  rankUp: GET_RANK_UP_PAYMENTS,
  levelUp: GET_LEVELUP_PAYMENTS,
};

/** What a care costs at this moment. Care isn't sold in the phone's store. */
export async function fetchCarePayments(client: ApolloClient, operation: CareOperation, variables: Variables) {
  const answer = await fetchRecord(client, prices[operation], variables);
  return Object.values(answer)
    .flat()
    .filter(payment => payment.token !== STORE && !isPaymentOptionInAppPurchase(payment));
}

export const careCheckouts = {
  ageRevive: ROUTES.COLLECTION_PET_AGE_REVIVE_CHECKOUT,
  revive: ROUTES.COLLECTION_PET_REVIVE_CHECKOUT,
  healUp: ROUTES.COLLECTION_PET_HEAL_UP_CHECKOUT,
  rankUp: ROUTES.COLLECTION_PET_RANK_UP_CHECKOUT,
  levelUp: ROUTES.COLLECTION_PET_LEVEL_UP_CHECKOUT,
} as const satisfies Record<CareOperation, string>;

/** What the player reads when the pet no longer needs the care: a title, or a text under the usual one. */
export const careRefusals: Record<CareOperation, { title?: TextKey; text?: TextKey }> = {
  ageRevive: { text: 'petIsDead.errors.PET_WRONG_STATE' },
  revive: { text: 'petIsDead.errors.PET_WRONG_STATE' },
  healUp: { text: 'petIsDead.errors.PET_WRONG_STATE' },
  rankUp: { title: 'petRankUp.errors.PET_WRONG_STATE' },
  levelUp: { title: 'petLevelUp.errors.PET_WRONG_STATE' },
};
