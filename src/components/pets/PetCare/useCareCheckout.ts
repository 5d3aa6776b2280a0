/*
 * Supplies the steps that useCareOrder puts in sequence: fetching the ways to pay, opening the
 * checkout with them, or explaining why there are none. They are bound to one operation and one
 * pet, and nothing runs until the caller asks.
 */
import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastError } from '@/providers/errors/toasts';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { isGraphqlError } from '@/utils/graphqlErrors';
import type { PaymentOption } from '@/utils/prices';
import type { CareOperation, CareSheetProps } from './care';
import { careCheckouts, careRefusals, fetchCarePayments } from './careCheckouts';

/** The way from a sheet to the checkout of its care. */
export function useCareCheckout(
  operation: CareOperation,
  { pet, navigateBackOnUpgrade, navigateBackFromCheckout }: CareSheetProps,
) {
  const { t } = useTexts();
  const client = useApolloClient();
  const { navigate } = useNavigation();
  const { refetchPets } = usePlay();

  // `healthPoints` is given for feeding only and stays undefined for the other kinds of care. A
  // failure isn't caught here: the caller decides whether it is still worth explaining.
  const fetchPayments = (healthPoints?: number) =>
    fetchCarePayments(client, operation, { petId: pet.id, healthPoints });

  // `healthPoints` must be the number that the payments were fetched for, or the checkout would
  // show the price of another amount.
  const openCheckout = (payments: PaymentOption[], healthPoints?: number) =>
    navigate(careCheckouts[operation], {
      pet,
      payments,
      healthPoints,
      navigateBackOnUpgrade,
      navigateBackFromCheckout,
    });

  const explain = (failure: unknown) => {
    // Other failures go to the general handler and end here; only this code has texts of its own
    // for each operation.
    if (!isGraphqlError(failure, 'PET_WRONG_STATE')) return errorsHandler(failure, true);
    const { title, text } = careRefusals[operation];
    // An entry has either a title or a text, and the missing one is passed on as undefined: for
    // `levelUp` that is the text.
    toastError(title && t(title), text && t(text));
    // The refusal shows that the pet held here is out of date, so the pets are loaded anew,
    // without waiting for the result.
    void refetchPets(true);
  };

  return { fetchPayments, openCheckout, explain };
}
