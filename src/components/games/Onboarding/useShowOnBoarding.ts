import { useEffect, useEffectEvent, useState } from 'react';
import { useShowOnce } from '@/hooks/useShowOnce';
import { useUser } from '@/providers/UserProvider/UserProvider';

/** Whether a player sees a screen's tips: at the first visit on a device, and then never again. */
export function useShowOnBoarding({ key }: { key: string }) {
  const { user } = useUser();
  const { isDue, markAsShown } = useShowOnce(user && `useShowOnBoarding-${user.id}-${key}`, { waitsForDialogs: false });
  const [canShow, setCanShow] = useState(false);
  const begin = useEffectEvent(() => {
    setCanShow(true);
    markAsShown();
  });
  useEffect(() => {
    if (isDue) begin();
  }, [isDue]);
  return { canShow };
}
