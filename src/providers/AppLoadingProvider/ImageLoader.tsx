import { useEffect, useState } from 'react';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { stylesAbsoluteFullImage } from '@/theme/styles';
import { SplashPicture, type SplashPictureProps } from './SplashPicture';

type Props = { name: SplashPictureProps['name']; duration?: number; onLoadEnd?: () => void };

/** A picture that fades in once it has loaded. */
export function ImageLoader({ name, duration = 2000, onLoadEnd }: Props) {
  const [isLoaded, setIsLoaded] = useState(false);
  const isStill = useReducedMotion();

  // A timer rather than the end of the animation, which a hidden page puts off.
  useEffect(() => {
    if (!isLoaded || !onLoadEnd) return;
    const timer = setTimeout(onLoadEnd, duration);
    return () => clearTimeout(timer);
  }, [isLoaded, duration, onLoadEnd]);

  return (
    <Animated.View
      style={[
        stylesAbsoluteFullImage(),
        {
          opacity: isLoaded ? 1 : 0,
          transform: [{ scaleX: isLoaded || isStill ? 1 : 1.2 }],
          transitionProperty: ['opacity', 'transform'],
          transitionDuration: duration,
        },
      ]}
    >
      <SplashPicture name={name} onLoad={() => setIsLoaded(true)} />
    </Animated.View>
  );
}
