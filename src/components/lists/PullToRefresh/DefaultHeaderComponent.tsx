import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import type { LoadingHeader } from './useLoadingHeader';

type Props = Pick<LoadingHeader, 'isOpen' | 'room'> & { textLoading: string; children: ReactNode };

/** Above the content: what a pull does, out of sight until the content is pulled down, or the running reload. */
export function DefaultHeaderComponent({ isOpen, room, textLoading, children }: Props) {
  const height = useAnimatedStyle(() => ({ height: room.get() }));
  return (
    <Animated.View style={height}>
      {isOpen ? (
        <Animated.View style={[styles.loading, appearing]}>
          <LoadingComponent text={textLoading} imageStyles={styles.picture} />
        </Animated.View>
      ) : (
        <View style={styles.pull}>{children}</View>
      )}
    </Animated.View>
  );
}

// Outside the sheet, which in the browser knows no such styles.
const appearing = { animationName: { from: { opacity: 0 } }, animationDuration: 100 } as object;

const styles = StyleSheet.create({
  loading: {
    position: 'absolute',
    top: 10,
    left: 0,
    right: 0,
  },
  picture: { width: 40, marginBottom: 4 },
  pull: { position: 'absolute', bottom: 12, left: 0, right: 0, pointerEvents: 'none' },
});
