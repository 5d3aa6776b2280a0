import { type ColorValue, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Bar } from '@/components/controls/Bar/Bar';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { useTheme } from '@/theme/ThemeProvider';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  /** What it measures, for a screen reader. */
  'aria-label'?: string;
  amount: number;
  maxAmount: number;
  progressColor?: ColorValue;
  containerStyle?: StyleProp<ViewStyle>;
  progressStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

function levelOf(percent: number) {
  if (percent > 0 && percent < 25) return 'low';
  return percent >= 25 && percent < 50 ? 'high' : 'full';
}

export function ProgressBar({
  amount,
  maxAmount,
  progressColor,
  containerStyle,
  progressStyle,
  textStyle,
  ...label
}: Props) {
  const { theme } = useTheme();
  const styles = useThemedStyles(createStyles);
  const percent = maxAmount > 0 ? Math.min(Math.max((amount / maxAmount) * 100, 0), 100) : 0;
  const color = progressColor ?? themePalettes[theme].energyProgress[levelOf(percent)];
  const numbers = `${amount} / ${maxAmount}`;
  return (
    <View
      {...label}
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={maxAmount}
      aria-valuenow={amount}
      aria-valuetext={numbers}
      style={[styles.row, containerStyle]}
    >
      <Bar percent={percent} color={color} style={[styles.track, progressStyle]} />
      <Text style={[styles.numbers, textStyle]}>{numbers}</Text>
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const palette = themePalettes[theme];
  return StyleSheet.create({
    row: { width: '100%', flexDirection: 'row', alignItems: 'center' },
    track: { flex: 1, marginRight: scale(8), backgroundColor: palette.energyProgress.background },
    numbers: { ...font({ size: 13, height: 18, weight: '600' }), color: palette.text.secondary },
  });
};
