import { useEffect } from 'react';
import { useModal } from '@/providers/ModalProvider/ModalProvider';
import { isIOS } from '@/utils/env';

/** Lets a screen that is presented as a sheet count as an open dialog: prompts wait until it closes. */
export function useNavigationListeners() {
  const { setIsVisible } = useModal();
  useEffect(() => {
    if (!isIOS) return;
    setIsVisible(true);
    return () => setIsVisible(false);
  }, [setIsVisible]);
}
