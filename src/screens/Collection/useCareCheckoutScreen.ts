/*
 * Holds the logic of the checkout that the single-pet cares share. The route's name decides the
 * operation, and its params bring the pet and the prices. A purchase runs in a fixed order: pay,
 * reload the pets, drop the checkout, then open the success screen. If paying or reloading fails,
 * the promise rejects before any navigation, and the checkout stays open.
 */
import { useApolloClient } from '@apollo/client/react';
import { fetchCarePayments } from '@/components/pets/PetCare/careCheckouts';
import { useNavigation } from '@/hooks/useNavigation';
import { usePayment } from '@/hooks/usePayment';
import { useRankTitle } from '@/hooks/useRankTitle';
import { useTexts } from '@/i18n/useTexts';
import type { ScreenProps } from '@/navigation/screenGroup';
import { toastError, toastErrorUnknown } from '@/providers/errors/toasts';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { reloadPets } from '@/providers/PlayProvider/reloadPets';
import { useRanks } from '@/providers/RankProvider/RankProvider';
import { isGraphqlError } from '@/utils/graphqlErrors';
import type { PaymentOption } from '@/utils/prices';
import { type CareCheckoutRoute, careFlows, careOf, careSuccesses } from './careFlows';
import { payForCare } from './payForCare';

export function useCareCheckoutScreen({ name, params }: ScreenProps<CareCheckoutRoute>['route']) {
  const { t } = useTexts();
  const client = useApolloClient();
  const rankTitle = useRankTitle();
  const { nextRankBySlug } = useRanks();
  const { navigate, pop, setParams } = useNavigation();
  const { refetchPets } = usePlay();
  const pay = usePayment();

  const operation = careOf(name);
  const { checkout, wrongState } = careFlows[operation];
  const { pet, payments, navigateBackOnUpgrade, navigateBackFromCheckout } = params;
  // Only some of the care routes have this param, so `in` narrows the union; for the others it
  // stays undefined.
  const healthPoints = 'healthPoints' in params ? params.healthPoints : undefined;
  const transaction = t(checkout.transaction, {
    name: pet.name,
    rank: rankTitle(nextRankBySlug(pet.rank)?.slug),
  });

  return {
    operation,
    pet,
    payments,
    healthPoints,
    title: checkout.title && t(checkout.title),
    text: checkout.text && t(checkout.text),
    transaction,
    // The new prices go into the route's params, from which `payments` is read on the next render.
    // They are also returned, for a caller that can't wait for that render.
    async refetchPayments() {
      const latest = await fetchCarePayments(client, operation, { petId: pet.id, healthPoints });
      setParams({ payments: latest });
      return latest;
    },
    async purchase(option: PaymentOption) {
      const care = { operation, pet, option, healthPoints, title: transaction };
      const paid = await payForCare(care, { pay, client });
      await reloadPets({ refetchPets });
      pop(); // what is paid for isn't offered again
      navigate(careSuccesses[operation], { pet, ...paid, healthPoints, navigateBackOnUpgrade });
    },
    // Only a pet in the wrong state gets the flow's own words, and then the pets are fetched
    // again, since those on the device are out of date.
    explain(failure: unknown) {
      if (!isGraphqlError(failure, 'PET_WRONG_STATE')) return toastErrorUnknown();
      toastError(wrongState.title && t(wrongState.title), wrongState.text && t(wrongState.text));
      void refetchPets(true);
    },
    goBack:
      navigateBackFromCheckout &&
      (() => {
        // The checkout goes first, or it would stay in the stack beneath the place that is opened.
        pop();
        navigate(navigateBackFromCheckout);
      }),
  };
}
