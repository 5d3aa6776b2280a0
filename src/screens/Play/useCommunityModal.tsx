import AsyncStorage from '@react-native-async-storage/async-storage';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { ROUTES } from '@/navigation/routes';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { waitForModal } from '@/utils/delays';
import { ModalCommunity } from './components/ModalCommunity';

const log = (failure: unknown) => Console.error('[useCommunityModal]', failure);

/** Invites new players to the game's community on their way to the tasks, until they want it no more. */
export function useCommunityModal() {
  const { navigate, navigateToTasks } = useNavigation();
  const { user, isNewUser } = useUser();
  const { isVisible, open, close } = useVisibleHook();
  const key = `useCommunityModal-${user?.id}}`; // the last brace is part of every mark on players' devices

  const closeAnd = async (next: () => void) => {
    close();
    await waitForModal();
    next();
  };
  return {
    canOpenCommunityModal: async () => isNewUser && !(await AsyncStorage.getItem(key).catch(log)),
    open,
    renderCommunityModal: () => (
      <ModalCommunity
        isVisible={isVisible}
        onPress={() => closeAnd(() => navigate(ROUTES.PROFILE_SOCIAL_MEDIA))}
        onClose={() => closeAnd(navigateToTasks)}
        onSave={() => {
          AsyncStorage.setItem(key, 'shown').catch(log);
          void closeAnd(navigateToTasks);
        }}
      />
    ),
  };
}
