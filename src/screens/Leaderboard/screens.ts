import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  LeaderboardDailyTasksScreen as LeaderboardDailyTasks,
  LeaderboardPvpGamesScreen as LeaderboardPvpGames,
} from './LeaderboardScreen';

export const Leaderboard = innerTabs(ROUTES.LEADERBOARD);
