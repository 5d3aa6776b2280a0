import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  ComingSoon as LeaderboardDailyTasks,
  ComingSoon as LeaderboardPvpGames,
} from '@/components/frame/ComingSoon/ComingSoon';

export const Leaderboard = innerTabs(ROUTES.LEADERBOARD);
