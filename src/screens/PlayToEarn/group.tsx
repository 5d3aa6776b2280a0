import { ROUTES } from '@/navigation/routes';
import { NO_SWIPE_BACK, screenGroup } from '@/navigation/screenGroup';

export const playToEarn = screenGroup(() => import('./screens'), {
  [ROUTES.PLAY_TO_EARN]: NO_SWIPE_BACK,
  [ROUTES.PLAY_TO_EARN_WELCOME]: NO_SWIPE_BACK,
  [ROUTES.PLAY_TO_EARN_PROGRESS]: NO_SWIPE_BACK,
});
