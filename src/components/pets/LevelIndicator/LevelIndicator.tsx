import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { Bar } from '@/components/controls/Bar/Bar';
import { Figure } from '@/components/controls/Figure/Figure';
import { Icon } from '@/components/controls/Icon/Icon';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  level: number;
  /** How much of the level is done, in percent. */
  fillAmount: number;
  /** Keeps the light theme's colours in the dark theme too. */
  isOneColor?: boolean;
} & (
  | { fullView?: false; height?: number }
  | {
      /** With the experience under the bar. */
      fullView: true;
      showLevelIndicator?: boolean;
      /** Without it, only the level is named. */
      experience?: number;
      maxExperience?: number;
      withIcon?: boolean;
      iconSize?: number;
      fromModal?: boolean;
      xpStyles?: StyleProp<TextStyle>;
    }
);

export function LevelIndicator({ level, fillAmount, isOneColor, ...props }: Props) {
  const styles = useThemedStyles(createStyles, isOneColor);
  const bar = (height: number) => (
    <View
      role="progressbar"
      aria-label={`LVL ${level}`}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={fillAmount}
    >
      <Bar percent={fillAmount} color={styles.fill.color} height={height} style={styles.track} />
    </View>
  );

  if (!props.fullView) {
    return (
      <View style={styles.row}>
        <View style={styles.bar}>{bar(props.height ?? 8)}</View>
        <Figure style={styles.compactLevel}>{`LVL ${level}`}</Figure>
      </View>
    );
  }

  const {
    showLevelIndicator = true,
    experience,
    maxExperience,
    withIcon = true,
    iconSize,
    fromModal,
    xpStyles,
  } = props;
  const done = fillAmount === 100 && styles.reached;
  return (
    <View>
      {showLevelIndicator && <View style={fromModal ? styles.sheetBar : styles.fullBar}>{bar(12)}</View>}
      <View style={[styles.row, styles.apart]}>
        <View style={styles.row}>
          {withIcon && <Icon name="level" size={iconSize} />}
          <Figure style={[styles.level, withIcon && styles.besideIcon]}>{`LVL ${level}`}</Figure>
        </View>
        {experience !== undefined && (
          <Text style={[styles.experience, xpStyles]}>
            <Figure style={[Boolean(experience) && styles.reached, done, xpStyles]}>{experience}</Figure>
            {Boolean(maxExperience) && <Text style={[done, xpStyles]}>{` / ${maxExperience} `}</Text>}
            XP
          </Text>
        )}
      </View>
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { text, levelProgress, levelIndicatorBackGround, levelIndicatorFillColor } = themePalettes[theme];
  const bold = font({ size: 13, height: 18, weight: '700' });
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    apart: { justifyContent: 'space-between' },
    bar: { flex: 1 },
    fullBar: { marginBottom: verticalScale(6) },
    sheetBar: { marginBottom: verticalScale(18) },
    track: { backgroundColor: levelIndicatorBackGround },
    fill: { color: levelIndicatorFillColor },
    compactLevel: { ...bold, marginLeft: scale(6), color: text.secondary },
    level: { ...bold, color: text.warning },
    besideIcon: { marginLeft: scale(4) },
    experience: {
      ...font({ size: 13, height: 18, weight: '600' }),
      textTransform: 'uppercase',
      color: levelProgress.low,
    },
    reached: { ...bold, color: text.accent },
  });
};
