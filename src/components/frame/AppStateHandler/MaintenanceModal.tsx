import { useTexts } from '@/i18n/useTexts';
import { OverlayModal } from './OverlayModal';

type Props = {
  isVisible: boolean;
  setIsVisible?: (value: boolean) => void;
  /** Without it, only the server ends the dialog. */
  canClose?: boolean;
};

export function MaintenanceModal({ isVisible, setIsVisible, canClose = false }: Props) {
  const { t } = useTexts();
  return (
    <OverlayModal
      isVisible={isVisible}
      animation="maintenance"
      titleText={t('AppState.FullMaintenanceState.title')}
      infoText={t('AppState.FullMaintenanceState.text')}
      firstButtonText={canClose ? t('general.ok') : undefined}
      onFirstButtonClick={() => setIsVisible?.(false)}
    />
  );
}
