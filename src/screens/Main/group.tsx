import { ROUTES } from '@/navigation/routes';
import { screenGroup } from '@/navigation/screenGroup';

export const main = screenGroup(() => import('./screens'), {
  [ROUTES.MAIN]: {},
  [ROUTES.WALLET_ROOT]: {}, // nothing but tabs, which come with these
});
