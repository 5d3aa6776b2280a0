import { StyleSheet, View } from 'react-native';
import { CapturableImage } from '@/platform/capturableImage';
import { isWeb } from '@/utils/env';

/** Browsers blur more widely for the same number. */
const RADIUS = isWeb ? 60 : 200;
/** Towards its edges, a browser's blur lets through what lies behind: they stay outside. */
const OUTSIDE = isWeb ? -3 * RADIUS : 0;

/** Fills its parent with a blurred picture. */
export function ImageBackgroundBlur({ source }: { source: string }) {
  return (
    <View style={styles.picture}>
      <CapturableImage source={source} blurRadius={RADIUS} />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: OUTSIDE, bottom: OUTSIDE, left: OUTSIDE, right: OUTSIDE },
});
