import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TimerWithCaptions } from '@/components/controls/TimerWithCaptions/TimerWithCaptions';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  date: string;
  /** What ends then. */
  children: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Counts down in a box of its own. */
export function TimerBlock({ date, children, containerStyle }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={[styles.box, containerStyle]}>
      {children}
      <TimerWithCaptions endOfTime={date} />
    </View>
  );
}

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    box: {
      alignItems: 'center',
      gap: verticalScale(8),
      padding: 20,
      borderWidth: 1,
      borderRadius: moderateScale(12),
      borderColor: themePalettes[theme].border.primary,
    },
  });
