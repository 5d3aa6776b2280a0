import Animated from 'react-native-reanimated';
import { stylesAbsoluteFullImage } from '@/theme/styles';
import { ImageLoader } from './ImageLoader';
import { LoadingBar } from './LoadingBar';
import { SplashPicture } from './SplashPicture';

const LAYER_TIME = 1500;

export type SplashSceneProps = {
  /** Nothing covers the picture any more. */
  isNativeHidden: boolean;
  /** Only the pictures are waited for. */
  isAppLoaded: boolean;
  isLeaving: boolean;
  /** What keeps the player waiting. */
  notice: string | undefined;
  fadeTime: number;
  onPicture: () => void;
  onLayers: () => void;
};

export const SplashScene = ({ isNativeHidden, isLeaving, notice, fadeTime, onPicture, onLayers }: SplashSceneProps) => (
  <Animated.View
    testID="splash"
    aria-hidden={!notice}
    style={[
      stylesAbsoluteFullImage(),
      {
        pointerEvents: 'none',
        opacity: isLeaving ? 0 : 1,
        transitionProperty: 'opacity',
        transitionDuration: fadeTime,
      },
    ]}
  >
    <SplashPicture name="splash" onLoad={onPicture} />
    {isNativeHidden && (
      <>
        <ImageLoader name="sheets" duration={LAYER_TIME} />
        <ImageLoader name="clouds" duration={LAYER_TIME} />
        <ImageLoader name="flakes" duration={LAYER_TIME} onLoadEnd={onLayers} />
      </>
    )}
    {notice && <LoadingBar text={notice} percent={100} />}
  </Animated.View>
);
