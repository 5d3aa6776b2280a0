import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/components/controls/Icon/Icon';
import { AT_ONCE, Raised } from '@/components/controls/Raised/Raised';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { useHaptic } from '@/hooks/useHaptic';
import { usePressGuard } from '@/hooks/usePressGuard';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  title: string;
  iconName?: IconName;
  /** Used when there is no `iconName`. */
  icon?: ReactNode;
  isSelect?: boolean;
  disabled?: boolean;
  /** Drops a press that comes within so many ms after another. */
  debounceTime?: number;
  onPress: () => unknown;
  containerStyle?: StyleProp<ViewStyle>;
};

/** One of a few quick choices that stand in rows: an amount, a number of tickets. */
export function ClickableSelectCard({
  title,
  iconName,
  icon,
  isSelect = false,
  disabled = false,
  debounceTime = 2000,
  onPress,
  containerStyle,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const { triggerHeavy } = useHaptic();
  const counts = usePressGuard(debounceTime);
  const isSelected = isSelect && !disabled;
  return (
    <Touchable
      {...AT_ONCE}
      role="radio"
      aria-checked={isSelected}
      disabled={disabled}
      onPress={() => {
        if (!counts()) return;
        void triggerHeavy();
        onPress();
      }}
      style={[disabled && styles.faded, containerStyle]}
    >
      {({ pressed }) => (
        <Raised
          isPressed={pressed}
          lip={2}
          lipStyle={[styles.lip, isSelected && styles.selectedLip]}
          style={[styles.card, isSelected && styles.selectedCard, pressed && styles.faded]}
        >
          {iconName ? <Icon name={iconName} /> : icon}
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
            {title}
          </Text>
        </Raised>
      )}
    </Touchable>
  );
}

const createStyles = (theme: ThemeName) => {
  const { background, border, shadow, text } = themePalettes[theme];
  const round = { borderRadius: scale(12) };
  return StyleSheet.create({
    lip: { ...round, backgroundColor: shadow.default },
    selectedLip: { backgroundColor: shadow.selected },
    card: {
      ...round,
      flexGrow: 1,
      alignItems: 'center',
      gap: 8,
      paddingVertical: 12,
      paddingHorizontal: 4, // or a caption doesn't fit beside two others
      borderWidth: 1,
      borderColor: border.primary,
      backgroundColor: background,
    },
    selectedCard: { borderColor: border.accent },
    title: { ...font({ size: 13, height: 18, weight: '700' }), textAlign: 'center', color: text.primary },
    faded: { opacity: 0.7 },
  });
};
