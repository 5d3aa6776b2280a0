import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { OverlayModal } from './OverlayModal';

export function NoNetworkConnectionState() {
  const { t } = useTexts();
  const { isVisible, close } = useVisibleHook(true);
  return (
    <OverlayModal
      isVisible={isVisible}
      animation="cry"
      titleText={t('AppState.NoNetworkConnectionState.title')}
      infoText={t('AppState.NoNetworkConnectionState.text')}
      firstButtonText={t('AppState.NoNetworkConnectionState.button')}
      onFirstButtonClick={close}
      onRequestClose={close}
    />
  );
}
