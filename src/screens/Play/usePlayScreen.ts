import { useOnFocus } from '@/hooks/useOnFocus';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { useStakingStartInfo } from './useStakingStartInfo';
import { useYourPetsHungry } from './useYourPetsHungry';

export function usePlayScreen() {
  const { playablePets, petsLoaded, petsLoading, petsFailed, refetchPets, visitPets } = usePlay();
  const { reloadUser } = useUser();
  const { renderStakingModal } = useStakingStartInfo();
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
    renderStakingModal,
  };
}
