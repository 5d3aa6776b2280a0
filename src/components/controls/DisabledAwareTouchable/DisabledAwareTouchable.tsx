import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

/** While disabled it still takes the touch, so that nothing beneath it is pressed. */
export function DisabledAwareTouchable({ disabled, onPress, activeOpacity, ...touchable }: TouchableOpacityProps) {
  return (
    <TouchableOpacity
      {...touchable}
      aria-disabled={disabled ?? undefined}
      activeOpacity={disabled ? 1 : activeOpacity}
      onPress={disabled ? () => {} : onPress}
    />
  );
}
