import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type {
  MoveTask,
  MoveTaskConfig,
  Pet,
  PlayTask,
  PlayTaskConfig,
  SocialTask,
  SocialTaskConfig,
  VerificationTask,
  VerificationTaskConfig,
} from '@/api/types';
import { useStoredState } from '@/providers/loaders/useStoredState';
import { useSession } from '@/providers/SessionProvider/SessionProvider';
import { defaultSocialToEarnCardTemplates, type SocialToEarnCardTemplate } from './cardTemplates';
import { useTasksConfig } from './useTasksConfig';

const [defaultTemplate] = defaultSocialToEarnCardTemplates;

/** The task that was made last; the server writes all its times in one form. */
export function getCurrentVerifySubtask(config: VerificationTaskConfig | null): VerificationTask | null {
  let newest: VerificationTask | null = null;
  for (const task of config?.tasks ?? []) if (!newest || task.createdAt >= newest.createdAt) newest = task;
  return newest;
}

/** The day's four energy tasks and what goes with them, as their screens have left them. Ends with the session. */
export function usePlayTasks() {
  const { sessionToken, isLoaded } = useSession();
  const social = useStoredState<SocialTaskConfig | null>('PlayProvider.socialTask', null);
  const verify = useStoredState<VerificationTaskConfig | null>('PlayProvider.verifyTask', null);
  const move = useStoredState<MoveTaskConfig | null>('PlayProvider.moveTask', null);
  const play = useStoredState<PlayTaskConfig | null>('PlayProvider.playTask', null);
  const [socialTask, setSocialTask] = social;
  const [verifyTask, setVerifyTask] = verify;
  const [moveTask, setMoveTask] = move;
  const [playTask, setPlayTask] = play;
  const config = useTasksConfig(social, verify, move, play);
  const [templateColorSaved, setTemplateColorSaved] = useStoredState<SocialToEarnCardTemplate>(
    'PlayProvider.templateColorSaved1',
    defaultTemplate,
  );
  const [oldPlayablePets, setOldPlayablePets] = useState<Pet[] | null>(null);
  const [isAllDead, setIsAllDead] = useState(false);
  const [isSomeDead, setIsSomeDead] = useState(false);

  const reset = useEffectEvent(() => {
    setSocialTask(null);
    setVerifyTask(null);
    setMoveTask(null);
    setPlayTask(null);
    setTemplateColorSaved(defaultTemplate);
    setIsAllDead(false);
    setIsSomeDead(false);
  });
  const owner = useRef<string>(undefined);
  useEffect(() => {
    if (!isLoaded) return;
    if (!sessionToken || (owner.current && owner.current !== sessionToken)) reset();
    owner.current = sessionToken ?? undefined;
  }, [isLoaded, sessionToken]);

  return {
    ...config,
    socialTask,
    setSocialTask,
    /** Takes a task that nobody has verified yet. */
    updateSocialTask: (task: Omit<SocialTask, 'moderatorRejectReason' | 'petExperienceRewards'>) =>
      setSocialTask(held => ({
        ...(held as SocialTaskConfig),
        latestTask: { ...task, moderatorRejectReason: null, petExperienceRewards: [] },
      })),
    verifyTask,
    setVerifyTask,
    updateVerifyTask: (currentTask: VerificationTask) => setVerifyTask(held => held && { ...held, currentTask }),
    getCurrentVerifySubtask,
    moveTask,
    setMoveTask,
    updateMoveTask: (currentTask: MoveTask) => setMoveTask(held => ({ ...(held as MoveTaskConfig), currentTask })),
    playTask,
    setPlayTask,
    updatePlayTask: (currentTask: PlayTask) => setPlayTask(held => ({ ...(held as PlayTaskConfig), currentTask })),
    templateColorSaved,
    setTemplateColorSaved,
    oldPlayablePets,
    setOldPlayablePets,
    isAllDead,
    setIsAllDead,
    isSomeDead,
    setIsSomeDead,
  };
}
