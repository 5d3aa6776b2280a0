import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useShowOnce } from '@/hooks/useShowOnce';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useAppState } from '@/providers/AppStateProvider/AppStateProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { appVersion, isWeb, SHOW_UPDATE } from '@/utils/env';

/** Announces each new version once; newcomers know no older one. The browser has no versions. */
export function useUpdateBanner() {
  const { user, isNewUser } = useUser();
  const { isUpdateRequired } = useAppState();
  const isFocused = useIsFocused();
  const banner = useVisibleHook();
  const isOffered = SHOW_UPDATE && !isWeb && user !== undefined;
  const { isDue, markAsShown } = useShowOnce(isOffered ? `updateBanner-${user.id}` : undefined, {
    mark: appVersion,
    when: isFocused && !isUpdateRequired,
  });
  const announce = useEffectEvent(() => {
    if (!isNewUser) banner.open();
    markAsShown();
  });
  useEffect(() => {
    if (isDue) announce();
  }, [isDue]);
  return banner;
}
