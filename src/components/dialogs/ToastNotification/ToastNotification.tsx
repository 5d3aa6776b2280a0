import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { AccessibilityInfo, Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { FadeInDown, FadeInUp, FadeOutDown, FadeOutUp } from 'react-native-reanimated';
import { BannerMysteryBox } from '@/components/dialogs/BannerMysteryBox/BannerMysteryBox';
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
const OVER_KEYBOARD = 10;

/** Draws the toasts. One stands over the whole app, one in each dialog, since a dialog covers the first. */
export function ToastNotification() {
  const { theme } = useTheme();
  const styles = useThemedStyles(createStyles);
  const [toast, setToast] = useState<Toast>();
  const [{ position, bottomOffset }, setPlace] = useState<Pick<Toast, 'position' | 'bottomOffset'>>({
    position: 'bottom',
    bottomOffset: 0,
  });
  if (toast && (toast.position !== position || toast.bottomOffset !== bottomOffset)) setPlace(toast); // kept while it leaves
  const screen = useContext(NavigationContext);
  const { keyboardHeight } = useKeyboard();

  useEffect(() => addToastHost({ draw: setToast, isFocused: () => screen?.isFocused() ?? true }), [screen]);

  useEffect(() => {
    if (isIOS && toast?.title) AccessibilityInfo.announceForAccessibility([toast.title, toast.text].join('. '));
  }, [toast]);

  const place = position === 'top' ? { top: TOP } : { bottom: Math.max(bottomOffset, keyboardHeight + OVER_KEYBOARD) };
  const [entering, exiting] = position === 'top' ? [FadeInUp, FadeOutUp] : [FadeInDown, FadeOutDown];
  const host = (
    <View aria-live="polite" style={[styles.host, place]}>
      {toast && (
        <Animated.View entering={entering.duration(250)} exiting={exiting.duration(200)}>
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
