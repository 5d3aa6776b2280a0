import { StyleSheet, Text, View } from 'react-native';
import { Bar } from '@/components/controls/Bar/Bar';
import { Figure } from '@/components/controls/Figure/Figure';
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
          <Figure>{healthPercentage}</Figure>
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
      <Bar
        percent={healthPercentage}
        color={(healthPercentage <= LOW ? styles.lowFill : styles.fill).color}
        style={styles.track}
      />
      <Text style={styles.full}>
        <Figure style={!isFull && styles.number}>{healthPercentage}</Figure>
        {` / ${FULL}`}
      </Text>
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { text, levelIndicatorBackGround, healthIndicatorFillColor } = themePalettes[theme];
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    track: { flex: 1, backgroundColor: levelIndicatorBackGround },
    fill: { color: healthIndicatorFillColor },
    lowFill: { color: text.critical },
    number: { ...font({ size: 13, height: 18, weight: '700' }), color: text.danger },
    full: { ...font({ size: 13, height: 18, weight: '600' }), marginLeft: scale(8), color: text.secondary },
    badge: { marginLeft: scale(4), color: text.critical },
  });
};
