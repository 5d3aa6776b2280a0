import { i18n } from '@/i18n/i18n';
import { ErrorReporting } from '@/platform/errorReporting';
import { WalletError } from '@/providers/WalletProvider/WalletError';
import { waitForToast } from '@/utils/delays';
import { isSessionOver } from '@/utils/graphqlErrors';
import { explain, explainRefusal, isTold } from './explain';
import { toastError, toastErrorUnknown, toastRequestFailed } from './toasts';

/** Long enough to read where money may be gone. */
const READING = 10_000;

/** What becomes of a failure that no screen can explain. Why something wasn't paid has its own words. */
export function errorsHandler(failure: unknown, showToast = false): void {
  if (isSessionOver(failure) || isTold(failure)) return;
  Console.error(failure);
  ErrorReporting.report(failure);
  if (!showToast) return;
  // A payment says so in a dialog. Here something was only read, maybe right after it was paid for.
  if (failure instanceof WalletError && failure.code === 'NO_ANSWER') return toastRequestFailed();
  const [title, text] = explain(failure) ?? explainRefusal(failure) ?? [];
  if (title && text) toastError(i18n.t(title), i18n.t(text), 'top', READING);
  else toastErrorUnknown();
}

export async function toastOops(): Promise<void> {
  await waitForToast();
  toastError(i18n.t('general.errors.ops.text1'), i18n.t('general.errors.ops.text2'), 'top', 10_000);
}
