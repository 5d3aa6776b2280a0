import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useShowOnce } from '@/hooks/useShowOnce';
import { useCountedAsDialog } from '@/providers/ModalProvider/ModalProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';

/** Points a new player once to why a post was rejected, for each rejected post. */
export function useSocialTooltip(failedTaskId: string | undefined) {
  const { user, isNewUser } = useUser();
  const isFocused = useIsFocused();
  const [showTooltip, setShowTooltip] = useState(false);
  const { isDue, markAsShown } = useShowOnce(user && failedTaskId && `SocialTooltip-${user.id}`, {
    mark: failedTaskId,
    when: isNewUser && isFocused,
  });
  useCountedAsDialog(showTooltip && isFocused);

  const show = useEffectEvent(() => {
    setShowTooltip(true);
    markAsShown();
  });
  useEffect(() => {
    if (isDue) show();
  }, [isDue]);
  return { showTooltip, closeTooltip: () => setShowTooltip(false) };
}
