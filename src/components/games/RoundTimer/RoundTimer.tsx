import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TimerWithCaptions } from '@/components/controls/TimerWithCaptions/TimerWithCaptions';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';

type Props = {
  title?: string;
  text?: string;
  /** The end moment as ISO 8601 text. A round that goes on after it gives the block another `key`. */
  date: string;
  /** Called once, a second after the end. */
  onEndOfTime: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** How long a round still lasts, on a game's colour. */
export function RoundTimer({ title, text, date, onEndOfTime, containerStyle }: Props) {
  return (
    <View style={[styles.block, containerStyle]}>
      {title && (
        <TypoText type="HEADING_H6" colorType="ON_DARK" textAlign="center">
          {title}
        </TypoText>
      )}
      {text && (
        <TypoText type="BODY_SMALL" colorType="ON_DARK" textAlign="center">
          {text}
        </TypoText>
      )}
      <TimerWithCaptions endOfTime={date} onEnd={onEndOfTime} isLight />
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: scale(16),
    paddingVertical: verticalScale(16),
    borderRadius: moderateScale(12),
    backgroundColor: themePalettes.light.fillPrimaryMinimal,
  },
});
