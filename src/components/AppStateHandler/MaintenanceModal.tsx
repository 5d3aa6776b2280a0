import { CustomModal } from '@/components/CustomModal/CustomModal';
import { useTexts } from '@/i18n/useTexts';
import { OverlayAnimation } from './OverlayAnimation';

type Props = {
  isVisible: boolean;
  setIsVisible?: (value: boolean) => void;
  /** Without it, only the server ends the dialog. */
  canClose?: boolean;
};

export function MaintenanceModal({ isVisible, setIsVisible, canClose = false }: Props) {
  const { t } = useTexts();
  return (
    <CustomModal
      isVisible={isVisible}
      icon={<OverlayAnimation animation="maintenance" isShifted />}
      titleText={t('AppState.FullMaintenanceState.title')}
      infoText={t('AppState.FullMaintenanceState.text')}
      firstButtonText={canClose ? t('general.ok') : undefined}
      onFirstButtonClick={() => setIsVisible?.(false)}
    />
  );
}
