import { useState } from 'react';
import { ImageZolvard, type ZolvardImageType } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { useTexts } from '@/i18n/useTexts';
import { waitForToast } from '@/utils/delays';

/** An are-you-sure dialog, which the screen opens and places with `renderItem`. */
export function useConfirmationModal(title?: string, text?: string, type: ZolvardImageType = 'success') {
  const { t } = useTexts();
  const [isVisibleModalConfirm, setIsVisibleModalConfirm] = useState(false);

  const renderItem = (onConfirm: () => unknown, onCancel?: () => void) => (
    <CustomModal
      isVisible={isVisibleModalConfirm}
      icon={<ImageZolvard type={type} />}
      titleText={title ?? t('modal.confirmation.title')}
      infoText={text ?? t('modal.confirmation.text')}
      firstButtonText={t('modal.confirmation.yes')}
      onFirstButtonClick={async () => {
        setIsVisibleModalConfirm(false);
        await waitForToast();
        await onConfirm();
      }}
      secondButtonText={t('modal.confirmation.cancel')}
      onSecondButtonClick={() => {
        setIsVisibleModalConfirm(false);
        onCancel?.();
      }}
    />
  );
  return { isVisibleModalConfirm, setIsVisibleModalConfirm, renderItem };
}
