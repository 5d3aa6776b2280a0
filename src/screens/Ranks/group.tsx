import { ROUTES } from '@/navigation/routes';
import { MODAL, screenGroup } from '@/navigation/screenGroup';

export const ranks = screenGroup(() => import('./screens'), {
  [ROUTES.RANKS_DETAILED_INFO]: MODAL,
  [ROUTES.BONUS_MINT_RANKS_INFO]: MODAL,
  [ROUTES.BONUS_MINT_RANKS_CAROUSEL]: MODAL,
});
