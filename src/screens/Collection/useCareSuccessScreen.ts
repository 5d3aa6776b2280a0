import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import type { ScreenProps } from '@/navigation/screenGroup';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { careFlows, careOf, type CareSuccessRoute } from './careFlows';

export function useCareSuccessScreen({ name, params }: ScreenProps<CareSuccessRoute>['route']) {
  const { t } = useTexts();
  const { navigate, pop, navigateToPetDetails } = useNavigation();
  const { petsLoading, refetchPets } = usePlay();

  const operation = careOf(name);
  const { success } = careFlows[operation];
  const { pet, payment, transactionResult, navigateBackOnUpgrade } = params;
  const isUpgrade = operation === 'levelUp' || operation === 'rankUp';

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
      const answer = await refetchPets();
      if (!answer) return;
      const now = answer.pets.find(({ id }) => id === pet.id);
      if (!now && !isUpgrade) return;
      if (!navigateBackOnUpgrade) pop();
      if (now) navigateToPetDetails(now, navigateBackOnUpgrade);
    },
    goBack: navigateBackOnUpgrade && (() => navigate(navigateBackOnUpgrade)),
  };
}
