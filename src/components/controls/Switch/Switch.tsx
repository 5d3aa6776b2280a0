import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { AT_ONCE } from '@/components/controls/Raised/Raised';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useChoicePress } from '@/hooks/useChoicePress';
import { useHaptic } from '@/hooks/useHaptic';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

const animationDuration = 150;
const PRESS_PAUSE = 500;
const KNOB = 24;
const TRAVEL = 20;

type Props<Id extends string> = {
  id: Id;
  isActive: boolean;
  title: string;
  description?: string;
  /** Asks the owner for the other state; the switch itself changes nothing. */
  onChange: (id: Id) => void;
  withBorder?: boolean;
  withPadding?: boolean;
};

/** A row that is on or off. A run of presses counts as one, when it has ended. */
export function Switch<Id extends string>({
  id,
  isActive,
  title,
  description,
  onChange,
  withBorder = true,
  withPadding = true,
}: Props<Id>) {
  const themed = useThemedStyles(createStyles);
  const { triggerMedium } = useHaptic();
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  const offset = useSharedValue(isActive ? TRAVEL : 0);
  const size = useSharedValue(1);
  const knob = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }, { scale: size.get() }] }));

  useEffect(() => {
    offset.set(withTiming(isActive ? TRAVEL : 0, { duration: animationDuration }));
  }, [isActive, offset]);

  // Counts also when the player leaves the screen meanwhile.
  const press = useChoicePress(() => {
    clearTimeout(waiting.current);
    waiting.current = setTimeout(() => {
      void triggerMedium();
      onChange(id);
    }, PRESS_PAUSE);
  });

  return (
    <Pressable
      role="switch"
      aria-checked={isActive}
      aria-label={title}
      {...AT_ONCE}
      onPressIn={() => size.set(withTiming(0.8, { duration: 60 }))}
      onPressOut={() => size.set(withTiming(1, { duration: animationDuration }))}
      onPress={press}
      style={[styles.row, withBorder && themed.border, withPadding && styles.padding]}
    >
      <View style={styles.texts}>
        <TypoText type="SUBHEAD_MEDIUM_SEMIBOLD">{title}</TypoText>
        {Boolean(description) && <TypoText type="SUBHEAD_LITTLE_SEMIBOLD">{description}</TypoText>}
      </View>
      <View style={[themed.track, isActive && themed.trackOn]}>
        <Animated.View style={[themed.knob, knob]} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  padding: { paddingBottom: verticalScale(16) },
  texts: { flex: 1, gap: verticalScale(2) },
});

const createStyles = (theme: ThemeName) => {
  const palette = themePalettes[theme];
  return StyleSheet.create({
    border: {
      borderWidth: 1,
      borderColor: palette.border.primary,
      borderRadius: moderateScale(12),
      paddingHorizontal: scale(16),
      paddingTop: verticalScale(16),
    },
    track: {
      width: KNOB + TRAVEL + 4,
      padding: 2,
      borderRadius: KNOB,
      backgroundColor: palette.buttonBorderOutline,
    },
    trackOn: { backgroundColor: palette.switchOn },
    knob: {
      width: KNOB,
      height: KNOB,
      borderRadius: KNOB / 2,
      backgroundColor: palette.buttonBackgroundOutline,
      borderBottomWidth: 2,
      borderBottomColor: palette.buttonShadowOutline,
    },
  });
};
