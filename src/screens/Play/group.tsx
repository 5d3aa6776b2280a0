import { ROUTES } from '@/navigation/routes';
import { MODAL, screenGroup } from '@/navigation/screenGroup';

export const play = screenGroup(() => import('./screens'), {
  [ROUTES.PLAY]: {},
  [ROUTES.ENERGY_INFO_SCREEN]: MODAL,
});

/** Apart: the play tab opens with the app, and only this one needs what lets players drag. */
export const playEditor = screenGroup(
  () => import('./EditNFTSScreen').then(({ EditNFTSScreen }) => ({ [ROUTES.PLAY_EDIT_NFTS]: EditNFTSScreen })),
  { [ROUTES.PLAY_EDIT_NFTS]: MODAL },
);
