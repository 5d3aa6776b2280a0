import ButtonPicture from '@assets/scenes/quantum-spin-button.svg';
import Frame from '@assets/scenes/quantum-spin-frame.svg';
import Pin from '@assets/scenes/quantum-spin-pin.svg';
import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import type { QuantumSpinPrize } from '@/api/types';
import { AnimatedText } from '@/components/controls/AnimatedTextLoading/AnimatedText';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useHaptic } from '@/hooks/useHaptic';
import { usePressGuard } from '@/hooks/usePressGuard';
import { useTexts } from '@/i18n/useTexts';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { font } from '@/theme/font';
import { themePalettes } from '@/theme/palettes';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { isWeb } from '@/utils/env';
import { priceString } from '@/utils/prices';
import { START } from '../useSpin';
import { placeAt, segment, WHEEL } from '../wheel';

type Props = {
  prizes: readonly QuantumSpinPrize[];
  priceWei: string;
  /** Where it stands, or stops after so many ms. */
  angle: number;
  turnMs: number;
  isTurning: boolean;
  onPress: () => void;
};

export function QuantumSpinWheel({ prizes, angle, turnMs, ...button }: Props) {
  const { windowWidth, safeBottom } = useDimensions();
  const [room, setRoom] = useState(0);
  const scale = Math.min(
    1,
    isWeb && windowWidth < NARROW ? windowWidth / WHEEL.size + 0.15 : 1,
    (room - safeBottom) / NEEDED,
  );
  return (
    <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)} style={styles.room}>
      {room > 0 && (
        <View
          style={[styles.wheel, { left: (windowWidth - WHEEL.size) / 2, top: TOP * scale, transform: [{ scale }] }]}
        >
          <Animated.View style={[styles.disk, turnMs ? turnTo(angle, turnMs) : standAt(angle)]}>
            <Disk prizes={prizes} />
          </Animated.View>
          <View style={styles.frame}>
            <Frame width={WHEEL.size} height={WHEEL.size} />
          </View>
          <View style={styles.pin}>
            <Pin />
          </View>
          <SpinButton {...button} />
        </View>
      )}
    </View>
  );
}

function Disk({ prizes }: Pick<Props, 'prizes'>) {
  const count = prizes.length;
  const { ring, gap, radius, prizes: place } = WHEEL;
  return (
    <>
      <Svg width={2 * radius} height={2 * radius} viewBox={`${-radius} ${-radius} ${2 * radius} ${2 * radius}`}>
        {prizes.map(({ backgroundColor }, index) => (
          <Path key={index} d={segment(index, count)} fill={backgroundColor} />
        ))}
        {prizes.map(({ borderColor }, index) => (
          <Path key={index} d={segment(index, count, { ...ring, gap })} fill={borderColor} />
        ))}
      </Svg>
      {prizes.map(({ zlvAmountWei }, index) => {
        const middle = ((index + 0.5) * 360) / count;
        const { x, y } = placeAt(place, middle);
        return (
          <View
            key={index}
            style={[
              styles.prize,
              { left: radius + x - 28, top: radius + y - 28, transform: [{ rotate: `${middle}deg` }] },
            ]}
          >
            <CoinIcon slug={Coin.vzlv} size={24} />
            <TypoText type="SUBHEAD_LITTLE_BOLD" colorType="ON_DARK" numberOfLines={1} allowFontScaling={false}>
              {balanceFromWei(zlvAmountWei).valueShort}
            </TypoText>
          </View>
        );
      })}
    </>
  );
}

function SpinButton({ priceWei, isTurning, onPress }: Pick<Props, 'priceWei' | 'isTurning' | 'onPress'>) {
  const { t } = useTexts();
  const { triggerHeavy } = useHaptic();
  const counts = usePressGuard(1000);
  return (
    <Touchable
      disabled={isTurning}
      onPress={() => {
        if (!counts()) return;
        void triggerHeavy();
        onPress();
      }}
      style={styles.button}
    >
      <View style={StyleSheet.absoluteFill}>
        <ButtonPicture />
      </View>
      {isTurning ? (
        <AnimatedText
          isLoading
          staticText={t('HomeScreen.QuantumSpin.keys.spinning')}
          backgroundColor="#EDF6FC"
          textStyle={styles.spinning}
          allowFontScaling={false}
        />
      ) : (
        <>
          <TypoText type="HEADING_H4" numberOfLines={1} allowFontScaling={false} additionalStyles={styles.text}>
            {t('HomeScreen.QuantumSpin.keys.spin')}
          </TypoText>
          <View style={styles.price}>
            <CoinIcon slug={Coin.vzlv} size={20} />
            <TypoText type="SUBHEAD_LITTLE_BOLD" allowFontScaling={false} additionalStyles={styles.text}>
              {priceString(balanceFromWei(priceWei).valueShort, Coin.vzlv)}
            </TypoText>
          </View>
        </>
      )}
    </Touchable>
  );
}

/** Browsers in narrower windows show more of the wheel. */
const NARROW = 400;
const TOP = 52;
const BUTTON = 179;
/** Down to the lower edge of the button. */
const NEEDED = TOP + (WHEEL.size + BUTTON) / 2 + 12;
/** In a lower window the page scrolls. */
const LEAST = 280;
const COLOR = '#5D7989';

const standAt = (angle: number): ViewStyle => ({ transform: [{ rotate: `${angle}deg` }] });

/** Turns the view and not what is drawn in it: the browser, or the UI thread, does so without the app. */
const turnTo = (angle: number, ms: number) =>
  ({
    animationName: { from: standAt(0), to: standAt(angle) },
    animationDuration: ms,
    animationDelay: START,
    animationFillMode: 'both',
    animationTimingFunction: cubicBezier(0.1, 1, 0.2, 1),
  }) as object;

const styles = StyleSheet.create({
  room: { flexGrow: 1, flexBasis: LEAST, overflow: 'hidden' },
  wheel: {
    position: 'absolute',
    width: WHEEL.size,
    height: WHEEL.size,
    alignItems: 'center',
    justifyContent: 'center',
    transformOrigin: 'top',
  },
  disk: { width: 2 * WHEEL.radius, height: 2 * WHEEL.radius },
  frame: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  pin: { position: 'absolute', top: -20, pointerEvents: 'none' },
  prize: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    borderRadius: 28,
    backgroundColor: themePalettes.light.fillPrimaryMinimal,
  },
  button: {
    position: 'absolute',
    width: BUTTON,
    height: BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  text: { color: COLOR },
  spinning: { ...font({ size: 18, height: 26, weight: '700' }), color: COLOR },
  price: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: 130 },
});
