import { CustomModal } from '@/components/CustomModal/CustomModal';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { OverlayAnimation } from './OverlayAnimation';

export function NoNetworkConnectionState() {
  const { t } = useTexts();
  const { isVisible, close } = useVisibleHook(true);
  return (
    <CustomModal
      isVisible={isVisible}
      icon={<OverlayAnimation animation="cry" />}
      titleText={t('AppState.NoNetworkConnectionState.title')}
      infoText={t('AppState.NoNetworkConnectionState.text')}
      firstButtonText={t('AppState.NoNetworkConnectionState.button')}
      onFirstButtonClick={close}
    />
  );
}
