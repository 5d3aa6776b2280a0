import { CustomModal } from '@/components/CustomModal/CustomModal';
import { useTexts } from '@/i18n/useTexts';
import { SplashPicture } from '@/providers/AppLoadingProvider/SplashPicture';
import { isDesktop } from '@/utils/env';
import { OverlayAnimation } from './OverlayAnimation';

/** An outage that nobody planned: nothing of the app shows through. */
export function GlobalErrorState() {
  const { t } = useTexts();
  return (
    <CustomModal
      isVisible
      backdrop={<SplashPicture name={isDesktop ? 'splash' : 'splashFull'} />}
      icon={<OverlayAnimation animation="maintenance" isShifted />}
      titleText={t('AppState.GlobalErrorState.title')}
      infoText={t('AppState.GlobalErrorState.text')}
    />
  );
}
