import { ROUTES } from '@/navigation/routes';
import { screenGroup } from '@/navigation/screenGroup';

export const home = screenGroup(() => import('./screens'), {
  [ROUTES.HOME]: {},
});
