import { ROUTES } from '@/navigation/routes';
import { screenGroup } from '@/navigation/screenGroup';

export const referrals = screenGroup(() => import('./screens'), {
  [ROUTES.REFERRALS]: {},
  [ROUTES.REFERRALS_INVITES]: {},
  [ROUTES.REFERRALS_ALL]: {},
  [ROUTES.REFERRALS_INVITE]: {},
});
