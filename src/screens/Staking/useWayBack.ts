import { useNavigation } from '@/hooks/useNavigation';
import type { WayBack } from '@/navigation/routes';

/** Leads one step back, and on to where the screen was opened from if that lies elsewhere. */
export function useWayBack(way: WayBack) {
  const { goBack, navigate } = useNavigation();
  return () => {
    goBack();
    if (way?.navigateBack) navigate(way.navigateBack as never, way.params as never);
  };
}
