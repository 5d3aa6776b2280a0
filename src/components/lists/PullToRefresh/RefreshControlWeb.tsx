import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { PullToRefreshArrow } from './PullToRefreshArrow';

const READY = 100;
const HELD = 60;
const TIME = 350;

type Props = {
  refreshing: boolean;
  onRefresh: () => void;
  textPulling: string;
  textReleasing: string;
  textLoading: string;
  /** From the list: its own style, and the element that scrolls. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Pull-to-refresh for browsers on Android, which offer none to a page. */
export function RefreshControlWeb({
  refreshing,
  onRefresh,
  textPulling,
  textReleasing,
  textLoading,
  style,
  children,
}: Props) {
  const content = useRef<View>(null);
  const pull = useSharedValue(0);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: pull.get() }] }));
  const [stage, setStage] = useState<'rest' | 'pulling' | 'ready'>('rest');

  const settle = useEffectEvent(() => pull.set(withTiming(refreshing ? HELD : 0, { duration: TIME })));
  useEffect(() => settle(), [refreshing]);

  const drag = useEffectEvent((distance: number) => {
    const damped = (distance * 150) / (distance + 120);
    pull.set(damped);
    setStage(damped >= READY ? 'ready' : 'pulling');
  });
  const release = useEffectEvent(() => {
    if (stage === 'ready') onRefresh();
    setStage('rest');
    settle();
  });

  useEffect(() => {
    const node = content.current as unknown as HTMLElement;
    const scroller = node.lastElementChild;
    let start: Touch | undefined;
    let isPulling = false;

    const leave = new AbortController();
    const options = { signal: leave.signal };
    /** A browser asks the page before each scroll that the page may stop. Only a list at its top can be pulled. */
    const listen = () => {
      if (isPulling) return;
      if (scroller?.scrollTop) node.removeEventListener('touchmove', move);
      else node.addEventListener('touchmove', move, { ...options, passive: false });
    };

    const begin = ({ touches }: TouchEvent) => {
      listen();
      start = scroller?.scrollTop === 0 && touches.length === 1 ? touches[0] : undefined;
    };
    const move = (event: TouchEvent) => {
      const touch = event.touches[0];
      if (!start || !touch) return;
      const down = touch.clientY - start.clientY;
      const isDownwards = down > Math.abs(touch.clientX - start.clientX);
      if (!isPulling && !isDownwards) start = undefined; // the list's, or a carousel's
      else {
        isPulling = true;
        if (event.cancelable) event.preventDefault();
        if (down >= 0) drag(down);
      }
    };
    const end = () => {
      if (isPulling) release();
      isPulling = false;
      start = undefined;
      listen();
    };

    listen();
    scroller?.addEventListener('scroll', listen, { ...options, passive: true });
    node.addEventListener('touchstart', begin, { ...options, passive: true });
    node.addEventListener('touchend', end, options);
    node.addEventListener('touchcancel', end, options);
    return () => leave.abort();
  }, []);

  return (
    <View style={[style, styles.frame]}>
      <Animated.View ref={content} style={[styles.content, moved]}>
        <View style={styles.indicator}>
          {refreshing ? (
            <LoadingComponent text={textLoading} imageStyles={styles.picture} />
          ) : (
            stage !== 'rest' && (
              <PullToRefreshArrow
                arrowType={stage === 'ready'}
                textPulling={textPulling}
                textReleasing={textReleasing}
              />
            )
          )}
        </View>
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  content: { flex: 1 },
  indicator: {
    position: 'absolute',
    top: -HELD,
    left: 0,
    right: 0,
    height: HELD,
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { width: 36, marginBottom: 2 },
});
