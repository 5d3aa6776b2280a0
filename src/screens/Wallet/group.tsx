/*
 * Registers the wallet's screens in two groups, each with a dynamic import of its own, so the
 * coins screen can load without the others. A route's entry holds its options, and an empty one
 * adds none.
 */
import { ROUTES } from '@/navigation/routes';
import { MODAL, NO_SWIPE_BACK, screenGroup } from '@/navigation/screenGroup';

/** Apart: many players open it first of all, and it needs a quarter of the family's code. */
export const walletCoins = screenGroup(
  () => import('./CoinsMainScreen').then(({ CoinsMainScreen }) => ({ [ROUTES.WALLET_COINS_MAIN]: CoinsMainScreen })),
  { [ROUTES.WALLET_COINS_MAIN]: {} },
);

/**
 * A route added here needs its screen exported from ./screens too, as that module is all this
 * group loads.
 */
export const wallet = screenGroup(() => import('./screens'), {
  [ROUTES.WALLET_NFTS_MAIN]: {},
  [ROUTES.WALLET_COINS_BALANCE]: {},
  [ROUTES.WALLET_COINS_TRANSACTION_DETAILS]: {},
  [ROUTES.WALLET_COINS_WITHDRAW]: {},
  [ROUTES.WALLET_COINS_WITHDRAW_SUCCESS]: NO_SWIPE_BACK,
  [ROUTES.WALLET_NFTS_LIST]: MODAL,
  [ROUTES.WALLET_NFTS_WITHDRAW]: {},
  [ROUTES.WALLET_NFTS_WITHDRAW_SUCCESS]: NO_SWIPE_BACK,
  [ROUTES.WALLET_NFTS_TRANSACTION_DETAILS]: {},
  [ROUTES.HOW_TO_PURCHASE_BNB]: MODAL,
  [ROUTES.HOW_TO_PURCHASE_SPACE_ID]: MODAL,
  [ROUTES.WALLET_SETTINGS]: {},
  [ROUTES.WALLET_SETTINGS_BACKUP]: {},
  [ROUTES.MAIN_WALLET_ONBOARDING_SCREEN]: MODAL,
});
