import { innerStack } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  ComingSoon as ProfileMain,
  ComingSoon as ProfileLanguagesSettings,
  ComingSoon as ProfileNotificationsSettings,
  ComingSoon as ProfileSocialAccountsSettings,
  ComingSoon as ProfileSocialAccessibilitySettings,
  ComingSoon as ProfileSocialMedia,
} from '@/components/frame/ComingSoon/ComingSoon';

export const ProfileRoot = innerStack(ROUTES.PROFILE_ROOT);
