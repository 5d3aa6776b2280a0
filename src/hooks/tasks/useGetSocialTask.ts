import { GET_SOCIAL_TASK } from '@/api/documents/tasks';
import { useRecord } from '@/providers/loaders/useRecord';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';

/** The share task, for a player who waits. Answers nothing after a failure, which has been told. */
export function useGetSocialTask() {
  const { setSocialTask } = usePlay();
  const { isRefreshing, refresh } = useRecord(GET_SOCIAL_TASK, {}, { isActive: false });
  return {
    socialTaskLoading: isRefreshing,
    async getSocialTask() {
      const answer = await refresh();
      if (answer) setSocialTask(answer.socialTaskConfig);
      return answer?.socialTaskConfig;
    },
  };
}
