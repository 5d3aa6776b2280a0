import { ROUTES } from '@/navigation/routes';
import { screenGroup } from '@/navigation/screenGroup';

export const loginOnBoarding = screenGroup(
  () => import('./screens'),
  { [ROUTES.LOGIN_ONBOARDING_SCREEN]: {} },
  { needsSession: false },
);
