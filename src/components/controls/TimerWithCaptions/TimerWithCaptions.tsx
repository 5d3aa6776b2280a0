import { StyleSheet, View } from 'react-native';
import { Timer } from '@/components/controls/Timer/Timer';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  endOfTime?: string;
  onEnd?: () => void;
  /** For coloured cards: all in white. */
  isLight?: boolean;
};

/** The large countdown. */
export function TimerWithCaptions({ endOfTime, onEnd, isLight = false }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.row}>
      <Timer
        endOfTime={endOfTime}
        onEndTime={onEnd}
        showDays
        withCaptions
        captionDateStyle={[styles.digits, isLight && styles.light]}
        captionTextStyle={[styles.caption, isLight && styles.light]}
        captionDividerStyle={[styles.divider, isLight && styles.light]}
      />
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { text } = themePalettes[theme];
  return StyleSheet.create({
    row: { flexDirection: 'row' },
    digits: {
      ...font({ size: 32, height: 40, weight: '600' }),
      color: text.primary,
      letterSpacing: -0.4,
      fontVariant: ['tabular-nums'],
    },
    // A long caption moves no digits apart.
    caption: { ...font({ size: 12, height: 16, weight: '600' }), marginHorizontal: -8, color: text.secondary },
    divider: {
      ...font({ size: 28, height: 36, weight: '600' }),
      marginHorizontal: scale(4),
      color: text.primary,
    },
    light: { color: text.onLight },
  });
};
