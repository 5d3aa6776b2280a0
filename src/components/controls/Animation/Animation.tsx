import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { type AnimationName, animations } from './animations';
import { Player, preparePlayer } from './Player';

export type AnimationProps = {
  animation: AnimationName;
  style?: StyleProp<ViewStyle>;
  isPlaying?: boolean;
};

/** Fetches an animation that must show even without a connection. */
export const prepareAnimation = (name: AnimationName) => Promise.allSettled([animations[name].load(), preparePlayer()]);

/** Plays a prepared animation, or stands still for those who want no motion. It is a square: a width is enough. */
export function Animation({ animation, style, isPlaying = true }: AnimationProps) {
  const [shown, setShown] = useState<{ name: AnimationName; film: object }>();
  const { load, speed } = animations[animation];
  const isStill = useReducedMotion();

  useEffect(() => {
    let isCurrent = true;
    load().then(
      file => isCurrent && setShown({ name: animation, film: file.default }),
      () => {}, // offline: the place stays empty
    );
    return () => {
      isCurrent = false;
    };
  }, [animation, load]);

  return (
    <View aria-hidden style={[styles.square, style]}>
      {shown?.name === animation && <Player film={shown.film} speed={speed} isPlaying={isPlaying && !isStill} />}
    </View>
  );
}

const styles = StyleSheet.create({ square: { aspectRatio: 1 } });
