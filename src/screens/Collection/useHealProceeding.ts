/*
 * Drives the screen that heals several pets in a row. The run starts when the screen opens, and
 * once every transaction is finished the success screen replaces this one and the checkout. Until
 * then, going back passes a guard, whose dialog is steered by `isLeaving`, `stay` and `leave`.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useHandleNavigationBack } from '@/hooks/useHandleNavigationBack';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useOnOpen } from '@/hooks/useOnOpen';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { toastError } from '@/providers/errors/toasts';
import { combineOptions } from './combineOptions';
import { usePetsHeal } from './usePetsHeal';

type Route = ScreenProps<typeof ROUTES.COLLECTION_MULTIPLE_PETS_HEAL_UP_PROCEEDING>['route'];

export function useHealProceeding({ params }: Route) {
  const { replaceBoth, goBack, blockHardwareBack } = useNavigation();
  const { t } = useTexts();
  const isFocused = useIsFocused();
  const leaving = useVisibleHook();
  const { transactions, completed, error, hasRisen, ...run } = usePetsHeal(params.pets, params.prices);
  useHandleNavigationBack({ setModalVisible: leaving.setIsVisible, data: true, autoSkip: completed || hasRisen });

  // After the guard, whose own answer to the hardware button must not be heard.
  useOnFocus(blockHardwareBack);
  useOnOpen(() => void run.healAllPets());

  // Neither what is paid for nor the run that is over is gone back to.
  const finish = useEffectEvent(() => {
    // Each transaction brings a list of one option, so three pets make three such lists, and the
    // first combined option is shown as the payment. If there is none, the screen stays.
    const [payment] = combineOptions(transactions.map(({ paymentOption }) => [paymentOption]));
    if (payment) replaceBoth(ROUTES.COLLECTION_MULTIPLE_PETS_HEAL_UP_SUCCESS, { results: transactions, payment });
  });
  // A run may finish while another screen is on top. `isFocused` is a dependency, so the
  // replacement then waits for the player's return.
  useEffect(() => {
    if (completed && isFocused) finish();
  }, [completed, isFocused]);

  return {
    transactions,
    error,
    retry() {
      // After a price rise the same prices can't be tried again, so the player is sent back
      // instead. By then `hasRisen` has set `autoSkip` for the guard.
      if (!hasRisen) return run.retryFailedTransactions();
      // The checkout has the new prices.
      toastError(t('checkout.errors.priceRisen.title'), t('checkout.errors.priceRisen.text'));
      goBack();
    },
    isLeaving: leaving.isVisible,
    stay: leaving.close,
    leave() {
      leaving.close();
      goBack();
    },
  };
}
