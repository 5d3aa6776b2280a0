import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useLayoutEffect, useState } from 'react';
import { AccessibilityInfo, Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { FadeInDown, FadeInUp, FadeOutDown, FadeOutUp } from 'react-native-reanimated';
import { BannerMysteryBox } from '@/components/dialogs/BannerMysteryBox/BannerMysteryBox';
import { FeetContext, newFoot } from '@/hooks/useFoot';
import { root } from '@/navigation/core';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { addToastHost, type Toast, toastHide } from '@/providers/errors/toasts';
import { useKeyboard } from '@/providers/KeyboardProvider/KeyboardProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useTheme } from '@/theme/ThemeProvider';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { isIOS } from '@/utils/env';
import { AboveAll } from './AboveAll';

const EDGES = { success: 'accent', error: 'critical', warning: 'warning', info: 'secondary' } as const;
const TOP = 50;
const GAP = 10;
/** What most toasts take, and the banner. */
const HEIGHT = 72;
const BANNER_HEIGHT = 88;

/** How far what no toast may cover reaches above the lower edge while one is there, also if it comes later. */
function useFloor(toast: Toast | undefined) {
  const feet = useContext(FeetContext);
  const { dimensions } = useDimensions();
  const windowHeight = dimensions?.window.height ?? 0;
  const [edges, setEdges] = useState<{ top: number; bottom: number }[]>([]);
  useLayoutEffect(() => {
    if (!toast) return;
    setEdges([]);
    const measure = () => {
      for (const tellEdges of feet) tellEdges((top, bottom) => setEdges(held => [...held, { top, bottom }]));
    };
    measure();
    const arrivals = newFoot.subscribe(measure);
    const leaveScreens = root.addListener('state', measure);
    return () => {
      arrivals.unsubscribe();
      leaveScreens();
    };
  }, [toast, feet, windowHeight]);
  const height = toast?.type === 'mysteryBoxBanner' ? BANNER_HEIGHT : HEIGHT;
  return edges
    .toSorted((a, b) => b.bottom - a.bottom)
    .reduce(
      (floor, { top, bottom }) =>
        windowHeight - bottom < Math.max(floor + GAP, toast?.bottomOffset ?? 0) + height
          ? Math.max(floor, windowHeight - top)
          : floor,
      0,
    );
}

type Props = {
  /** Its dialog is closing: the toast goes on elsewhere. */
  isClosing?: boolean;
};

/** Draws the toasts. One stands over the whole app, one in each dialog, since a dialog covers the first. */
export function ToastNotification({ isClosing = false }: Props) {
  const { theme } = useTheme();
  const styles = useThemedStyles(createStyles);
  const [{ next, isMoving }, setNext] = useState<{ next?: Toast; isMoving?: boolean }>({});
  const [toast, setToast] = useState<Toast>();
  // One step later, when the one that goes knows how: a toast that moves leaves no fading copy behind.
  useLayoutEffect(() => setToast(next), [next]);
  const [{ position, bottomOffset }, setPlace] = useState<Pick<Toast, 'position' | 'bottomOffset'>>({
    position: 'bottom',
    bottomOffset: 0,
  });
  if (toast && (toast.position !== position || toast.bottomOffset !== bottomOffset)) setPlace(toast); // kept while it leaves
  const screen = useContext(NavigationContext);
  const { keyboardHeight } = useKeyboard();
  const floor = useFloor(toast);

  useEffect(() => {
    if (isClosing) return;
    return addToastHost({
      draw: (next, isMoving) => setNext({ next, isMoving }),
      isFocused: () => screen?.isFocused() ?? true,
    });
  }, [screen, isClosing]);

  useEffect(() => {
    if (isIOS && toast?.title) AccessibilityInfo.announceForAccessibility([toast.title, toast.text].join('. '));
  }, [toast]);

  const place =
    position === 'top' ? { top: TOP } : { bottom: Math.max(bottomOffset, keyboardHeight + GAP, floor && floor + GAP) };
  const [entering, exiting] = position === 'top' ? [FadeInUp, FadeOutUp] : [FadeInDown, FadeOutDown];
  const host = (
    <View aria-live="polite" style={[styles.host, place]}>
      {toast && (
        <Animated.View
          entering={isMoving ? undefined : entering.duration(250)}
          exiting={isMoving ? undefined : exiting.duration(200)}
          style={styles.frame}
        >
          {toast.type === 'mysteryBoxBanner' ? (
            <BannerMysteryBox onPress={toast.onPress} />
          ) : (
            <Pressable onPress={toast.onPress ?? toastHide} style={styles.card}>
              <View style={[styles.edge, { backgroundColor: themePalettes[theme].text[EDGES[toast.type]] }]} />
              <View style={styles.texts}>
                {toast.title !== undefined && <Text style={styles.title}>{toast.title}</Text>}
                {Boolean(toast.text) && (
                  <Text numberOfLines={4} style={styles.text}>
                    {toast.text}
                  </Text>
                )}
              </View>
            </Pressable>
          )}
        </Animated.View>
      )}
    </View>
  );
  return isIOS && !toast ? null : <AboveAll>{host}</AboveAll>;
}

const createStyles = (theme: ThemeName) => {
  const { background, text, border, shadow } = themePalettes[theme];
  return StyleSheet.create({
    host: {
      position: 'absolute',
      left: 0,
      right: 0,
      alignItems: 'center',
      paddingHorizontal: scale(20),
      pointerEvents: 'box-none',
    },
    frame: { maxWidth: '100%' },
    card: {
      flexDirection: 'row',
      width: 340,
      maxWidth: '100%',
      minHeight: verticalScale(50),
      padding: 10,
      gap: 12,
      backgroundColor: background,
      borderColor: border.primary,
      borderWidth: 1,
      borderRadius: moderateScale(14),
      boxShadow: `0 3px 0 ${shadow.default}, 0 8px 24px rgba(23, 24, 28, 0.16)`,
    },
    edge: { width: 4, borderRadius: 2 },
    texts: { flex: 1, justifyContent: 'center' },
    title: { ...font({ size: 15, weight: '700' }), color: text.primary },
    text: { ...font({ size: 12 }), color: text.secondary },
  });
};
