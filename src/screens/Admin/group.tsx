/*
 * Ties each admin route to an empty options object and leaves the screens behind a dynamic import,
 * so their module is requested through that function.
 */
import { ROUTES } from '@/navigation/routes';
import { screenGroup } from '@/navigation/screenGroup';

export const admin = screenGroup(() => import('./screens'), {
  [ROUTES.ADMIN_ROOT]: {},
  [ROUTES.ADMIN_VERIFY]: {},
  [ROUTES.ADMIN_SEND_PUSH_NOTIFICATION]: {},
  [ROUTES.ADMIN_REVERIFICATION]: {},
  [ROUTES.ADMIN_BLOCK_USER]: {},
  [ROUTES.ADMIN_MAINTENANCE_MODE]: {},
  [ROUTES.ADMIN_ASSIGN_WHITE_LIST]: {},
  [ROUTES.ADMIN_ASSIGN_ROLE]: {},
  [ROUTES.ADMIN_NFT_ROYAL_REVOKE_BAN]: {},
});
