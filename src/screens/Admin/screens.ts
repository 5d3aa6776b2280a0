/*
 * Gathers the admin screens in the one module that the group imports, each exported without its
 * `Screen` suffix. The root has no component file of its own: it is an inner stack made here from
 * its route.
 */
import { innerStack } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export { AdminMaintenanceModeScreen as AdminMaintenanceMode } from './AdminMaintenanceModeScreen';
export { AdminReverificationScreen as AdminReverification } from './AdminReverificationScreen';
export { AdminSendPushNotificationScreen as AdminSendPushNotification } from './AdminSendPushNotificationScreen';
export { AdminVerifyScreen as AdminVerify } from './AdminVerifyScreen';
export {
  AdminAssignRoleScreen as AdminAssignRole,
  AdminAssignWhiteListScreen as AdminAssignWhiteList,
  AdminBlockUserScreen as AdminBlockUser,
  AdminNftRoyaleRevokeBanScreen as AdminNftRoyaleRevokeBan,
} from './forms';

export const AdminRoot = innerStack(ROUTES.ADMIN_ROOT);
