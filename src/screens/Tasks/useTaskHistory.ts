import { useIsFocused } from '@react-navigation/native';
import { GET_TASK_HISTORY } from '@/api/documents/tasks';
import { usePagedList } from '@/providers/loaders/usePagedList';

/** The player's finished tasks, with those since the last visit. */
export const useTaskHistory = () =>
  usePagedList(
    GET_TASK_HISTORY,
    { paginationInput: { statuses: ['FAILED', 'COMPLETED'] } },
    data => data.tasksHistory,
    {
      isActive: useIsFocused(),
    },
  );
