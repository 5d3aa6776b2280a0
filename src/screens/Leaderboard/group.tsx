import { ROUTES } from '@/navigation/routes';
import { screenGroup } from '@/navigation/screenGroup';

export const leaderboard = screenGroup(() => import('./screens'), {
  [ROUTES.LEADERBOARD]: {},
  [ROUTES.LEADERBOARD_DAILY_TASKS]: {},
  [ROUTES.LEADERBOARD_PVP_GAMES]: {},
});
