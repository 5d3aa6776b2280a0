import { ROUTES } from '@/navigation/routes';
import { MODAL, screenGroup } from '@/navigation/screenGroup';

export const mysteryBoxes = screenGroup(() => import('./screens'), {
  [ROUTES.MYSTERY_BOX_MAIN]: {},
  [ROUTES.MYSTERY_BOX_PURCHASE_WELCOME]: MODAL,
  [ROUTES.MYSTERY_BOX_PURCHASE]: MODAL,
  [ROUTES.MYSTERY_BOX_PURCHASE_CHECKOUT]: {},
  [ROUTES.MYSTERY_BOX_PURCHASE_SUCCESS]: {},
});
