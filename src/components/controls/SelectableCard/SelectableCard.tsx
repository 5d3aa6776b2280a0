import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AT_ONCE, Raised } from '@/components/controls/Raised/Raised';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { useChoicePress } from '@/hooks/useChoicePress';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  /** What a screen reader says, where the content doesn't say it. */
  'aria-label'?: string;
  /** A link leads somewhere in place of being chosen. */
  role?: 'radio' | 'link';
  isSelected: boolean;
  disabled?: boolean;
  /** As high as the tallest of its neighbours. */
  isStretched?: boolean;
  /** Keeps the light theme's colours in the dark theme too. */
  isOneColor?: boolean;
  onPress: () => void;
  onLongPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** One of several things, of which the player takes one. */
export function SelectableCard({
  role = 'radio',
  isSelected,
  disabled = false,
  isStretched = false,
  isOneColor = false,
  onPress,
  style,
  children,
  ...press
}: Props) {
  const styles = useThemedStyles(createStyles, isOneColor);
  const choose = useChoicePress(onPress);
  return (
    <Touchable
      {...AT_ONCE}
      {...press}
      onPress={choose}
      role={role}
      aria-checked={role === 'radio' ? isSelected : undefined}
      disabled={disabled}
      style={[styles.place, isStretched && styles.stretched, disabled && styles.faded]}
    >
      {({ pressed }) => (
        <Raised
          isPressed={pressed}
          lip={LIP}
          lipStyle={[styles.lip, isSelected && styles.selectedLip]}
          style={[styles.card, isSelected && styles.selectedCard, style]}
        >
          {children}
        </Raised>
      )}
    </Touchable>
  );
}

const LIP = verticalScale(4);

const createStyles = (theme: ThemeName) => {
  const colors = themePalettes[theme].petRankItem;
  const round = { borderRadius: moderateScale(12) };
  return StyleSheet.create({
    // The lip hangs out of the card's place.
    place: { marginBottom: -LIP },
    stretched: { flexGrow: 1 },
    lip: { ...round, backgroundColor: colors.shadowColorDefault },
    selectedLip: { backgroundColor: colors.shadowColorSelected },
    card: {
      ...round,
      flexGrow: 1,
      padding: scale(16),
      borderWidth: 1,
      borderColor: colors.borderColorDefault,
      backgroundColor: colors.backgroundDefault,
    },
    selectedCard: { borderColor: colors.borderColorSelected, backgroundColor: colors.backgroundSelected },
    faded: { opacity: 0.7 },
  });
};
