import { ROUTES } from '@/navigation/routes';
import { NO_SWIPE_BACK, screenGroup } from '@/navigation/screenGroup';

export const passcode = screenGroup(() => import('./screens'), {
  [ROUTES.PASSCODE_WELCOME]: {},
  [ROUTES.PASSCODE_NEW]: {},
  [ROUTES.PASSCODE_CHANGE]: {},
  [ROUTES.PASSCODE_CONFIRM]: {},
  [ROUTES.PASSCODE_FACEID]: {},
  [ROUTES.PASSCODE_SUCCESS]: NO_SWIPE_BACK,
  [ROUTES.PASSCODE_SETTINGS]: {},
});
