import { View, type ViewProps } from 'react-native';
import { useFoot } from '@/hooks/useFoot';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { useKeyboard } from '@/providers/KeyboardProvider/KeyboardProvider';
import { verticalScale } from '@/theme/scaling';

type Props = ViewProps & {
  /** Points down to the phone's own buttons, or the edge of the screen. Not for what a frame keeps clear of them. */
  room?: number;
};

/** What stands below all else on a screen or a sheet. No toast covers it. */
export function Foot({ room, style, ...view }: Props) {
  const { safeBottom } = useDimensions();
  const { isKeyboardVisible } = useKeyboard(); // it lies over that edge
  const foot = useFoot();
  return (
    <View
      {...view}
      ref={foot}
      collapsable={false}
      style={[style, room !== undefined && !isKeyboardVisible && { paddingBottom: verticalScale(safeBottom + room) }]}
    />
  );
}
