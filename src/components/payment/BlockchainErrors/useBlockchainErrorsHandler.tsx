import { useEffect, useEffectEvent, useState } from 'react';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { useTexts } from '@/i18n/useTexts';
import { explain, isTold } from '@/providers/errors/explain';
import { PendingChargeError } from '@/providers/WalletProvider/WalletError';
import { usePurchases } from '@/providers/WalletProvider/WalletProvider';

/** Tells the player why a payment from the wallet wasn't made; both buttons of its dialog only close it. */
export function useBlockchainErrorsHandler(onShow?: () => void, onClose?: () => void) {
  const { t } = useTexts();
  const [isVisible, setIsVisible] = useState(false);
  const [failure, setFailure] = useState<unknown>();
  const explanation = explain(failure);

  // A payment whose screen was left meanwhile is told of by a notice: nobody sees this dialog then.
  const { acknowledgePayment, endedCharge } = usePurchases();
  const acknowledge = useEffectEvent(() => acknowledgePayment((failure ?? {}) as { key?: number }));
  useEffect(() => {
    if (isVisible) void acknowledge();
  }, [isVisible]);

  const close = () => {
    onClose?.();
    setIsVisible(false);
  };

  // The notice that this dialog has promised takes its place.
  const isOver = isVisible && failure instanceof PendingChargeError && failure.id === endedCharge?.id;
  const giveWay = useEffectEvent(close);
  useEffect(() => {
    if (isOver) giveWay();
  }, [isOver]);

  return {
    /** Answers whether the player knows now; with `force` it does so for any failure. */
    handleBlockchainErrors(error: unknown, force = false): boolean {
      if (isTold(error)) return true;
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
