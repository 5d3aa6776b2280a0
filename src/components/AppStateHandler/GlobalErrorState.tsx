import Splash from '@assets/splash/splashFull.svg';
import { StyleSheet, View } from 'react-native';
import { CustomModal } from '@/components/CustomModal/CustomModal';
import { useTexts } from '@/i18n/useTexts';
import { OverlayAnimation } from './OverlayAnimation';

/** An outage that nobody planned: nothing of the app shows through. */
export function GlobalErrorState() {
  const { t } = useTexts();
  return (
    <>
      <View style={StyleSheet.absoluteFill}>
        <Splash width="100%" height="100%" preserveAspectRatio="xMidYMid slice" />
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
