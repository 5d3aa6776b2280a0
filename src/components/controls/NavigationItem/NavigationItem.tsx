import { type PressableProps, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { useHaptic } from '@/hooks/useHaptic';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = Omit<PressableProps, 'style' | 'children' | 'onPress'> & {
  title?: string;
  isActive?: boolean;
  /** A value to choose, and no way to another screen. */
  isChoice?: boolean;
  onPress?: () => void;
  /** Keeps the light theme's colours in the dark theme too. */
  oneColor?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
};

/** One pill of a switcher. */
export function NavigationItem({
  title,
  isActive = false,
  isChoice = false,
  onPress,
  oneColor = false,
  containerStyles,
  ...pressable
}: Props) {
  const styles = useThemedStyles(createStyles, oneColor);
  const { triggerLight } = useHaptic();
  return (
    <Touchable
      {...pressable}
      {...(isChoice ? { role: 'radio', 'aria-checked': isActive } : { role: 'tab', 'aria-selected': isActive })}
      onPress={() => {
        if (!isChoice) void triggerLight();
        onPress?.();
      }}
      style={[styles.item, isActive && styles.activeItem, containerStyles]}
    >
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.title, isActive && styles.activeTitle]}>
        {title}
      </Text>
    </Touchable>
  );
}

const createStyles = (theme: ThemeName) => {
  const { background, backgroundSelectable, border, text } = themePalettes[theme];
  return StyleSheet.create({
    item: {
      flexShrink: 1,
      paddingHorizontal: scale(8),
      paddingVertical: verticalScale(2),
      borderWidth: 1,
      borderRadius: 1000,
      borderColor: background,
    },
    activeItem: { borderColor: border.accent, backgroundColor: backgroundSelectable },
    title: { ...font({ size: 14, height: 20, weight: '700' }), textAlign: 'center', color: text.secondary },
    activeTitle: { color: text.accent },
  });
};
