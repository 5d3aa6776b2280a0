import { useRef } from 'react';
import { toastBannerMysteryBox, toastHide } from '@/providers/errors/toasts';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { useShowOnce } from './useShowOnce';

/** Stored under the key of a prompt that was shown. */
const SHOWN = '2';

/** The mark of a prompt by its name: one for each player. */
export function usePromptMark(name: string, when = true) {
  const { user } = useUser();
  return useShowOnce(user && `useShowBanner-${user.id}-${name}`, { mark: SHOWN, when });
}

type Options = { name: string; autoHide?: number; onPress?: () => void; onHide?: () => void };

/** The banner of the mystery boxes, shown once. It counts as shown when it is pressed, goes away or is hidden. */
export function useShowBanner({ name, autoHide = 10_000, onPress, onHide }: Options) {
  const { isDue, markAsShown } = usePromptMark(name);
  const isShowing = useRef(false);

  const handleHide = () => {
    isShowing.current = false;
    markAsShown();
    onHide?.();
  };
  return {
    canShowBanner: isDue,
    showBanner: () => {
      if (isShowing.current) return;
      isShowing.current = true;
      toastBannerMysteryBox({
        visibilityTime: autoHide,
        onHide: handleHide,
        onPress: () => {
          markAsShown();
          onPress?.();
          toastHide();
        },
      });
    },
    hideBanner: () => (isShowing.current ? toastHide() : handleHide()),
  };
}
