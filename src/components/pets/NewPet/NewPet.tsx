import { StyleSheet, View } from 'react-native';
import Animated, { cubicBezier, useReducedMotion } from 'react-native-reanimated';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

const LIP = 6;
/** The screen stands still by then, and nothing covers it. */
const PAUSE = 600;
/** What flies out from behind the pet: where to, in halves of its size, and how large. */
const PEBBLES = [
  { x: -1.45, y: -0.35, size: 18, color: '#F5D54A' },
  { x: -1.35, y: 0.5, size: 14, color: '#7EDDBB' },
  { x: -1.2, y: -1.05, size: 12, color: '#EE7F7F' },
  { x: -0.5, y: -1.3, size: 16, color: '#8099FF' },
  { x: 0.25, y: -1.35, size: 12, color: '#F5D54A' },
  { x: 0.95, y: -1.25, size: 18, color: '#7EDDBB' },
  { x: 1.4, y: -0.6, size: 14, color: '#EE7F7F' },
  { x: 1.45, y: 0.3, size: 16, color: '#8099FF' },
];

/** The prize of a mint, as large as the window allows: it pops up once the screen is there. */
export function NewPet({ picture, name }: { picture: string | null | undefined; name: string }) {
  const styles = useThemedStyles(createStyles);
  const { windowWidth, windowHeight } = useDimensions();
  const isStill = useReducedMotion();
  const side = Math.min(windowWidth * 0.66, windowHeight * 0.3);
  return (
    <View style={[styles.place, { width: side, height: side + LIP }]}>
      {!isStill &&
        PEBBLES.map(({ x, y, size, color }) => (
          <Animated.View
            key={`${x} ${y}`}
            style={[
              styles.pebble,
              { width: size, height: size, backgroundColor: color },
              flying((x * side) / 2, (y * side) / 2),
            ]}
          />
        ))}
      <Animated.View style={[styles.lip, !isStill && popping]}>
        <CacheImage source={picture} alt={name} style={styles.picture} />
      </Animated.View>
    </View>
  );
}

// Outside the sheet, which in the browser knows no such styles.
const popping = {
  animationName: {
    from: { opacity: 0, transform: [{ scale: 0.3 }, { rotate: '-12deg' }] },
    '40%': { opacity: 1 },
    to: { opacity: 1, transform: [{ scale: 1 }, { rotate: '0deg' }] },
  },
  animationDelay: PAUSE,
  animationDuration: 600,
  animationTimingFunction: cubicBezier(0.3, 1.6, 0.5, 1),
  animationFillMode: 'backwards',
} as object;

const flying = (x: number, y: number) =>
  ({
    animationName: {
      from: { opacity: 1, transform: [{ translateX: 0 }, { translateY: 0 }, { scale: 0.6 }] },
      '70%': { opacity: 1 },
      to: { opacity: 0, transform: [{ translateX: x }, { translateY: y }, { scale: 1 }] },
    },
    animationDelay: PAUSE + 100,
    animationDuration: 1100,
    animationTimingFunction: cubicBezier(0.1, 0.8, 0.3, 1),
  }) as object;

const createStyles = (theme: ThemeName) => {
  const { border, buttonShadow } = themePalettes[theme];
  const borderRadius = moderateScale(24);
  return StyleSheet.create({
    place: { alignItems: 'center', justifyContent: 'center', alignSelf: 'center' },
    pebble: { position: 'absolute', borderRadius: 8, opacity: 0 },
    lip: { ...StyleSheet.absoluteFill, paddingBottom: LIP, borderRadius, backgroundColor: buttonShadow },
    picture: { flex: 1, borderRadius, borderWidth: 1, borderColor: border.primary },
  });
};
