import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Bar } from '@/components/controls/Bar/Bar';
import { loadingStatusesConfig } from '@/components/frame/UnityWrapper/runnerGame';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { isWeb } from '@/utils/env';

type Props = {
  /** From 0 to 1. */
  progress: number;
  /** Called when the bar is full. */
  onLoadingLineStop: () => void;
};

/** How far the game has loaded, and with what it is busy. */
export function LinearLoaderProgress({ progress, onLoadingLineStop }: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { status } = loadingStatusesConfig.find(({ count }) => count >= progress) ?? loadingStatusesConfig[0];
  const percent = Math.round(progress * 100);
  const text = `${t(`playToEarn.loadingStatuses.${status}`)} ${percent}%`;

  const stop = useEffectEvent(onLoadingLineStop);
  useEffect(() => {
    if (progress === 1) stop();
  }, [progress]);

  return (
    <View
      role="progressbar"
      aria-label={text}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={styles.panel}
    >
      <Text style={styles.text}>{text}</Text>
      <Bar percent={progress * 100} color={styles.fill.color} duration={isWeb ? 0 : 100} style={styles.track} />
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { background, energyProgress, levelIndicatorFillColor, text } = themePalettes[theme];
  return StyleSheet.create({
    panel: {
      position: 'absolute',
      bottom: verticalScale(50),
      width: scale(335),
      maxWidth: '100%',
      alignSelf: 'center',
      gap: verticalScale(8),
      padding: scale(12),
      borderRadius: moderateScale(12),
      backgroundColor: background,
    },
    text: { ...font({ size: 14, height: 18, weight: '600' }), color: text.accent, textAlign: 'center' },
    track: { backgroundColor: energyProgress.background },
    fill: { color: levelIndicatorFillColor },
  });
};
