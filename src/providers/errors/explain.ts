import type { TextKey } from '@/i18n/i18n';
import { WalletError, type WalletErrorCode } from '@/providers/WalletProvider/WalletError';
import { isGraphqlError } from '@/utils/graphqlErrors';

/** What the player can understand or mend, with a title and a message each. */
const explanations: Record<Exclude<WalletErrorCode, 'CHARGE_TOLD'>, [title: TextKey, message: TextKey]> = {
  INSUFFICIENT_FUNDS: ['general.errors.INSUFFICIENT_FUNDS.title', 'general.errors.INSUFFICIENT_FUNDS.message'],
  UNPREDICTABLE_GAS_LIMIT: [
    'general.errors.UNPREDICTABLE_GAS_LIMIT.title',
    'general.errors.UNPREDICTABLE_GAS_LIMIT.message',
  ],
  PRICE_RISEN: ['checkout.errors.priceRisen.title', 'checkout.errors.priceRisen.text'],
  PAYMENT_PENDING: ['checkout.errors.anotherPayment.title', 'checkout.errors.anotherPayment.text'],
  CHARGE_PENDING: ['checkout.errors.chargePending.title', 'checkout.errors.chargePending.text'],
  NOT_CHARGED: ['trade.errors.transaction', 'checkout.errors.balanceNotCharged'],
  NO_ANSWER: ['general.errors.networkRequestFailed.title', 'checkout.errors.noAnswer'],
  TRANSACTION_FAILED: ['trade.errors.transaction', 'wallet.transactions.coin.FAILED.text'],
  UNSAFE_REQUEST: ['checkout.errors.unsafeRequest.title', 'checkout.errors.unsafeRequest.text'],
};

/** Why nothing was paid; undefined for a failure that isn't the wallet's. */
export const explain = (failure: unknown) => {
  const { code } = (failure ?? {}) as { code?: unknown };
  return typeof code === 'string' && Object.hasOwn(explanations, code)
    ? explanations[code as keyof typeof explanations]
    : undefined;
};

const refusals: Record<string, [title: TextKey, message: TextKey]> = {
  VIRTUAL_WALLET_INSUFFICIENT_FUNDS: ['general.errors.error.title', 'checkout.errors.insufficientVirtualBalance'],
  OBSCENE_PET_NAME: ['mintNamePhoto.errors.mint.title', 'mintNamePhoto.errors.mint.obscenePetName'],
};

/** The same for what the server refuses to everybody. */
export const explainRefusal = (failure: unknown) =>
  Object.entries(refusals).find(([code]) => isGraphqlError(failure, code))?.[1];

/** Another dialog tells of it already. */
export const isTold = (failure: unknown) => failure instanceof WalletError && failure.code === 'CHARGE_TOLD';
