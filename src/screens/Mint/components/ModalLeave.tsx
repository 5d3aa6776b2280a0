import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { useTexts } from '@/i18n/useTexts';

type Props = { isVisible: boolean; actionFirst: () => void; actionSecond: () => void };

/** Asks before the player leaves a pet unfinished: the first action stays, the second leaves. */
export function ModalLeave({ isVisible, actionFirst, actionSecond }: Props) {
  const { t } = useTexts();
  return (
    <CustomModal
      isVisible={isVisible}
      icon={<ImageZolvard type="cry" />}
      titleText={t('modal.mintPetLeave.title')}
      infoText={t('modal.mintPetLeave.text')}
      firstButtonText={t('modal.mintPetLeave.keep')}
      onFirstButtonClick={actionFirst}
      secondButtonText={t('modal.mintPetLeave.leave')}
      onSecondButtonClick={actionSecond}
      onRequestClose={actionFirst}
    />
  );
}
