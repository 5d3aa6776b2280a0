import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/controls/Icon/Icon';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  ageDays: number;
  maxAgeDays: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** Keeps the light theme's colours in the dark theme too. */
  isOneColor?: boolean;
};

export function AgeIndicator({ ageDays, maxAgeDays, containerStyle, isOneColor }: Props) {
  const styles = useThemedStyles(createStyles, isOneColor);
  return (
    <View style={[styles.row, containerStyle]}>
      <Icon name="isAgeDead" color={isOneColor ? themePalettes.light.icon.primary : undefined} />
      <Text style={styles.days}>{`${ageDays} / ${maxAgeDays}`}</Text>
    </View>
  );
}

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    days: {
      ...font({ size: 13, height: 18, weight: '700' }),
      marginLeft: scale(4),
      color: themePalettes[theme].text.secondary,
    },
  });
