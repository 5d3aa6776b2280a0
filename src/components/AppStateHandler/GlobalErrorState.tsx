import { StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomModal } from '@/components/CustomModal/CustomModal';
import { useTexts } from '@/i18n/useTexts';
import { SplashPicture } from '@/providers/AppLoadingProvider/SplashPicture';
import { isDesktop, isWeb } from '@/utils/env';
import { OverlayAnimation } from './OverlayAnimation';

/** An outage that nobody planned: nothing of the app shows through. */
export function GlobalErrorState() {
  const { t } = useTexts();
  return (
    <>
      <View style={styles.picture}>
        <SplashPicture name={isDesktop ? 'splash' : 'splashFull'} />
      </View>
      <CustomModal
        isVisible
        icon={<OverlayAnimation animation="maintenance" isShifted />}
        titleText={t('AppState.GlobalErrorState.title')}
        infoText={t('AppState.GlobalErrorState.text')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  picture: {
    // On a desktop it reaches beyond the app's column.
    position: isWeb ? ('fixed' as ViewStyle['position']) : 'absolute',
    inset: 0,
    backgroundColor: '#bde8f7',
  },
});
