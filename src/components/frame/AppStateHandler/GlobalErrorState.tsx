import { useTexts } from '@/i18n/useTexts';
import { SplashPicture } from '@/providers/AppLoadingProvider/SplashPicture';
import { isDesktop } from '@/utils/env';
import { OverlayModal } from './OverlayModal';

/** An outage that nobody planned: nothing of the app shows through. */
export function GlobalErrorState() {
  const { t } = useTexts();
  return (
    <OverlayModal
      isVisible
      backdrop={<SplashPicture name={isDesktop ? 'splash' : 'splashFull'} />}
      animation="maintenance"
      titleText={t('AppState.GlobalErrorState.title')}
      infoText={t('AppState.GlobalErrorState.text')}
    />
  );
}
