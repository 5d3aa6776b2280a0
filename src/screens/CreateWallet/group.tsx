/*
 * Registers the routes for adding, importing and creating a wallet, with their screens behind a
 * dynamic import and empty options.
 */
import { ROUTES } from '@/navigation/routes';
import { screenGroup } from '@/navigation/screenGroup';

export const createWallet = screenGroup(() => import('./screens'), {
  [ROUTES.ADD_WALLET_INITIAL]: {},
  [ROUTES.IMPORT_WALLET]: {},
  [ROUTES.CREATE_WALLET_FIRST]: {},
  [ROUTES.CREATE_WALLET_PASSPHRASE]: {},
  [ROUTES.CREATE_WALLET_VERIFICATION]: {},
  [ROUTES.CREATE_WALLET_SUCCESS]: {},
});
