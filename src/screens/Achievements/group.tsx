import { ROUTES } from '@/navigation/routes';
import { screenGroup } from '@/navigation/screenGroup';

export const achievements = screenGroup(() => import('./screens'), {
  [ROUTES.ACHIEVEMENTS]: {},
  [ROUTES.ACHIEVEMENTS_DETAILS]: {},
});
