import { ROUTES } from '@/navigation/routes';
import { MODAL, NO_SWIPE_BACK, screenGroup } from '@/navigation/screenGroup';

export const gamingWallet = screenGroup(() => import('./screens'), {
  [ROUTES.WALLET_GAMING_TAB]: {},
  [ROUTES.WALLET_GAMING_MAIN]: NO_SWIPE_BACK,
  [ROUTES.TOP_UP_GAMING_WALLET]: {},
  [ROUTES.TOP_UP_CHECKOUT]: {},
  [ROUTES.TOP_UP_SUCCESS]: NO_SWIPE_BACK,
  [ROUTES.WITHDRAW_ZLV_SUCCESS]: NO_SWIPE_BACK,
  [ROUTES.WITHDRAW_INPUT_AMOUNT]: {},
  [ROUTES.HOW_TO_GAMING_PENDING_WALLET]: MODAL,
  [ROUTES.GAMING_WALLET_TRANSACTION_DETAILS]: {},
});
