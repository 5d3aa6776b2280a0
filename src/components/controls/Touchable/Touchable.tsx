import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

type Props = Omit<PressableProps, 'style'> & { style?: StyleProp<ViewStyle> };

/** A button of any looks, which fades while it is pressed. */
export function Touchable({ style, ...pressable }: Props) {
  return <Pressable role="button" {...pressable} style={({ pressed }) => [style, pressed && { opacity: 0.7 }]} />;
}
