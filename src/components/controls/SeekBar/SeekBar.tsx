import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Slider } from '@/platform/slider';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { useThemedStyles } from '@/theme/useThemedStyles';

const THUMB = 24;

type Props = {
  'aria-label': string;
  min: number;
  max: number;
  percents: number;
  onChange: (value: number) => void;
  style?: StyleProp<ViewStyle>;
};

/** A rail with a thumb, for a choice among whole numbers. */
export function SeekBar({ min, max, percents, style, ...slider }: Props) {
  const styles = useThemedStyles(createStyles);
  const share = ((percents - min) / (max - min)) * 100;
  return (
    <Slider {...slider} min={min} max={max} value={percents} thumbWidth={THUMB} style={[styles.area, style]}>
      <View style={styles.rail} />
      <View style={styles.way}>
        <View style={[styles.selected, { right: `${100 - share}%` }]} />
        <View style={[styles.thumb, { left: `${share}%` }]} />
      </View>
    </Slider>
  );
}

const createStyles = (theme: ThemeName) => {
  const { buttonBackgroundOutline, buttonBorderOutline, buttonShadowOutline, levelProgress } = themePalettes[theme];
  const rail = { height: 12, borderRadius: 6 };
  return StyleSheet.create({
    area: { width: '100%', height: THUMB + 4, justifyContent: 'center' },
    rail: { ...rail, backgroundColor: buttonBorderOutline },
    // Of the thumb's middle.
    way: { position: 'absolute', left: THUMB / 2, right: THUMB / 2, height: THUMB, justifyContent: 'center' },
    selected: { ...rail, position: 'absolute', left: -THUMB / 2, backgroundColor: levelProgress.full },
    thumb: {
      position: 'absolute',
      width: THUMB,
      height: THUMB,
      marginLeft: -THUMB / 2,
      borderWidth: 1,
      borderRadius: THUMB / 2,
      borderColor: buttonBackgroundOutline,
      backgroundColor: levelProgress.full,
      boxShadow: `0 2px 0 ${buttonShadowOutline}`,
    },
  });
};
