import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ModalStakingInfo } from '@/components/payment/StakingInfo/ModalStakingInfo';
import { useNavigation } from '@/hooks/useNavigation';
import { useShowOnce } from '@/hooks/useShowOnce';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useStaking } from '@/providers/StakingProvider/StakingProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { waitForModal } from '@/utils/delays';

/** Tells each player once of the boost that locked coins bring. */
export function useStakingStartInfo() {
  const { t } = useTexts();
  const { navigateToStaking } = useNavigation();
  const { user } = useUser();
  const { config } = useConfig();
  const { stakingPlans, currentStakingPlan, isStakingLoading } = useStaking();
  const isFocused = useIsFocused();
  const sheet = useVisibleHook();
  const { isDue, markAsShown } = useShowOnce(user && `useStakingStartInfo.showModal-${user.id}`, {
    when: isFocused && !!config && !config.listing && !!stakingPlans?.length,
  });

  const introduce = useEffectEvent(() => {
    markAsShown();
    sheet.open();
  });
  useEffect(() => {
    if (isDue) introduce();
  }, [isDue]);

  const begin = async () => {
    sheet.close();
    await waitForModal();
    navigateToStaking(currentStakingPlan ? ROUTES.STAKING_ALREADY : ROUTES.STAKING_OPTIONS);
  };
  return {
    renderStakingModal: () => (
      <ModalStakingInfo
        isVisible={sheet.isVisible}
        closeAction={sheet.close}
        button={
          <ButtonsBottom safe title={t('staking.welcomeScreen.button')} loading={isStakingLoading} onPress={begin} />
        }
      />
    ),
  };
}
