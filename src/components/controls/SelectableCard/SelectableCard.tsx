import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  /** What a screen reader says, where the content doesn't say it. */
  'aria-label'?: string;
  isSelected: boolean;
  disabled?: boolean;
  onPress: () => void;
  onLongPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** One of several things, of which the player takes one. */
export function SelectableCard({ isSelected, disabled = false, style, children, ...press }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <Touchable
      {...press}
      role="radio"
      aria-checked={isSelected}
      disabled={disabled}
      style={[styles.card, isSelected && styles.selected, disabled && styles.faded, style]}
    >
      {children}
    </Touchable>
  );
}

const createStyles = (theme: ThemeName) => {
  const colors = themePalettes[theme].petRankItem;
  const look = (background: string, border: string, shadow: string) => ({
    backgroundColor: background,
    borderColor: border,
    boxShadow: `0 ${verticalScale(4)}px 0 ${shadow}`,
  });
  return StyleSheet.create({
    card: {
      padding: scale(16),
      borderWidth: 1,
      borderRadius: moderateScale(12),
      ...look(colors.backgroundDefault, colors.borderColorDefault, colors.shadowColorDefault),
    },
    selected: look(colors.backgroundSelected, colors.borderColorSelected, colors.shadowColorSelected),
    faded: { opacity: 0.7 },
  });
};
