import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useTexts } from '@/i18n/useTexts';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { isWeb } from '@/utils/env';
import { type Fill, type FlowStep, setRightStages } from './stages';

type Props = FlowStep & {
  /** How far the player has come in the current step; without it, the segment is filled as its stage says. */
  stageFill?: Fill;
  isDynamicStageFill?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The steps of a flow as segments of a bar: done, current and to come. */
export function FlowStepIndicator({ stageFill, isDynamicStageFill = true, containerStyle, ...step }: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { customFillIndex, fill } = setRightStages(step);
  return (
    <View
      role="progressbar"
      aria-label={t('general.steps')}
      aria-valuemin={0}
      aria-valuemax={fill.length}
      aria-valuenow={customFillIndex}
      style={[styles.bar, containerStyle]}
    >
      {fill.map((width, index) => {
        const isDynamic = isDynamicStageFill && index + 1 === customFillIndex;
        return <StepIndicator key={index} fill={(isDynamic && stageFill) || width} isDynamic={isDynamic} />;
      })}
    </View>
  );
}

function StepIndicator({ fill, isDynamic }: { fill: Fill; isDynamic: boolean }) {
  const styles = useThemedStyles(createStyles);
  const target = Number.parseFloat(fill);
  const percent = useSharedValue(isDynamic ? 0 : target);
  const filled = useAnimatedStyle(() => ({ transform: [{ translateX: `${percent.get() - 100}%` }] }));

  useEffect(() => {
    percent.set(isDynamic && !isWeb ? withTiming(target, { duration: 500, easing: EASING }) : target);
  }, [percent, target, isDynamic]);

  return (
    <View style={styles.segment}>
      <Animated.View style={[styles.fill, filled]} />
    </View>
  );
}

const EASING = Easing.bezier(0.25, 0.1, 0.25, 1);

const createStyles = (theme: ThemeName) => {
  const palette = themePalettes[theme];
  const round = { height: scale(4), borderRadius: scale(4) };
  return StyleSheet.create({
    bar: {
      flexDirection: 'row',
      gap: scale(6),
      paddingHorizontal: scale(20),
      paddingVertical: verticalScale(16),
      backgroundColor: palette.background,
    },
    segment: { ...round, flex: 1, overflow: 'hidden', backgroundColor: palette.stageIndicatorDefault },
    fill: { ...round, backgroundColor: palette.stageIndicatorActive },
  });
};
