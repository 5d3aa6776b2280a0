/*
 * Registers the developer route behind a dynamic import, with NO_SWIPE_BACK as its options.
 */
import { ROUTES } from '@/navigation/routes';
import { NO_SWIPE_BACK, screenGroup } from '@/navigation/screenGroup';

export const dev = screenGroup(() => import('./screens'), {
  [ROUTES.DEV]: NO_SWIPE_BACK,
});
