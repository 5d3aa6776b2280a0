import Picture from '@assets/scenes/home-game-coming-soon.svg';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { useTexts } from '@/i18n/useTexts';

export function ModalGameComingSoon({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const { t } = useTexts();
  return (
    <ExplanationSheet
      isVisible={isVisible}
      closeModal={onClose}
      modalHeight={600}
      picture={<Picture />}
      title={t('HomeScreen.ModalGameComingSoon.title')}
      text={t('HomeScreen.ModalGameComingSoon.text')}
      buttons={<ButtonsBottom safe title={t('general.BUTTONS.playPvpGames')} onPress={onClose} />}
    />
  );
}
