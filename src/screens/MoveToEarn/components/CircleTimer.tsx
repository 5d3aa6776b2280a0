import { Fragment, useEffect, useState } from 'react';
import { AppState, StyleSheet, Text, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useTexts } from '@/i18n/useTexts';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { timeFormatter } from '@/utils/dates';
import { isWeb } from '@/utils/env';

const SIZE = 284;
const INNER = 0.92;
const [STILL, WALKING] = ['#b5b7bc', '#40BF95'];

type Props = { remainingTime: number; maxTimeSeconds: number; isWalkStopped: boolean };

/** Nobody sees what is drawn in the pocket. */
function useIsSeen() {
  const [state, setState] = useState(AppState.currentState);
  useEffect(() => {
    const changes = AppState.addEventListener('change', setState);
    return () => changes.remove();
  }, []);
  return isWeb || state !== 'background';
}

/** The time left, with the share of it that has passed as a ring. */
export function CircleTimer({ remainingTime, maxTimeSeconds, isWalkStopped }: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const isSeen = useIsSeen();
  const { windowHeight, isVeryLowWindow } = useDimensions();
  const side = Math.min(scale(SIZE), windowHeight * (isVeryLowWindow ? 0.27 : 0.34)); // the figures below stay in sight
  const digits = [styles.digits, isVeryLowWindow && styles.low];
  const color = isWalkStopped ? STILL : WALKING;
  const passed = 1 - remainingTime / maxTimeSeconds;

  const ring = (radius: number, strokeWidth: number) => ({ cx: SIZE / 2, cy: SIZE / 2, r: radius, strokeWidth });
  /** Hides the share that is left; the ring begins at the top. */
  const cover = (radius: number, strokeWidth: number) => {
    const length = 2 * Math.PI * radius;
    return {
      ...ring(radius, strokeWidth),
      stroke: styles.cover.color,
      strokeDasharray: [length * (1 - passed), length * passed],
      strokeDashoffset: -length * passed,
    };
  };
  const [outer, inner] = [SIZE / 2 - 3, (SIZE / 2) * INNER - 4];
  const hours = Math.floor(remainingTime / 3600);
  const parts = [hours, Math.floor(remainingTime / 60) % 60, remainingTime % 60];

  return (
    <View style={[styles.box, { width: side, height: side }]}>
      <Svg width="100%" height="100%" viewBox={`0 0 ${SIZE} ${SIZE}`} fill="none" style={styles.rings}>
        <Circle {...ring(outer, 3)} stroke={color} strokeLinecap="round" strokeDasharray={[0.01, 10]} />
        {remainingTime > 0 && <Circle {...cover(outer, 3)} strokeLinecap="round" strokeOpacity={0.8} />}
        {isSeen && <Circle {...ring(inner, 6)} stroke={color} strokeLinecap="round" />}
        {isSeen && remainingTime > 0 && <Circle {...cover(inner, 7)} />}
      </Svg>
      {isSeen && (
        <>
          <View role="timer" style={styles.time}>
            {parts.map((part, index) => (
              <Fragment key={index}>
                {index > 0 && <Text style={[digits, !isVeryLowWindow && styles.separator]}>:</Text>}
                <Text style={digits}>{timeFormatter(part, true).slice(1)}</Text>
              </Fragment>
            ))}
          </View>
          <Text style={[styles.caption, isVeryLowWindow && styles.lowCaption]}>
            {t('moveToEarn.progress.timeLeft')}
          </Text>
        </>
      )}
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { background, text } = themePalettes[theme];
  return StyleSheet.create({
    box: {
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
    },
    rings: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
    cover: { color: background },
    time: { flexDirection: 'row' },
    digits: { ...font({ size: 40, height: 48, weight: '600' }), color: text.primary, fontVariant: ['tabular-nums'] },
    low: font({ size: 28, height: 34, weight: '600' }),
    separator: { marginHorizontal: scale(4) },
    caption: {
      ...font({ size: 14, height: 20, weight: '600' }),
      marginTop: verticalScale(8),
      color: text.secondary,
    },
    lowCaption: { ...font({ size: 12, height: 16, weight: '600' }), marginTop: 0 },
  });
};
