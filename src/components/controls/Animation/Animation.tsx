import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useIsInFront } from '@/hooks/useIsInFront';
import { useIsWatched } from '@/hooks/useIsWatched';
import { type AnimationName, animations } from './animations';
import { Player, preparePlayer } from './Player';

export type AnimationProps = {
  animation: AnimationName;
  style?: StyleProp<ViewStyle>;
  isPlaying?: boolean;
  /** Says that the game is at work, and would look stuck if it rested. */
  isBusy?: boolean;
  /** Moves beside what matters more, and with fewer pictures a second. */
  isCalm?: boolean;
  /** A picture that stands in its place, and saves fetching it, until it plays. */
  still?: ReactNode;
};

/** Fetches an animation that must show even without a connection. */
export const prepareAnimation = (name: AnimationName) => Promise.allSettled([animations[name].load(), preparePlayer()]);

/**
 * Plays a prepared animation while its screen is in front and somebody is likely to look, or stands still for those who
 * want no motion. It is a square: a width is enough.
 */
export function Animation({
  animation,
  style,
  isPlaying = true,
  isBusy = false,
  isCalm = false,
  still,
}: AnimationProps) {
  const [shown, setShown] = useState<{ name: AnimationName; film: object }>();
  const [drawn, setDrawn] = useState<AnimationName>();
  const { load, speed } = animations[animation];
  const wantsRest = useReducedMotion();
  const isInFront = useIsInFront();
  const isWatched = useIsWatched(!isBusy); // whether it plays or not: Home's games take turns
  const isMoving = isPlaying && (isBusy || isWatched) && !wantsRest;
  const isNeeded = !still || isMoving;

  useEffect(() => {
    if (!isNeeded) return;
    let isCurrent = true;
    load().then(
      file => isCurrent && setShown({ name: animation, film: file.default }),
      () => {}, // offline: the place stays as it is
    );
    return () => {
      isCurrent = false;
    };
  }, [isNeeded, animation, load]);

  return (
    <View aria-hidden style={[styles.square, style]}>
      {drawn !== animation && still}
      {shown?.name === animation && (
        <Player
          film={shown.film}
          speed={speed}
          isPlaying={isMoving && isInFront}
          isCalm={isCalm}
          onDrawn={() => setDrawn(animation)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ square: { aspectRatio: 1 } });
