import { useEffect, useEffectEvent } from 'react';
import { useNavigation } from '@/hooks/useNavigation';
import { ROUTES } from '@/navigation/routes';
import { useAppState } from '@/providers/AppStateProvider/AppStateProvider';
import { useMint } from '@/providers/MintProvider/MintProvider';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { dateDiffInSeconds } from '@/utils/dates';
import { askForReview } from './askForReview';

const HOUR = 3_600_000;

export function useMintPetCheckoutSuccess() {
  const { blockHardwareBack, isFocused, reset, navigateToTasks, navigateToCollection } = useNavigation();
  const { setIsMintForceSuccessScreen } = useAppState();
  const { user, petsCount } = useUser();
  const { refetchPets } = usePlay();
  const mint = useMint();
  const isFirstPet = petsCount <= 1;

  const open = useEffectEvent(() => {
    void refetchPets(true);
    return blockHardwareBack();
  });
  useEffect(() => open(), []);

  const leave = (go: () => void) => {
    go();
    if (isFocused()) return; // during maintenance there is no way to the tasks
    setIsMintForceSuccessScreen(false);
    mint.reset();
  };

  return {
    rank: mint.rank,
    startPlaying() {
      const isNew = user && dateDiffInSeconds(new Date(), user.createdAt) <= HOUR;
      if (isFirstPet && isNew) void askForReview(user.id);
      leave(() => (isFirstPet ? reset(ROUTES.MAIN) : navigateToTasks(true)));
    },
    viewCollection: isFirstPet ? undefined : () => leave(navigateToCollection),
  };
}
