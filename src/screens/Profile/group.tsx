import { ROUTES } from '@/navigation/routes';
import { screenGroup } from '@/navigation/screenGroup';

export const profile = screenGroup(() => import('./screens'), {
  [ROUTES.PROFILE_ROOT]: {},
  [ROUTES.PROFILE_MAIN]: {},
  [ROUTES.PROFILE_LANGUAGES_SETTINGS]: {},
  [ROUTES.PROFILE_NOTIFICATIONS_SETTINGS]: {},
  [ROUTES.PROFILE_SOCIAL_ACCOUNTS_SETTINGS]: {},
  [ROUTES.PROFILE_ACCESSIBILITY_SETTINGS]: {},
  [ROUTES.PROFILE_SOCIAL_MEDIA]: {},
});
