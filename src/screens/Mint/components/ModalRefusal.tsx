import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { useTexts } from '@/i18n/useTexts';
import type { Refusal } from '../useMintPetGenerationInfo';

type Props = { refusal: Refusal | undefined; onRetry: () => void; onClose: () => void; onOtherWay: () => void };

/** Tells why the server drew no pet. */
export function ModalRefusal({ refusal, onRetry, onClose, onOtherWay }: Props) {
  const { t } = useTexts();
  return (
    <>
      <CustomModal
        isVisible={refusal === 'maintenance'}
        icon={<ImageZolvard type="attention" />}
        titleText={t('nftSelectGeneration.errors.maintenance.title')}
        infoText={t('nftSelectGeneration.errors.maintenance.text')}
        firstButtonText={t('modal.try')}
        onFirstButtonClick={onRetry}
        secondButtonText={t('modal.cancel')}
        onSecondButtonClick={onClose}
      />
      <CustomModal
        isVisible={refusal === 'noMints'}
        icon={<ImageZolvard type="cry" />}
        titleText={t('aiQuoteInfo.modalErrorNoMints.title')}
        infoText={t('aiQuoteInfo.modalErrorNoMints.text')}
        firstButtonText={t('aiQuoteInfo.modalErrorNoMints.button1')}
        onFirstButtonClick={onOtherWay}
      />
      <CustomModal
        isVisible={refusal === 'overload'}
        icon={<ImageZolvard type="attention" />}
        titleText={t('aiQuoteInfo.modalErrorOverLoad.title')}
        infoText={t('aiQuoteInfo.modalErrorOverLoad.text')}
        firstButtonText={t('aiQuoteInfo.modalErrorOverLoad.button1')}
        onFirstButtonClick={onOtherWay}
      />
    </>
  );
}
