import { ROUTES } from '@/navigation/routes';
import { MODAL, NO_SWIPE_BACK, screenGroup } from '@/navigation/screenGroup';

export const rewards = screenGroup(() => import('./screens'), {
  [ROUTES.WALLET_REWARDS_TAB]: {},
  [ROUTES.WALLET_REWARDS_MAIN]: NO_SWIPE_BACK,
  [ROUTES.HOW_TO_AVAILABLE_REWARDS]: MODAL,
  [ROUTES.HOW_TO_LOCKED_REWARDS]: MODAL,
  [ROUTES.WALLET_REWARDS_CLAIM_SUCCESS]: NO_SWIPE_BACK,
  [ROUTES.WALLET_REWARDS_TRANSACTION_DETAILS]: {},
});
