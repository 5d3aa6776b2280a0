import { innerStack } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export { AccessibilitySettingsScreen as ProfileSocialAccessibilitySettings } from './AccessibilitySettingsScreen';
export { LanguagesSettingsScreen as ProfileLanguagesSettings } from './LanguagesSettingsScreen';
export { NotificationsSettings as ProfileNotificationsSettings } from './NotificationsSettings';
export { ProfileScreen as ProfileMain } from './ProfileScreen';
export { SocialAccountsSettingsScreen as ProfileSocialAccountsSettings } from './SocialAccountsSettingsScreen';
export { SocialMediaScreen as ProfileSocialMedia } from './SocialMediaScreen';

export const ProfileRoot = innerStack(ROUTES.PROFILE_ROOT);
