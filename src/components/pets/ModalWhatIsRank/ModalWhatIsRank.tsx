import Picture from '@assets/scenes/modal-what-is-rank.svg';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { useTexts } from '@/i18n/useTexts';

type Props = {
  isVisible: boolean;
  closeModal: () => void;
  /** Leads to the ranks; the caller closes the sheet. */
  actionModal: () => void;
  /** Whether the button speaks of all ranks, or of those that can be minted. */
  buttonAllRanks?: boolean;
};

export function ModalWhatIsRank({ isVisible, closeModal, actionModal, buttonAllRanks = false }: Props) {
  const { t } = useTexts();
  return (
    <ExplanationSheet
      isVisible={isVisible}
      closeModal={closeModal}
      modalHeight="85%"
      picture={<Picture />}
      title={t('ranks.modalWhatIsRank.title')}
      text={t('ranks.modalWhatIsRank.text')}
      buttons={
        <ButtonsBottom
          safe
          title={t(buttonAllRanks ? 'ranks.modalWhatIsRank.buttonAll' : 'ranks.modalWhatIsRank.buttonAvailable')}
          onPress={actionModal}
        />
      }
    />
  );
}
