import { type ReactNode, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { type ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedReaction, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { DisabledAwareTouchable } from '@/components/controls/DisabledAwareTouchable/DisabledAwareTouchable';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { Slide, type SlideLook } from './Slide';
import { useMouseAndKeys } from './useMouseAndKeys';

type Props<Item> = SlideLook & {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  /** As wide as the carousel, when there is none. */
  itemWidth?: number;
  sliderWidth?: number | 'auto';
  height?: number;
  /** Takes all free height. */
  fullHeight?: boolean;
  /** Off, it is a strip that stops anywhere and begins at the edge. */
  snapEnabled?: boolean;
  /** The room before and after such a strip, through which it scrolls. */
  inset?: number;
  /** A dot for each slide, which leads to it. */
  pagination?: boolean;
  startIndex?: number;
  onIndexChange?: (index: number) => void;
  carouselStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** White dots, for a coloured page. */
  isOnColor?: boolean;
};

/** Slides side by side, one in the middle. */
export function Carousel<Item>({
  data,
  renderItem,
  itemWidth,
  sliderWidth = 'auto',
  height,
  fullHeight = false,
  snapEnabled = true,
  inset = 0,
  pagination = false,
  startIndex = 0,
  onIndexChange,
  carouselStyle,
  containerStyle,
  isOnColor = false,
  ...look
}: Props<Item>) {
  const styles = useThemedStyles(createStyles);
  const scroller = useRef<ScrollView>(null);
  const [measured, setMeasured] = useState(0);
  const [activeIndex, setActiveIndex] = useState(startIndex);

  const width = sliderWidth === 'auto' ? measured : sliderWidth;
  const page = itemWidth ?? width;
  const progress = useSharedValue(startIndex);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    if (page) progress.set(contentOffset.x / page);
  });
  useMouseAndKeys(scroller, page, snapEnabled);

  const changeIndex = (index: number) => {
    setActiveIndex(index);
    onIndexChange?.(index);
  };
  useAnimatedReaction(
    () => Math.round(progress.get()),
    (index, before) => {
      if (before !== null && index !== before) scheduleOnRN(changeIndex, index);
    },
  );

  const show = (index: number, animated: boolean) => scroller.current?.scrollTo({ x: index * page, animated });
  const start = useEffectEvent(() => show(startIndex, false));
  const isMeasured = page > 0;
  useLayoutEffect(() => {
    if (startIndex && isMeasured) start();
  }, [startIndex, isMeasured]);

  return (
    <View style={[{ height }, fullHeight && styles.fullHeight, pagination && styles.withDots, containerStyle]}>
      <Animated.ScrollView
        ref={scroller as never}
        horizontal
        onScroll={onScroll}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout.width)}
        showsHorizontalScrollIndicator={false}
        contentOffset={{ x: startIndex * page, y: 0 }}
        {...(snapEnabled && { snapToInterval: page, decelerationRate: 'fast', disableIntervalMomentum: true })}
        style={[
          styles.scroller,
          snapEnabled && styles.snapping,
          sliderWidth !== 'auto' && { width: sliderWidth },
          carouselStyle,
        ]}
        contentContainerStyle={{ paddingHorizontal: snapEnabled ? Math.max((width - page) / 2, 0) : inset }}
      >
        {isMeasured &&
          data.map((item, index) => (
            <Slide key={index} index={index} width={page} progress={progress} {...look}>
              {renderItem(item, index)}
            </Slide>
          ))}
      </Animated.ScrollView>
      {pagination && (
        <View role="tablist" style={styles.dots}>
          {data.map((_, index) => (
            <DisabledAwareTouchable
              key={index}
              role="tab"
              aria-label={`${index + 1} / ${data.length}`}
              aria-selected={index === activeIndex}
              onPress={() => show(index, true)}
              style={styles.aroundDot}
            >
              <View
                style={[
                  styles.dot,
                  isOnColor && styles.dotOnColor,
                  index === activeIndex && (isOnColor ? styles.activeDotOnColor : styles.activeDot),
                ]}
              />
            </DisabledAwareTouchable>
          ))}
        </View>
      )}
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { bullet, bulletActive, bulletOnColor, text } = themePalettes[theme];
  return StyleSheet.create({
    fullHeight: { flex: 1 },
    withDots: { paddingBottom: 30 },
    scroller: { alignSelf: 'center', maxWidth: '100%', userSelect: 'none' },
    // For the browser; phones snap by `snapToInterval`.
    snapping: { scrollSnapType: 'x mandatory' } as ViewStyle,
    dots: { flexDirection: 'row', alignSelf: 'center' },
    // All of it takes the press.
    aroundDot: { paddingVertical: 16, paddingHorizontal: scale(3) },
    dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: bullet },
    activeDot: { backgroundColor: bulletActive },
    dotOnColor: { backgroundColor: bulletOnColor },
    activeDotOnColor: { backgroundColor: text.onLight },
  });
};
