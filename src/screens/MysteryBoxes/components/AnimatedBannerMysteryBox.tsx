import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useReducedMotion, withSpring } from 'react-native-reanimated';
import { BannerMysteryBox } from '@/components/dialogs/BannerMysteryBox/BannerMysteryBox';
import { verticalScale } from '@/theme/scaling';
import type { SaleStats } from '../saleState';

const TIME = 7000;

type Props = { saleStat?: SaleStats | null; isVisible: boolean; onPress: () => void; onEndOfTime: () => void };

/** Slides up for some seconds to say why no box can be bought. */
export function AnimatedBannerMysteryBox({ saleStat, isVisible, onPress, onEndOfTime }: Props) {
  const isStill = useReducedMotion();
  const hide = useEffectEvent(onPress);
  useEffect(() => {
    if (!isVisible) return;
    const timer = setTimeout(() => hide(), TIME);
    return () => clearTimeout(timer);
  }, [isVisible]);

  const place = isVisible ? 0 : verticalScale(210);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: isStill ? place : withSpring(place) }] }));
  const time = saleStat && !saleStat.inProgress ? saleStat.startsAt : undefined;
  return (
    <Animated.View aria-hidden={!isVisible} style={[styles.banner, moved]}>
      <BannerMysteryBox
        onPress={isVisible ? onPress : undefined}
        isComingSoon={time ? { time, onEnd: onEndOfTime } : undefined}
        isNotAvailable={!saleStat?.inProgress && !time}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  banner: { position: 'absolute', bottom: verticalScale(110), alignSelf: 'center' },
});
