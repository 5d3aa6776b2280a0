import Picture from '@assets/scenes/modal-what-is-age.svg';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { RestoringDiscount } from '@/components/pets/PetCare/RestoringDiscount';
import { useTexts } from '@/i18n/useTexts';

type Props = { isVisible: boolean; closeModal: () => void };

export function ModalWhatIsAge({ isVisible, closeModal }: Props) {
  const { t } = useTexts();
  return (
    <ExplanationSheet
      isVisible={isVisible}
      closeModal={closeModal}
      modalHeight="90%"
      picture={<Picture />}
      title={t('detailedPet.age.modalWhatIsAge.title')}
      text={t('detailedPet.age.modalWhatIsAge.text')}
    >
      <RestoringDiscount />
    </ExplanationSheet>
  );
}
