import { useApolloClient } from '@apollo/client/react';
import { GET_PlAY_TASKS_CONFIG } from '@/api/documents/tasks';
import { fetchRecord } from '@/api/requests';
import type { MoveTaskConfig, PlayTaskConfig, SocialTaskConfig, VerificationTaskConfig } from '@/api/types';
import { useLoader } from '@/providers/loaders/useLoader';
import { reuse } from '@/utils/records';

type Stored<Config> = readonly [
  value: Config | null,
  set: (change: (held: Config | null) => Config | null) => void,
  countChanges: () => number,
];

/** Takes a task over from the answer, unless it was changed since that was asked for. */
function expect<Config>([, set, countChanges]: Stored<Config>) {
  const before = countChanges();
  return (answer: Config) => {
    if (countChanges() === before) set(held => reuse(held, answer));
  };
}

/** One answer with all four tasks, for all screens that show them. */
export function useTasksConfig(
  social: Stored<SocialTaskConfig>,
  verify: Stored<VerificationTaskConfig>,
  move: Stored<MoveTaskConfig>,
  play: Stored<PlayTaskConfig>,
) {
  const client = useApolloClient();
  const load = async () => {
    const [takeSocial, takeVerify, takeMove, takePlay] = [expect(social), expect(verify), expect(move), expect(play)];
    const answer = await fetchRecord(client, GET_PlAY_TASKS_CONFIG, {});
    takeSocial(answer.socialTaskConfig);
    takeVerify(answer.verificationTaskConfig);
    takeMove(answer.moveTaskConfig);
    takePlay(answer.playTaskConfig);
    return true;
  };
  const { value, isFailed, isRefreshing, reload, visit, refresh } = useLoader({ key: '', load }, { isActive: false });

  const [[socialTaskConfig], [verificationTaskConfig], [moveTaskConfig], [playTaskConfig]] = [
    social,
    verify,
    move,
    play,
  ];
  const isComplete = value && socialTaskConfig && verificationTaskConfig && moveTaskConfig && playTaskConfig;
  return {
    /** All four, as they stand now; none until they have been loaded. */
    tasksConfig: isComplete ? { socialTaskConfig, verificationTaskConfig, moveTaskConfig, playTaskConfig } : undefined,
    /** A reload is running that the player waits for. */
    tasksConfigLoading: isRefreshing,
    /** There are none to show, since they couldn't be loaded. */
    tasksConfigFailed: isFailed,
    /** For a screen that comes to the front, see `useLoader`. */
    visitPlayTasks: visit,
    /** Never rejects: it answers nothing after a failure, which has been told. */
    refetchPlayTasks: (isSilent?: boolean) => (isSilent ? reload() : refresh()),
  };
}
