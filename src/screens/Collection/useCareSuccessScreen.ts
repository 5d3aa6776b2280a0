/*
 * Prepares what the success screen of a single-pet care shows, and where its buttons lead. The
 * care comes from the route's name; the pet and the payment come from the params that the checkout
 * passed on.
 */
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import type { ScreenProps } from '@/navigation/screenGroup';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { careFlows, careOf, type CareSuccessRoute } from './careFlows';

export function useCareSuccessScreen({ name, params }: ScreenProps<CareSuccessRoute>['route']) {
  const { t } = useTexts();
  const { navigate, pop, isFocused, navigateToCollection, navigateToPetDetails } = useNavigation();
  const { petsLoading, refetchPets } = usePlay();

  const operation = careOf(name);
  const { success } = careFlows[operation];
  // The checkout hands on the pet as it was before the payment, so the text adds one to its level:
  // a pet of level 4 is told as level 5.
  const { pet, payment, transactionResult, navigateBackOnUpgrade } = params;

  return {
    operation,
    pet,
    payment,
    transactionResult,
    healthPoints: 'healthPoints' in params ? params.healthPoints : undefined,
    title: t(success.title),
    text: t(success.text, { name: pet.name, level: pet.level + 1 }),
    backToPet: t(success.backToPet),
    petsLoading,
    async viewPet() {
      const now = (await refetchPets())?.pets.find(({ id }) => id === pet.id);
      // The refetch takes a while, and a player who has gone elsewhere meanwhile must not be
      // pulled to the pet.
      if (!isFocused()) return;
      // Without another button, nothing else would lead on.
      if (!now) return navigateBackOnUpgrade ? undefined : navigateToCollection();
      if (!navigateBackOnUpgrade) pop();
      navigateToPetDetails(now, navigateBackOnUpgrade);
    },
    goBack: navigateBackOnUpgrade && (() => navigate(navigateBackOnUpgrade)),
  };
}
