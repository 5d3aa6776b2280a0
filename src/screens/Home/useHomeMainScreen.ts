import { useIsFocused } from '@react-navigation/native';
import { GET_RECENTLY_USER_ACHIEVEMENTS, GET_USER_ACHIEVEMENTS } from '@/api/documents/achievements';
import { GET_MYSTERY_GAMES } from '@/api/documents/duels';
import { useGetPlayTasks } from '@/hooks/tasks/useGetPlayTasks';
import { useLoadingHook } from '@/hooks/useLoadingHook';
import { useRecord } from '@/providers/loaders/useRecord';
import { latestAchievements } from './latestAchievements';
import { useGameStates } from './useGameStates';
import { useUnfinishedGames } from './useUnfinishedGames';

/** All that Home shows, each brought up to date by itself at every visit. */
export function useHomeMainScreen() {
  const isActive = useIsFocused();
  const { tasksConfig, tasksConfigFailed, refetchPlayTasks } = useGetPlayTasks();
  const { areGamesSettled, settledVisit, refreshUnfinishedGames } = useUnfinishedGames();
  const games = useRecord(GET_MYSTERY_GAMES, {}, { isActive });
  const recent = useRecord(GET_RECENTLY_USER_ACHIEVEMENTS, {}, { isActive });
  const all = useRecord(GET_USER_ACHIEVEMENTS, {}, { isActive });
  const gameStates = Object.values(useGameStates(isActive));

  const { isLoading: isRefresh, startLoading, stopLoading } = useLoadingHook();
  const handleRefresh = async () => {
    startLoading();
    await Promise.all([
      ...gameStates.map(state => state.refresh()),
      refetchPlayTasks(),
      refreshUnfinishedGames(),
      recent.refresh(),
      all.refresh(),
      games.refresh(),
    ]);
    stopLoading();
  };

  return {
    isRefresh,
    handleRefresh,
    areGamesSettled,
    settledVisit,
    games: games.data?.games,
    areGamesLocked: games.isRefreshing,
    retryGames: games.isFailed
      ? () => Promise.all([games.reload(), ...gameStates.map(state => state.reload())])
      : undefined,
    achievements:
      recent.data && all.data
        ? latestAchievements(recent.data.recentlyUserAchievements ?? [], all.data.userAchievements ?? [])
        : undefined,
    retryAchievements: recent.isFailed || all.isFailed ? () => Promise.all([recent.reload(), all.reload()]) : undefined,
    tasksConfig,
    retryTasks: tasksConfigFailed ? () => refetchPlayTasks(true) : undefined,
  };
}
