import Priority from '@assets/scenes/play-pet-order-priority.svg';
import Picture from '@assets/scenes/play-pet-order-sheet.svg';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { CardFeatureInfo } from '@/components/controls/CardFeatureInfo/CardFeatureInfo';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { useTexts } from '@/i18n/useTexts';

type Props = { isVisible: boolean; onClose: () => void; onAction: () => void };

/** Why the order of the pets matters. */
export function ModalNftToPlayInfo({ isVisible, onClose, onAction }: Props) {
  const { t } = useTexts();
  return (
    <ExplanationSheet
      isVisible={isVisible}
      closeModal={onClose}
      modalHeight={750}
      picture={<Picture />}
      title={t('howTo.petOrderId.title')}
      text={t('howTo.petOrderId.text')}
      buttons={<ButtonsBottom safe title={t('howTo.petOrderId.button')} onPress={onAction} />}
    >
      <CardFeatureInfo
        title={t('howTo.petOrderId.cardFeatureInfo.title')}
        text={t('howTo.petOrderId.cardFeatureInfo.text')}
        icon={<Priority />}
      />
    </ExplanationSheet>
  );
}
