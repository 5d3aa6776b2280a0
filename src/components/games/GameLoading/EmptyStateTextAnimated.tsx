import type { ReactNode } from 'react';
import { type ColorValue, StyleSheet, Text, View } from 'react-native';
import { AnimatedText } from '@/components/controls/AnimatedTextLoading/AnimatedText';
import { Animation } from '@/components/controls/Animation/Animation';
import type { AnimationName } from '@/components/controls/Animation/animations';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { font } from '@/theme/font';
import { themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';

type Props = {
  isLoading: boolean;
  staticTitle: string;
  loadingTitle?: string;
  text: string;
  /** Of the page, which is coloured. */
  backgroundColor: ColorValue;
  emptyStateIcon?: ReactNode;
  animationName?: AnimationName;
};

/** Here the title and its dots need smaller letters. */
const NARROW = 360;

/** What a player reads who waits for a game. */
export function EmptyStateTextAnimated({
  isLoading,
  staticTitle,
  loadingTitle,
  text,
  backgroundColor,
  emptyStateIcon,
  animationName,
}: Props) {
  const { windowWidth, windowHeight } = useDimensions();
  const width = Math.min(windowWidth - scale(80), windowHeight / 2);
  return (
    <View role="status">
      <View style={styles.picture}>
        {animationName && <Animation animation={animationName} isBusy style={{ width }} />}
        {emptyStateIcon}
      </View>
      <AnimatedText
        isLoading={isLoading}
        staticText={staticTitle}
        loadingText={loadingTitle}
        backgroundColor={backgroundColor}
        textStyle={[styles.title, windowWidth < NARROW && font({ size: 28, height: 36, weight: '800' })]}
      />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const color = themePalettes.light.text.onLight;

const styles = StyleSheet.create({
  picture: { alignItems: 'center', marginBottom: verticalScale(24) },
  title: {
    ...font({ size: 32, height: 40, weight: '800' }),
    flexShrink: 1,
    marginBottom: verticalScale(8),
    textAlign: 'center',
    letterSpacing: -0.4,
    color,
  },
  text: { ...font({ size: 16, height: 24, weight: '400' }), textAlign: 'center', letterSpacing: 0.16, color },
});
