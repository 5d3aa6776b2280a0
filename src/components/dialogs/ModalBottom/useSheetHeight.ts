import { useEffect, useRef } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';
import { cancelAnimation, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { heightToNumber, heightWithin, restingHeight, type SheetHeight } from './heights';

const ANIMATION = { duration: 600 };
/** So far down the handle closes a sheet that doesn't snap. */
const COMPLETE = 100;

type Options = {
  isVisible: boolean;
  modalHeight: SheetHeight;
  /** What the keyboard leaves free. */
  room: number;
  /** The sheet closes when it is let go nearer to the bottom. */
  snaps: boolean;
  onClose: () => void;
};

/** The height of a sheet, which the player can change by its handle. */
export function useSheetHeight({ isVisible, modalHeight, room, snaps, onClose }: Options) {
  const { windowHeight } = useDimensions();
  const normal = heightWithin(room, modalHeight, windowHeight);
  const height = useSharedValue(normal);
  /** The height that the player gave the sheet, until it closes. */
  const chosen = useRef<number>(undefined);
  const touch = useRef({ y: 0, height: 0 });

  useEffect(() => {
    if (!isVisible) {
      chosen.current = undefined;
      return;
    }
    height.set(withTiming(heightWithin(room, chosen.current ?? modalHeight, windowHeight), ANIMATION));
    return () => cancelAnimation(height);
  }, [isVisible, room, modalHeight, windowHeight, height]);

  const letGo = ({ nativeEvent }: GestureResponderEvent) => {
    const full = heightToNumber(modalHeight, windowHeight);
    const rest = restingHeight(height.get(), { room, normal, full, snaps });
    chosen.current = rest > normal ? rest : undefined;
    height.set(
      withTiming(rest, ANIMATION, finished => {
        if (finished && rest === 0) scheduleOnRN(onClose);
      }),
    );
    if (!snaps && nativeEvent.pageY - touch.current.y >= COMPLETE) onClose();
  };

  const handle: ViewProps = {
    onStartShouldSetResponder: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant: ({ nativeEvent }) => {
      touch.current = { y: nativeEvent.pageY, height: height.get() };
    },
    onResponderMove: ({ nativeEvent }) => height.set(touch.current.height + touch.current.y - nativeEvent.pageY),
    onResponderRelease: letGo,
  };
  const style = useAnimatedStyle(() => ({ height: height.get() }));
  return { handle, style };
}
