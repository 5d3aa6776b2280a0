/*
 * Registers the three trade routes, whose screens come through a dynamic import of `./screens`.
 */
import { ROUTES } from '@/navigation/routes';
import { MODAL, NO_SWIPE_BACK, screenGroup } from '@/navigation/screenGroup';

export const trade = screenGroup(() => import('./screens'), {
  [ROUTES.WALLET_TRADE_MAIN]: {},
  [ROUTES.WALLET_TRADE_CHART]: MODAL,
  [ROUTES.WALLET_TRADE_SUCCESS]: NO_SWIPE_BACK,
});
