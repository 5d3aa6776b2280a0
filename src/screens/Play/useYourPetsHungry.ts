import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useHasPassed } from '@/hooks/useCountdown';
import { useNavigation } from '@/hooks/useNavigation';
import { useShowOnce } from '@/hooks/useShowOnce';
import { ROUTES } from '@/navigation/routes';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useModal } from '@/providers/ModalProvider/ModalProvider';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';

const HALF_DAY = 43_200_000;

/** Reminds the player once, in the last hours of a round, of pets that play and have lost health. */
export function useYourPetsHungry() {
  const { navigate } = useNavigation();
  const { setModalOpened } = useModal();
  const { user } = useUser();
  const { config } = useConfig();
  const { playablePets } = usePlay();
  const isFocused = useIsFocused();

  const end = Date.parse(config?.nextGameIterationDate ?? '');
  const isLate = useHasPassed(end ? new Date(end - HALF_DAY).toISOString() : undefined);
  const isAnyHungry = playablePets?.some(({ health }) => health < 100) ?? false;
  const { isDue, markAsShown } = useShowOnce(
    user && config && `useYourPetsHungry-${user.id}-${config.gameIterationUTCHour}`,
    { when: isFocused && isAnyHungry && Boolean(end) && isLate },
  );

  const remind = useEffectEvent(() => {
    setModalOpened(); // until the reminder closes
    navigate(ROUTES.YOUR_PETS_ARE_HUNGRY);
    markAsShown();
  });
  useEffect(() => {
    if (isDue) remind();
  }, [isDue]);
}
