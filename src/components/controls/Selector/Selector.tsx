import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/components/controls/Icon/Icon';
import { AT_ONCE, Raised } from '@/components/controls/Raised/Raised';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useChoicePress } from '@/hooks/useChoicePress';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  onPress: () => void;
  text?: string;
  /** Drawn in the text's place. */
  content?: ReactNode;
  /** The sheet that the press opens. */
  children?: ReactNode;
  iconName?: IconName;
  maxWidth?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A pill that shows the present choice and opens the others. */
export function Selector({
  onPress,
  text,
  content,
  children,
  iconName = 'arrowDropDown',
  maxWidth,
  containerStyle,
}: Props) {
  const themed = useThemedStyles(createStyles);
  return (
    <>
      <Touchable aria-haspopup="dialog" onPress={onPress} style={[themed.pill, containerStyle]}>
        {content ?? (
          <TypoText type="SUBHEAD_SMALL_BOLD" numberOfLines={1} additionalStyles={[styles.text, { maxWidth }]}>
            {text}
          </TypoText>
        )}
        <Icon name={iconName} size={16} color="secondary" />
      </Touchable>
      {children}
    </>
  );
}

type ItemProps = {
  /** Of the latter, several can be chosen. */
  role?: 'radio' | 'checkbox';
  isSelected: boolean;
  handleSelect: () => void;
  text?: string;
  /** Drawn in the text's place. */
  children?: ReactNode;
};

/** One choice of a selection sheet. */
export function SelectorItem({ role = 'radio', isSelected, handleSelect, text, children }: ItemProps) {
  const themed = useThemedStyles(createStyles);
  const choose = useChoicePress(handleSelect);
  return (
    <Touchable {...AT_ONCE} role={role} aria-checked={isSelected} onPress={choose} style={styles.place}>
      {({ pressed }) => (
        <Raised
          isPressed={pressed}
          lip={LIP}
          lipStyle={[themed.lip, isSelected && themed.selectedLip]}
          style={[themed.item, isSelected && themed.selectedItem]}
        >
          {children ?? <TypoText type="SUBHEAD_BIG_BOLD">{text}</TypoText>}
        </Raised>
      )}
    </Touchable>
  );
}

const LIP = verticalScale(4);

const styles = StyleSheet.create({
  text: { textTransform: 'capitalize' },
  // The lip hangs out of the item's place.
  place: { marginBottom: -LIP },
});

const createStyles = (theme: ThemeName) => {
  const { background, border, shadow } = themePalettes[theme];
  return StyleSheet.create({
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scale(8),
      paddingVertical: verticalScale(8),
      paddingHorizontal: scale(16),
      borderWidth: 1,
      borderColor: border.primary,
      borderRadius: 100,
      backgroundColor: background,
    },
    item: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scale(12),
      padding: scale(16),
      borderWidth: 1,
      borderColor: border.primary,
      borderRadius: scale(12),
      backgroundColor: background,
    },
    selectedItem: { borderColor: border.accent },
    lip: { borderRadius: scale(12), backgroundColor: shadow.default },
    selectedLip: { backgroundColor: shadow.selected },
  });
};
