import Picture from '@assets/scenes/modal-what-is-health.svg';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { CardFeatureInfo } from '@/components/controls/CardFeatureInfo/CardFeatureInfo';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { useTexts } from '@/i18n/useTexts';
import { Coin } from '@/utils/coins';

type Props = {
  isVisible: boolean;
  closeModal: () => void;
  /** Follows the closing of the sheet by its button. */
  onPress?: () => void;
  showButton?: boolean;
};

export function ModalWhatIsHealth({ isVisible, closeModal, onPress, showButton = false }: Props) {
  const { t } = useTexts();
  return (
    <ExplanationSheet
      isVisible={isVisible}
      closeModal={closeModal}
      modalHeight={700}
      picture={<Picture />}
      title={t('detailedPet.health.modalWhatIsHealth.title')}
      text={t('detailedPet.health.modalWhatIsHealth.text')}
      buttons={
        showButton && (
          <ButtonsBottom
            safe
            title={t('detailedPet.health.buttonFeed')}
            onPress={() => {
              closeModal();
              onPress?.();
            }}
          />
        )
      }
    >
      <CardFeatureInfo
        icon={<CoinIcon slug={Coin.vzlvp} size={44} />}
        title={t('detailedPet.health.modalWhatIsHealth.card.title')}
        text={t('detailedPet.health.modalWhatIsHealth.card.text')}
      />
    </ExplanationSheet>
  );
}
