import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  ComingSoon as LeaderboardDailyTasks,
  ComingSoon as LeaderboardPvpGames,
} from '@/components/ComingSoon/ComingSoon';

export const Leaderboard = innerTabs(ROUTES.LEADERBOARD);
