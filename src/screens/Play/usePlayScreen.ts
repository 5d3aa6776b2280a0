import { useOnFocus } from '@/hooks/useOnFocus';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { useYourPetsHungry } from './useYourPetsHungry';

export function usePlayScreen() {
  const { playablePets, petsLoaded, petsLoading, petsFailed, refetchPets, visitPets } = usePlay();
  const { reloadUser } = useUser();
  useYourPetsHungry();
  useOnFocus(() => void visitPets());

  return {
    petsLoaded,
    list: {
      items: playablePets ?? undefined,
      isFailed: petsFailed,
      isRefreshing: petsLoading,
      reload: () => refetchPets(true),
      refresh: refetchPets,
    },
    onRefresh: reloadUser,
  };
}
