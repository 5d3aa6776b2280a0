import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useGetSocialTask } from '@/hooks/tasks/useGetSocialTask';
import { useTasksErrorsHandler } from '@/hooks/tasks/useTasksErrorsHandler';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnOpen } from '@/hooks/useOnOpen';
import { TaskOverError } from '@/providers/PlayProvider/endOfTask';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';

/** The task for which the player shares, also while its day ends: then the tasks open, and say so. */
export function useSharedTask() {
  const { goBack } = useNavigation();
  const { socialTask } = usePlay();
  const { getSocialTask } = useGetSocialTask();
  const { taskWrongState } = useTasksErrorsHandler();
  const isFocused = useIsFocused();
  const latestTask = socialTask?.latestTask ?? undefined;
  const [id, setId] = useState(latestTask?.id);
  const [task, setTask] = useState(latestTask);
  if (latestTask && !id) setId(latestTask.id);
  if (latestTask && latestTask !== task && latestTask.id === (id ?? latestTask.id)) setTask(latestTask);

  const find = async () => {
    if (!(await getSocialTask())) goBack(); // the failure has been told
  };
  useOnOpen(() => {
    if (!socialTask) void find(); // the screen was opened by its address
  });
  const isGone = socialTask !== null && (!latestTask || latestTask.id !== (id ?? latestTask.id));
  const leave = useEffectEvent(() => taskWrongState(new TaskOverError()));
  useEffect(() => {
    if (isGone && isFocused) leave();
  }, [isGone, isFocused]);
  return task;
}
