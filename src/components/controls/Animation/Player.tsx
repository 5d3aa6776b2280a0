import LottieView from 'lottie-react-native';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

export type PlayerProps = {
  film: object;
  speed: number;
  isPlaying: boolean;
  /** Plays beside other things: fewer pictures a second do. */
  isCalm: boolean;
  /** Its first picture shows. */
  onDrawn: () => void;
};

/** Fetches what plays the animations; phones have it. */
export const preparePlayer = async (): Promise<void> => {};

export function Player({ film, speed, isPlaying, onDrawn }: PlayerProps) {
  const view = useRef<LottieView>(null);

  useEffect(() => {
    if (isPlaying) view.current?.resume();
    else view.current?.pause();
  }, [isPlaying]);

  return (
    <LottieView
      ref={view}
      source={film as never}
      speed={speed}
      autoPlay={isPlaying}
      loop
      onAnimationLoaded={onDrawn}
      style={StyleSheet.absoluteFill}
    />
  );
}
