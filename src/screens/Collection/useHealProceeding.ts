import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useHandleNavigationBack } from '@/hooks/useHandleNavigationBack';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useOnOpen } from '@/hooks/useOnOpen';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { usePetsHeal } from './usePetsHeal';

type Route = ScreenProps<typeof ROUTES.COLLECTION_MULTIPLE_PETS_HEAL_UP_PROCEEDING>['route'];

export function useHealProceeding({ params }: Route) {
  const { replaceBoth, goBack, blockHardwareBack } = useNavigation();
  const isFocused = useIsFocused();
  const leaving = useVisibleHook();
  const { transactions, payment, completed, error, healAllPets, retryFailedTransactions } = usePetsHeal(
    params.pets,
    params.paymentOption,
  );
  useHandleNavigationBack({ setModalVisible: leaving.setIsVisible, data: true, autoSkip: completed });

  // After the guard, whose own answer to the hardware button must not be heard.
  useOnFocus(blockHardwareBack);
  useOnOpen(() => void healAllPets());

  // Neither what is paid for nor the run that is over is gone back to.
  const finish = useEffectEvent(() =>
    replaceBoth(ROUTES.COLLECTION_MULTIPLE_PETS_HEAL_UP_SUCCESS, { results: transactions, payment }),
  );
  useEffect(() => {
    if (completed && isFocused) finish();
  }, [completed, isFocused]);

  return {
    transactions,
    error,
    retryFailedTransactions,
    isLeaving: leaving.isVisible,
    stay: leaving.close,
    leave() {
      leaving.close();
      goBack();
    },
  };
}
