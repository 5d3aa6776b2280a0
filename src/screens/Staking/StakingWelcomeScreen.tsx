/*
 * Introduces staking and loads the plans before the player moves on. Pressing the button starts a
 * refetch, waits for it within a time limit, and then replaces this screen with the coin options.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { StakingWelcomeInfo } from '@/components/payment/StakingInfo/StakingWelcomeInfo';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useStaking } from '@/providers/StakingProvider/StakingProvider';
import { within } from '@/utils/delays';
import { StakingPage } from './components/StakingPage';
import { useWayBack } from './useWayBack';

/** Longer than that, nobody is held by a silent server. */
const PATIENCE = 3000;

/** Tells newcomers what a stake is good for. */
export function StakingWelcomeScreen({ route }: ScreenProps<typeof ROUTES.STAKING_WELCOME>) {
  const { t } = useTexts();
  const { replace } = useNavigation();
  const { isStakingLoading, refetchStakingPlans } = useStaking();
  const [isWaiting, setIsWaiting] = useState(false);
  const goBack = useWayBack(route.params);
  const begin = async () => {
    setIsWaiting(true);
    // The wait is a head start and not a condition: the result is ignored, and the options screen
    // checks for plans itself and refetches if there are none.
    await within(PATIENCE, refetchStakingPlans());
    replace(ROUTES.STAKING_OPTIONS);
    setIsWaiting(false); // this one stays when another screen has covered it meanwhile
  };
  // `isWaiting` covers the wait begun by a press, while `isStakingLoading` also shows loading that
  // the provider started on its own.
  return (
    <StakingPage
      title={t('staking.welcomeScreen.title')}
      onBack={goBack}
      button={{
        title: t('staking.welcomeScreen.button'),
        loading: isWaiting || isStakingLoading,
        onPress: begin,
      }}
    >
      <ScrollView showsVerticalScrollIndicator={false} bounces={false}>
        <StakingWelcomeInfo />
      </ScrollView>
    </StakingPage>
  );
}
