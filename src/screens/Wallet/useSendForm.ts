import { useState } from 'react';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useBalances, useKeys, useOperations } from '@/providers/WalletProvider/WalletProvider';
import { coversFee } from '@/utils/amounts';

type Options = {
  /** In BNB. */
  fee: string | undefined;
  /** The address says so when the fee can't be paid; otherwise another field does. */
  needsFee?: boolean;
  /** Sends, and shows the result. */
  send: (to: string) => Promise<void>;
  /** Answers whether it has explained the failure. */
  explain: (failure: unknown) => boolean;
};

/** To whom something leaves the wallet, and its way there. */
export function useSendForm({ fee, needsFee = false, send, explain }: Options) {
  const { t } = useTexts();
  const { walletData } = useKeys();
  const { walletBalance } = useBalances();
  const { toAddress, isReceiver } = useOperations();
  const [text, setText] = useState('');
  const [isTouched, setIsTouched] = useState(false);
  const [isSending, setIsSending] = useState(false);
  const confirmation = useVisibleHook();

  const to = toAddress(text);
  const isBNBEnough = coversFee(walletBalance?.bnb, fee);
  const isFeeMissing = needsFee && !isBNBEnough;
  const problem =
    (!text && t('withdrawScreen.errors.address')) ||
    (!to && t('withdrawScreen.errors.invalidAddress')) ||
    (to === walletData?.wallet.address && t('withdrawScreen.errors.sameWallet')) ||
    (to && !isReceiver(to) && t('withdrawScreen.errors.contractAddress')) ||
    (isFeeMissing && t('withdrawScreen.errors.bnbNotEnough')) ||
    undefined;

  return {
    text,
    problem,
    // Without the wallet, nobody can tell yet whether it's an address.
    error: isTouched && !isSending && walletData ? problem : undefined,
    isFeeMissing: isTouched && isFeeMissing && problem === t('withdrawScreen.errors.bnbNotEnough'),
    isBNBEnough,
    isSending,
    confirmation,
    type(typed: string) {
      setIsTouched(false);
      setText(typed);
    },
    leave: () => setIsTouched(true),
    scan(scanned: string) {
      setText(scanned);
      setIsTouched(true);
    },
    async send() {
      if (!to) return;
      setIsSending(true);
      await send(to).catch((failure: unknown) => {
        if (!explain(failure)) errorsHandler(failure, true);
      });
      setIsSending(false);
    },
  };
}
