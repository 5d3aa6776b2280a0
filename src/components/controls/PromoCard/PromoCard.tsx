import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import {
  type ColorValue,
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { font } from '@/theme/font';
import { moderateScale, verticalScale } from '@/theme/scaling';
import { stylesTextOnGradient } from '@/theme/styles';

type Point = { x: number; y: number };

type Props = {
  colors: readonly [ColorValue, ColorValue];
  /** Where the second colour lies, as shares of the card. */
  end?: Point;
  title: string;
  text: ReactNode;
  button?: string;
  onButtonPress?: () => void;
  /** In the lower right corner. */
  picture: ReactNode;
  isLarge?: boolean;
  /** Leaves room for the picture. */
  textWidth?: DimensionValue;
  containerStyle?: StyleProp<ViewStyle>;
  onHeight?: (height: number) => void;
};

/** Invites the player to something new; it looks the same in both themes. */
export function PromoCard({
  colors,
  end = { x: 1, y: 1 },
  title,
  text,
  button,
  onButtonPress,
  picture,
  isLarge = false,
  textWidth = '70%',
  containerStyle,
  onHeight,
}: Props) {
  return (
    <LinearGradient
      colors={colors}
      start={{ x: 0, y: 0 }}
      end={end}
      onLayout={({ nativeEvent }) => onHeight?.(nativeEvent.layout.height)}
      style={[styles.card, containerStyle]}
    >
      <View style={styles.picture}>{picture}</View>
      <Text style={[styles.title, isLarge && styles.largeTitle]}>{title}</Text>
      <Text style={[styles.text, isLarge && styles.largeText, { width: textWidth }]}>{text}</Text>
      {button && (
        <Button
          type="outline"
          size="md"
          isOneColor
          debouncedPress
          title={button}
          onPress={onButtonPress}
          containerStyle={styles.button}
        />
      )}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: { gap: verticalScale(8), padding: 16, borderRadius: moderateScale(12), overflow: 'hidden' },
  picture: { position: 'absolute', right: 8, bottom: 0 },
  title: { ...font({ size: 18, height: 24, weight: '700' }), ...stylesTextOnGradient() },
  text: { ...font({ size: 14, height: 21, weight: '400' }), ...stylesTextOnGradient() },
  largeTitle: font({ size: 20, height: 26, weight: '700' }),
  largeText: font({ size: 15, height: 22, weight: '400' }),
  button: { alignSelf: 'flex-start' },
});
