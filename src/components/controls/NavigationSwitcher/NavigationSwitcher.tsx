import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NavigationItem } from '@/components/controls/NavigationItem/NavigationItem';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props<Id extends string> = {
  items: { id: Id; title: string }[];
  /** The item of the screen that shows the switcher; it keeps no choice of its own. */
  current?: Id;
  /** Called for every item but the current one, which counts in a choice. */
  onSelect: (id: Id) => void;
  /** Sets a value, and leads nowhere. */
  isChoice?: boolean;
  /** Fills the line, with items of equal width where there is room. */
  isWide?: boolean;
  disabled?: boolean;
  oneColor?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Leads from one sibling screen to another, or chooses one of few values: a raised row of pills. */
export function NavigationSwitcher<Id extends string>({
  items,
  current,
  onSelect,
  isChoice = false,
  isWide = false,
  disabled,
  oneColor = false,
  containerStyle,
}: Props<Id>) {
  const styles = useThemedStyles(createStyles, oneColor);
  const { isSmallLayout } = useDimensions();
  const isTight = isSmallLayout || items.length > 3; // titles of equal width would be cut
  return (
    <View role={isChoice ? 'radiogroup' : 'tablist'} style={[styles.plate, !isWide && styles.narrow, containerStyle]}>
      <View style={styles.row}>
        {items.map(({ id, title }) => (
          <NavigationItem
            key={id}
            title={title}
            isActive={id === current}
            isChoice={isChoice}
            disabled={disabled}
            oneColor={oneColor}
            onPress={() => {
              if (isChoice || id !== current) onSelect(id);
            }}
            containerStyles={isWide && (isTight ? styles.fittingItem : styles.wideItem)}
          />
        ))}
      </View>
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { elementsBackground, elementsBorder, shadowColor } = themePalettes[theme].navigationBar;
  return StyleSheet.create({
    plate: { paddingBottom: 3, borderRadius: 1000, backgroundColor: shadowColor },
    narrow: { alignSelf: 'center', maxWidth: '100%' },
    row: {
      flexDirection: 'row',
      paddingHorizontal: scale(4),
      paddingVertical: verticalScale(3),
      borderWidth: 1,
      borderRadius: 1000,
      borderColor: elementsBorder,
      backgroundColor: elementsBackground,
    },
    wideItem: { flex: 1, paddingHorizontal: scale(2) },
    fittingItem: { flexGrow: 1, paddingHorizontal: scale(2) },
  });
};
