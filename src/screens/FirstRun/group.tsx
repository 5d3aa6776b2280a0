import { ROUTES } from '@/navigation/routes';
import { MODAL, NO_SWIPE_BACK, screenGroup } from '@/navigation/screenGroup';

export const firstRun = screenGroup(() => import('./screens'), {
  [ROUTES.INITIAL_MINT]: NO_SWIPE_BACK,
  [ROUTES.INITIAL_REFERRAL]: NO_SWIPE_BACK,
  [ROUTES.UPDATE_APP]: MODAL,
});
