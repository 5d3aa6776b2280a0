import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useHaptic } from '@/hooks/useHaptic';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastError, type ToastPosition } from '@/providers/errors/toasts';
import type { Wallet } from '@/providers/WalletProvider/types';
import { useKeys } from '@/providers/WalletProvider/WalletProvider';
import { waitWallet } from '@/utils/delays';
import { isGraphqlError } from '@/utils/graphqlErrors';
import { useOtherWallet } from './useOtherWallet';

/** Words or a key that make no wallet; the wallet library says so with this code. */
const isUnreadable = (failure: unknown) => (failure as { code?: string } | null)?.code === 'INVALID_ARGUMENT';

type Source = {
  read: () => Promise<Wallet>;
  /** Shown for words or a key that make no wallet. */
  unreadable: string;
  toastPosition?: ToastPosition;
  onImported?: () => void;
};

/** Takes over a wallet that the player has already, if it is the account's own or still free. */
export function useImportWallet() {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  const { triggerHeavy } = useHaptic();
  const { importWallet } = useKeys();
  const tellOfOther = useOtherWallet();
  const [error, setError] = useState<string>();
  const [isBusy, setIsBusy] = useState(false);

  const start = ({ read, unreadable, toastPosition, onImported }: Source) => {
    setError(undefined);
    Keyboard.dismiss();
    setIsBusy(true);

    const fail = (failure: unknown) => {
      void triggerHeavy();
      if (isUnreadable(failure)) return setError(unreadable);
      const refusal = tellOfOther(failure, toastPosition);
      if (refusal) return setError(refusal);
      if (!isGraphqlError(failure, 'WALLET_ALREADY_VERIFIED')) return errorsHandler(failure, true);
      toastError(undefined, t('importWalletScreen.errors.walletAlreadyVerified'));
    };
    const take = async (wallet: Wallet) => {
      await importWallet(wallet);
      onImported?.();
      navigate(ROUTES.CREATE_WALLET_SUCCESS, { type: 'import' });
    };
    void waitWallet()
      .then(read)
      .then(take)
      .catch(fail)
      .finally(() => setIsBusy(false));
  };

  return { error, setError, isBusy, start };
}
