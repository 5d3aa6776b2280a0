import { innerStack } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  ComingSoon as AdminSendPushNotification,
  ComingSoon as AdminReverification,
  ComingSoon as AdminBlockUser,
  ComingSoon as AdminMaintenanceMode,
  ComingSoon as AdminAssignWhiteList,
  ComingSoon as AdminAssignRole,
  ComingSoon as AdminNftRoyaleRevokeBan,
} from '@/components/frame/ComingSoon/ComingSoon';

export { AdminVerifyScreen as AdminVerify } from './AdminVerifyScreen';

export const AdminRoot = innerStack(ROUTES.ADMIN_ROOT);
