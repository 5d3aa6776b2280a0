import { useNavigation } from '@/hooks/useNavigation';
import { i18n } from '@/i18n/i18n';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastError } from '@/providers/errors/toasts';
import { endOfTask, toastEndOfTask } from '@/providers/PlayProvider/endOfTask';
import { isGraphqlError, isNetworkServerError, isSessionOver } from '@/utils/graphqlErrors';

export function useTasksErrorsHandler() {
  const { navigateToTasks } = useNavigation();
  const taskLostConnection = () =>
    toastError(i18n.t('AppState.NoNetworkConnectionState.title'), i18n.t('AppState.NoNetworkConnectionState.text'));
  return {
    /** Leads back to the tasks when this one can't go on. Answers whether that was the failure. */
    taskWrongState(failure: unknown, fromStart = false): boolean {
      const code = endOfTask(failure);
      if (!code) return false;
      if (navigateToTasks(fromStart)) toastEndOfTask(code); // where they are closed, that is the reason
      return true;
    },
    taskLostConnection,
    /** Tells why a task wasn't begun or ended: the server was out of reach, or has refused. */
    taskFailed(failure: unknown) {
      if (isSessionOver(failure)) return;
      const code = endOfTask(failure);
      const isAnswered = isNetworkServerError(failure) || isGraphqlError(failure) !== undefined;
      errorsHandler(failure, isAnswered && !code);
      if (code) toastEndOfTask(code);
      else if (!isAnswered) taskLostConnection();
    },
  };
}
