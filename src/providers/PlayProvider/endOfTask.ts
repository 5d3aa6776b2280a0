import { i18n } from '@/i18n/i18n';
import { toastError } from '@/providers/errors/toasts';
import { isGraphqlError } from '@/utils/graphqlErrors';

const CODES = ['TASK_WRONG_STATE', 'TASK_CREATE_FORBIDDEN'] as const;

/** The day's task has ended already, by the server's configuration. */
export class TaskOverError extends Error {
  override name = 'TaskOverError';
}

/** The server's word that a task can't go on, whatever is tried. */
export const endOfTask = (failure: unknown) =>
  failure instanceof TaskOverError ? 'TASK_WRONG_STATE' : CODES.find(code => isGraphqlError(failure, code));

export function toastEndOfTask(code: NonNullable<ReturnType<typeof endOfTask>>) {
  toastError(i18n.t(`general.errors.${code}.title`), i18n.t(`general.errors.${code}.message`));
}
