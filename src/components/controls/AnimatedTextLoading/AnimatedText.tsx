import { type ColorValue, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { themePalettes } from '@/theme/palettes';
import { useTheme } from '@/theme/ThemeProvider';

type Props = {
  isLoading: boolean;
  staticText?: string;
  /** Appears from left to right, over and over, while `isLoading`. */
  loadingText?: string;
  textStyle?: StyleProp<TextStyle>;
  /** What lies behind the text, if not the page. */
  backgroundColor?: ColorValue;
  allowFontScaling?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A title that ends in dots which come one by one. */
export function AnimatedText({
  isLoading,
  staticText,
  loadingText = '...',
  textStyle,
  backgroundColor,
  allowFontScaling,
  containerStyle,
}: Props) {
  const { theme } = useTheme();
  return (
    <View style={[styles.row, containerStyle]}>
      {staticText ? (
        <Text allowFontScaling={allowFontScaling} style={textStyle}>
          {staticText}
        </Text>
      ) : null}
      <View aria-hidden>
        <Text allowFontScaling={allowFontScaling} style={textStyle}>
          {loadingText}
        </Text>
        <Animated.View
          style={[
            styles.cover,
            { backgroundColor: backgroundColor ?? themePalettes[theme].background },
            isLoading && withdrawing,
          ]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Dots for which the last line has no room stand below it.
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  cover: { position: 'absolute', top: 0, right: 0, width: '100%', height: '100%', transformOrigin: 'right' },
});

// Outside the sheet, which in the browser knows no such styles.
const withdrawing = {
  animationName: { from: { transform: [{ scaleX: 1 }] }, to: { transform: [{ scaleX: 0 }] } },
  animationDuration: '3s',
  animationDelay: '100ms',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as object;
