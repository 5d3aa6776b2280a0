import { useRef } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

export type SwipeDirection = 'down' | 'right';

const START = 10;
const COMPLETE = 100;

type Travel = Record<SwipeDirection, number>;

/** Lets a finger push a view away; from 100 points on `onSwipe` is called, otherwise the view comes back. */
export function useSwipe(
  directions: readonly SwipeDirection[],
  canStart: (direction: SwipeDirection) => boolean,
  onSwipe: () => void,
) {
  const right = useSharedValue(0);
  const down = useSharedValue(0);
  const touch = useRef({ x: 0, y: 0, direction: undefined as SwipeDirection | undefined });

  const travel = ({ nativeEvent }: GestureResponderEvent): Travel => ({
    right: nativeEvent.pageX - touch.current.x,
    down: nativeEvent.pageY - touch.current.y,
  });
  const comeBack = () => {
    right.set(withTiming(0));
    down.set(withTiming(0));
  };

  const handlers: ViewProps = {
    onStartShouldSetResponderCapture: ({ nativeEvent }) => {
      touch.current = { x: nativeEvent.pageX, y: nativeEvent.pageY, direction: undefined };
      return false;
    },
    onMoveShouldSetResponder: event => {
      const moved = travel(event);
      const direction = Math.abs(moved.right) > Math.abs(moved.down) ? 'right' : 'down';
      if (moved[direction] <= START || !directions.includes(direction) || !canStart(direction)) return false;
      touch.current.direction = direction;
      return true;
    },
    onResponderMove: event => {
      const { direction } = touch.current;
      if (direction) (direction === 'right' ? right : down).set(Math.max(0, travel(event)[direction]));
    },
    onResponderRelease: event => {
      const { direction } = touch.current;
      if (direction && travel(event)[direction] >= COMPLETE) onSwipe();
      comeBack();
    },
    onResponderTerminate: comeBack,
  };
  const style = useAnimatedStyle(() => ({ transform: [{ translateX: right.get() }, { translateY: down.get() }] }));
  return { handlers, style };
}
