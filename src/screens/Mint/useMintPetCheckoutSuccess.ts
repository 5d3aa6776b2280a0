import { useEffect, useEffectEvent } from 'react';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useOnOpen } from '@/hooks/useOnOpen';
import { ROUTES } from '@/navigation/routes';
import { useAppState } from '@/providers/AppStateProvider/AppStateProvider';
import { useMint } from '@/providers/MintProvider/MintProvider';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { now } from '@/utils/clock';
import { askForReview } from './askForReview';

const HOUR = 3_600_000;

export function useMintPetCheckoutSuccess() {
  const { blockHardwareBack, reset: resetNavigation, navigateToTasks, navigateToCollection } = useNavigation();
  const { setIsMintForceSuccessScreen } = useAppState();
  const { user, petsCount } = useUser();
  const { pets, refetchPets } = usePlay();
  const { rank, AIImage, savedPhoto, name, reset } = useMint();
  const image = AIImage ?? savedPhoto;
  // The server may count the new one later.
  const isFirstPet = pets ? pets.every(pet => pet.image.id === image?.id) : petsCount <= 1;

  const leave = useEffectEvent(() => {
    setIsMintForceSuccessScreen(false);
    reset();
  });
  useEffect(() => () => leave(), []);
  useOnOpen(() => void refetchPets(true));
  useOnFocus(blockHardwareBack);

  return {
    rank,
    picture: image?.url,
    name: name ?? '',
    startPlaying() {
      if (!isFirstPet) return navigateToTasks(true);
      if (user && now() - Date.parse(user.createdAt) <= HOUR) void askForReview(user.id);
      resetNavigation(ROUTES.MAIN);
    },
    viewCollection: isFirstPet ? undefined : navigateToCollection,
  };
}
