import { ROUTES } from '@/navigation/routes';
import { MODAL, screenGroup } from '@/navigation/screenGroup';

export const play = screenGroup(() => import('./screens'), {
  [ROUTES.PLAY]: {},
  [ROUTES.ENERGY_INFO_SCREEN]: MODAL,
});
