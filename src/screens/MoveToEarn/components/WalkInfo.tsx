import Distance from '@assets/scenes/walk-distance.svg';
import Speed from '@assets/scenes/walk-speed.svg';
import Paused from '@assets/scenes/walk-status-paused.svg';
import Stopped from '@assets/scenes/walk-status-stopped.svg';
import TooFast from '@assets/scenes/walk-status-too-fast.svg';
import Walking from '@assets/scenes/walk-status-walking.svg';
import Steps from '@assets/scenes/walk-steps.svg';
import type { FC } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import type { TextKey } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { formatDistanceTraveled, type WalkStatus } from '../walk';

const WALK_STATUSES: Record<WalkStatus, { text: TextKey; icon: FC<SvgProps> }> = {
  paused: { text: 'moveToEarn.progress.paused', icon: Paused },
  walking: { text: 'moveToEarn.progress.walking', icon: Walking },
  stopped: { text: 'moveToEarn.progress.stopped', icon: Stopped },
  tooFast: { text: 'moveToEarn.progress.tooFast', icon: TooFast },
};

type Props = {
  /** In kilometres. */
  distanceTraveled: number;
  maxDistanceMeters?: number;
  speed: number;
  currentStepCount: number;
  pedometerDisabled: boolean;
  walkStatus: WalkStatus;
};

/** Four tiles with what the walk has come to. */
export function WalkInfo({
  distanceTraveled,
  maxDistanceMeters = 0,
  speed,
  currentStepCount,
  pedometerDisabled,
  walkStatus,
}: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { isVeryLowWindow } = useDimensions();
  const status = WALK_STATUSES[walkStatus];
  const distance = `${formatDistanceTraveled(distanceTraveled)} / ${maxDistanceMeters / 1000} ${t('moveToEarn.km')}`;
  const tiles = [
    { label: t('moveToEarn.summary.distance'), Picture: Distance, text: distance },
    { Picture: Speed, text: `${speed} ${t('moveToEarn.kmH')}` },
    { label: t('moveToEarn.summary.steps'), Picture: Steps, text: currentStepCount, isOff: pedometerDisabled },
    { Picture: status.icon, text: t(status.text) },
  ];
  return (
    <View style={styles.tiles}>
      {tiles.map(({ label, Picture, text, isOff }, index) => (
        <View key={index} style={[styles.tile, isVeryLowWindow && styles.low, isOff && styles.off]}>
          <Picture width={24} height={24} aria-label={label} />
          <Text style={styles.text}>{text}</Text>
        </View>
      ))}
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { border, text } = themePalettes[theme];
  return StyleSheet.create({
    tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: verticalScale(12) },
    tile: {
      width: '48%',
      alignItems: 'center',
      gap: verticalScale(4),
      paddingHorizontal: scale(8),
      paddingVertical: verticalScale(12),
      borderWidth: 1,
      borderColor: border.primary,
      borderRadius: moderateScale(12),
    },
    low: { flexDirection: 'row', justifyContent: 'center', gap: scale(6), paddingVertical: verticalScale(8) },
    off: { opacity: 0.5 },
    text: { ...font({ size: 16, height: 24, weight: '700' }), flexShrink: 1, color: text.primary, textAlign: 'center' },
  });
};
