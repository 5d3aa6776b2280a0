/*
 * Draws one pill that can be ticked, with an optional second text in the secondary colour after
 * the title. It keeps no state: the parent passes in whether it is selected, receives the press
 * and passes the new value back on a later render.
 */
import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { useChoicePress } from '@/hooks/useChoicePress';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

/**
 * `onPress` carries no value, so the caller binds the choice it stands for and decides whether a
 * press selects or clears it.
 */
type Props = { title: string; additionalTitle?: string; isSelected: boolean; onPress: () => void };

/** One choice of a filter; pressed again, it is taken back. */
export function DropdownItem({ title, additionalTitle, isSelected, onPress }: Props) {
  const styles = useThemedStyles(createStyles);
  const choose = useChoicePress(onPress);
  // The second text is nested in the first, so both wrap as one run of text; the caller supplies
  // any space between them.
  return (
    <Touchable
      role="checkbox"
      aria-checked={isSelected}
      onPress={choose}
      style={[styles.pill, isSelected && styles.selected]}
    >
      <Text style={styles.title}>
        {title}
        {additionalTitle && <Text style={styles.additional}>{additionalTitle}</Text>}
      </Text>
    </Touchable>
  );
}

const createStyles = (theme: ThemeName) => {
  const { backgroundSelectable, border, text } = themePalettes[theme];
  return StyleSheet.create({
    pill: {
      paddingHorizontal: scale(12),
      paddingVertical: verticalScale(8),
      borderWidth: 1,
      borderRadius: 100,
      borderColor: border.primary,
    },
    selected: { borderColor: border.accent, backgroundColor: backgroundSelectable },
    title: { ...font({ size: 14, height: 20, weight: '600' }), color: text.primary },
    additional: { color: text.secondary },
  });
};
