import { useOnFocus } from '@/hooks/useOnFocus';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';

/** The day's four tasks, brought up to date each time that the calling screen comes to the front. */
export function useGetPlayTasks() {
  const { tasksConfig, tasksConfigLoading, tasksConfigFailed, visitPlayTasks, refetchPlayTasks } = usePlay();
  useOnFocus(() => void visitPlayTasks());
  return { tasksConfig, tasksConfigLoading, tasksConfigFailed, refetchPlayTasks };
}
