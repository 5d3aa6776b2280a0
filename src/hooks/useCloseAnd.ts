import { waitForNavigation } from '@/utils/delays';
import { useNavigation } from './useNavigation';

/** Closes the screen that lies over others, and then goes on. */
export function useCloseAnd() {
  const { goBack } = useNavigation();
  return async (next?: () => void) => {
    goBack();
    await waitForNavigation();
    next?.();
  };
}
