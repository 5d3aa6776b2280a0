import { useCountedAsDialog } from '@/providers/ModalProvider/ModalProvider';
import { isIOS } from '@/utils/env';

/** Lets a screen that iOS presents as a sheet count as an open dialog: prompts wait until it closes. */
export const useNavigationListeners = () => useCountedAsDialog(isIOS);
