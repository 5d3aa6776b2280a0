import { useNavigation } from '@/hooks/useNavigation';
import { i18n } from '@/i18n/i18n';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastError } from '@/providers/errors/toasts';
import { isGraphqlError, isNetworkServerError, isSessionOver } from '@/utils/graphqlErrors';

const CODES = ['TASK_WRONG_STATE', 'TASK_CREATE_FORBIDDEN'] as const;

/** The day's task has ended already, by the server's configuration. */
export class TaskOverError extends Error {
  override name = 'TaskOverError';
}

/** The server's word that a task can't go on, whatever is tried. */
export const endOfTask = (failure: unknown) =>
  failure instanceof TaskOverError ? 'TASK_WRONG_STATE' : CODES.find(code => isGraphqlError(failure, code));

export function useTasksErrorsHandler() {
  const { navigateToTasks } = useNavigation();
  const taskLostConnection = () =>
    toastError(i18n.t('AppState.NoNetworkConnectionState.title'), i18n.t('AppState.NoNetworkConnectionState.text'));
  return {
    /** Leads back to the tasks when this one can't go on. Answers whether that was the failure. */
    taskWrongState(failure: unknown): boolean {
      const code = endOfTask(failure);
      if (!code) return false;
      navigateToTasks();
      toastError(i18n.t(`general.errors.${code}.title`), i18n.t(`general.errors.${code}.message`));
      return true;
    },
    taskLostConnection,
    /** Tells of all else: the server was out of reach, or has refused. */
    taskFailed(failure: unknown) {
      if (isSessionOver(failure)) return;
      const isAnswered =
        failure instanceof TaskOverError || isNetworkServerError(failure) || isGraphqlError(failure) !== undefined;
      errorsHandler(failure, isAnswered);
      if (!isAnswered) taskLostConnection();
    },
  };
}
