import { useTexts } from '@/i18n/useTexts';
import { toastError, type ToastPosition } from '@/providers/errors/toasts';

/** Tells the player whose account has another wallet than this one, and answers what it has said; nothing otherwise. */
export function useOtherWallet() {
  const { t } = useTexts();
  return (failure: unknown, position?: ToastPosition): string | undefined => {
    if (!(failure instanceof Error) || failure.message !== 'WALLET_NOT_EQUAL') return undefined;
    const refusal = t('importWalletScreen.errors.walletNotEqual');
    toastError(undefined, refusal, position);
    return refusal;
  };
}
