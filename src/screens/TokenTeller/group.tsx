import { ROUTES } from '@/navigation/routes';
import { MODAL, NO_SWIPE_BACK, screenGroup } from '@/navigation/screenGroup';

export const tokenTeller = screenGroup(() => import('./screens'), {
  [ROUTES.WELCOME_TOKEN_TELLER]: {},
  [ROUTES.TOKEN_TELLER]: {},
  [ROUTES.TOKEN_TELLER_MAIN]: {},
  [ROUTES.TOKEN_TELLER_HISTORY]: {},
  [ROUTES.HOW_TOKEN_TELLER_WORK]: MODAL,
  [ROUTES.TOKEN_TELLER_CHART]: MODAL,
  [ROUTES.TOKEN_TELLER_ALL_PARTICIPANTS]: MODAL,
  [ROUTES.TOKEN_TELLER_WAITING_FOR_RESULT]: {},
  [ROUTES.TOKEN_TELLER_GAME_HISTORY]: NO_SWIPE_BACK,
});
