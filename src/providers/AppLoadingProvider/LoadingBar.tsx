import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { isWeb } from '@/utils/env';

type Props = {
  text: string;
  percent: number;
  /** How long it runs to a new amount, in milliseconds. */
  duration?: number;
};

/** The browser runs the motion itself; elsewhere it runs on the UI thread. */
const Fill = isWeb ? View : Animated.View;

/** A card above the lower edge of the window: what is going on, and how far it is. */
export function LoadingBar({ text, percent, duration = 100 }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View
      role="progressbar"
      aria-label={text}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={styles.card}
    >
      <Text style={styles.text}>{text}</Text>
      <View style={styles.track}>
        <Fill
          style={[
            styles.fill,
            { transform: [{ translateX: `${percent - 100}%` }], transitionDuration: `${duration}ms` } as ViewStyle,
          ]}
        />
      </View>
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const palette = themePalettes[theme];
  const round = { height: 12, borderRadius: 6 };
  return StyleSheet.create({
    card: {
      position: 'absolute',
      bottom: 50,
      alignSelf: 'center',
      width: 335,
      maxWidth: '90%',
      gap: 8,
      padding: 16,
      borderRadius: 12,
      backgroundColor: palette.background,
    },
    text: { ...font({ size: 14, height: 18, weight: '600' }), textAlign: 'center', color: palette.text.accent },
    track: { ...round, overflow: 'hidden', backgroundColor: palette.energyProgress.background },
    fill: { ...round, backgroundColor: palette.levelIndicatorFillColor, transitionProperty: 'transform' } as ViewStyle,
  });
};
