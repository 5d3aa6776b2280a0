import { i18n } from '@/i18n/i18n';
import { ErrorReporting } from '@/platform/errorReporting';
import { waitForToast } from '@/utils/delays';
import { isSessionOver } from '@/utils/graphqlErrors';
import { toastError, toastErrorUnknown } from './toasts';

/** What becomes of a failure that no screen can explain. */
export function errorsHandler(failure: unknown, showToast = false): void {
  if (isSessionOver(failure)) return;
  Console.error(failure);
  ErrorReporting.report(failure);
  if (showToast) toastErrorUnknown();
}

export async function toastOops(): Promise<void> {
  await waitForToast();
  toastError(i18n.t('general.errors.ops.text1'), i18n.t('general.errors.ops.text2'), 'top', 10_000);
}
