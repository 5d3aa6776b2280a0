import { useEffect, useEffectEvent, useState } from 'react';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import type { TextKey } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import type { WalletErrorCode } from '@/providers/WalletProvider/WalletError';
import { useWallet } from '@/providers/WalletProvider/WalletProvider';

/** What the player can understand or mend, with a title and a message each. */
const explanations: Record<WalletErrorCode, [title: TextKey, message: TextKey]> = {
  INSUFFICIENT_FUNDS: ['general.errors.INSUFFICIENT_FUNDS.title', 'general.errors.INSUFFICIENT_FUNDS.message'],
  UNPREDICTABLE_GAS_LIMIT: [
    'general.errors.UNPREDICTABLE_GAS_LIMIT.title',
    'general.errors.UNPREDICTABLE_GAS_LIMIT.message',
  ],
  PRICE_RISEN: ['checkout.errors.priceRisen.title', 'checkout.errors.priceRisen.text'],
  PAYMENT_PENDING: ['wallet.transactions.coin.PENDING.title', 'wallet.transactions.coin.PENDING.text'],
  CHARGE_PENDING: ['checkout.errors.chargePending.title', 'checkout.errors.chargePending.text'],
  TRANSACTION_FAILED: ['trade.errors.transaction', 'wallet.transactions.coin.FAILED.text'],
};

/** Why nothing was paid; undefined for a failure that isn't the wallet's. */
export const explain = (failure: unknown) => {
  const { code } = (failure ?? {}) as { code?: unknown };
  return typeof code === 'string' && Object.hasOwn(explanations, code)
    ? explanations[code as WalletErrorCode]
    : undefined;
};

/** Tells the player why a payment from the wallet wasn't made; both buttons of its dialog only close it. */
export function useBlockchainErrorsHandler(onShow?: () => void, onClose?: () => void) {
  const { t } = useTexts();
  const [isVisible, setIsVisible] = useState(false);
  const [failure, setFailure] = useState<unknown>();
  const explanation = explain(failure);

  // A payment whose screen was left meanwhile is told of by a notice: nobody sees this dialog then.
  const acknowledge = useEffectEvent(useWallet().acknowledgePayment);
  useEffect(() => {
    if (isVisible) void acknowledge();
  }, [isVisible]);

  const close = () => {
    onClose?.();
    setIsVisible(false);
  };

  return {
    /** Answers whether it has opened the dialog; with `force` it does so for any failure. */
    handleBlockchainErrors(error: unknown, force = false): boolean {
      if (!force && !explain(error)) return false;
      onShow?.();
      setFailure(error);
      setIsVisible(true);
      return true;
    },
    renderBlockchainErrorsModal: () => (
      <CustomModal
        isVisible={isVisible}
        icon={<ImageZolvard type="redX" />}
        titleText={t(explanation?.[0] ?? 'general.errors.error.title')}
        infoText={explanation ? t(explanation[1]) : failure instanceof Error ? failure.message : String(failure)}
        firstButtonText={t('checkout.try')}
        onFirstButtonClick={close}
        secondButtonText={t('checkout.cancel')}
        onSecondButtonClick={close}
      />
    ),
  };
}
