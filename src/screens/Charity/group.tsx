/*
 * Registers the charity routes as one group, with their screens behind a dynamic import that runs
 * only once screenGroup calls the function.
 */
import { ROUTES } from '@/navigation/routes';
import { MODAL, screenGroup } from '@/navigation/screenGroup';

export const charity = screenGroup(() => import('./screens'), {
  [ROUTES.CHARITY]: {},
  [ROUTES.CHARITY_ORGANIZATIONS]: {},
  [ROUTES.CHARITY_DETAILED_ORGANIZATION]: {},
  [ROUTES.CHARITY_ORGANIZATION_DONATIONS]: MODAL,
  [ROUTES.CHARITY_EDIT_SELECTED_ORGANIZATION]: MODAL,
  [ROUTES.CHARITY_EDIT_DETAILED_ORGANIZATION]: MODAL,
  [ROUTES.HOW_TO_CHARITY]: MODAL,
});
