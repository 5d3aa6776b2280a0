import { ROUTES } from '@/navigation/routes';
import { MODAL, NO_SWIPE_BACK, screenGroup } from '@/navigation/screenGroup';

export const staking = screenGroup(() => import('./screens'), {
  [ROUTES.STAKING_WELCOME]: {},
  [ROUTES.STAKING_OPTIONS]: {},
  [ROUTES.STAKING_PLANS]: {},
  [ROUTES.STAKING_DETAILED_INFO]: MODAL,
  [ROUTES.STAKING_COINS_INPUT]: {},
  [ROUTES.STAKING_DAILY_BOOST]: {},
  [ROUTES.STAKING_SUCCESS]: NO_SWIPE_BACK,
  [ROUTES.UN_STAKING_SUCCESS]: NO_SWIPE_BACK,
  [ROUTES.STAKING_ALREADY]: {},
});
