import { ROUTES } from '@/navigation/routes';
import { NO_SWIPE_BACK, screenGroup } from '@/navigation/screenGroup';

export const moveToEarn = screenGroup(() => import('./screens'), {
  [ROUTES.MOVE_TO_EARN_WELCOME]: NO_SWIPE_BACK,
  [ROUTES.MOVE_TO_EARN_PROGRESS]: NO_SWIPE_BACK,
});
