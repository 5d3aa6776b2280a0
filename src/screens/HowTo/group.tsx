/*
 * Gives screenGroup six help routes, all set to MODAL, with a dynamic import that defers loading
 * their screens.
 */
import { ROUTES } from '@/navigation/routes';
import { MODAL, screenGroup } from '@/navigation/screenGroup';

export const howTo = screenGroup(() => import('./screens'), {
  [ROUTES.HOW_TO_PLAY]: MODAL,
  [ROUTES.HOW_TO_REFERRALS]: MODAL,
  [ROUTES.HOW_TO_FEE]: MODAL,
  [ROUTES.HOW_COMMISSION_FEE]: MODAL,
  [ROUTES.HOW_TO_COLLECTIONS]: MODAL,
  [ROUTES.HOW_TO_GAMING_AVAILABLE_WALLET]: MODAL,
});
