import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/components/controls/Icon/Icon';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

const FULL = 100;
const LOW = 30;

type Props = {
  healthPercentage: number;
  /** Icon and number instead of the bar. */
  badge?: boolean;
  showMaxHealth?: boolean;
  /** Keeps the light theme's colours in the dark theme too. */
  isOneColor?: boolean;
};

export function HealthIndicator({ healthPercentage, badge = false, showMaxHealth = true, isOneColor }: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles, isOneColor);
  if (badge) {
    return (
      <View style={styles.row}>
        <Icon name="health" />
        <Text style={[styles.number, styles.badge]}>
          {healthPercentage}
          {showMaxHealth && ` / ${FULL}`}
        </Text>
      </View>
    );
  }
  const isFull = healthPercentage >= FULL;
  return (
    <View
      role="progressbar"
      aria-label={t('detailedPet.health.title')}
      aria-valuemin={0}
      aria-valuemax={FULL}
      aria-valuenow={healthPercentage}
      style={styles.row}
    >
      <View style={styles.track}>
        <View
          style={[
            styles.fill,
            { width: `${isFull ? 100 : healthPercentage}%` },
            healthPercentage <= LOW && styles.lowFill,
          ]}
        />
      </View>
      <Text style={styles.full}>
        <Text style={!isFull && styles.number}>{healthPercentage}</Text>
        {` / ${FULL}`}
      </Text>
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { text, levelIndicatorBackGround, healthIndicatorFillColor } = themePalettes[theme];
  const round = { height: 12, borderRadius: 6 };
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    track: { ...round, flex: 1, overflow: 'hidden', backgroundColor: levelIndicatorBackGround },
    fill: { ...round, backgroundColor: healthIndicatorFillColor },
    lowFill: { backgroundColor: text.critical },
    number: { ...font({ size: 13, height: 18, weight: '700' }), color: text.danger },
    full: { ...font({ size: 13, height: 18, weight: '600' }), marginLeft: scale(8), color: text.secondary },
    badge: { marginLeft: scale(4), color: text.critical },
  });
};
