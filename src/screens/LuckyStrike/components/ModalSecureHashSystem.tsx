import Picture from '@assets/scenes/lucky-strike-secure-code-sheet.svg';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { useTexts } from '@/i18n/useTexts';

/** Explains the codes of the tickets. */
export function ModalSecureHashSystem({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const { t } = useTexts();
  return (
    <ExplanationSheet
      isVisible={isVisible}
      closeModal={onClose}
      modalHeight={500}
      picture={<Picture />}
      title={t('HomeScreen.LuckyStrike.HashSecuritySystem.title')}
      text={t('HomeScreen.LuckyStrike.HashSecuritySystem.text')}
    />
  );
}
