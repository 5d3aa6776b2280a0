import { ROUTES } from '@/navigation/routes';
import { MODAL, NO_SWIPE_BACK, screenGroup } from '@/navigation/screenGroup';

export const nftEvolution = screenGroup(() => import('./screens'), {
  [ROUTES.NFT_EVOLUTION_WELCOME]: {},
  [ROUTES.HOW_NFT_EVOLUTION_WELCOME]: MODAL,
  [ROUTES.NFT_EVOLUTION_SELECT_PET]: MODAL,
  [ROUTES.NFT_EVOLUTION_SELECT_PETS]: {},
  [ROUTES.NFT_EVOLUTION_CHECKOUT]: NO_SWIPE_BACK,
  [ROUTES.NFT_EVOLUTION_SUCCESS]: NO_SWIPE_BACK,
  [ROUTES.NFT_EVOLUTION_MINT_PET]: {},
  [ROUTES.NFT_EVOLUTION_MINT_PET_SUCCESS]: {},
});
