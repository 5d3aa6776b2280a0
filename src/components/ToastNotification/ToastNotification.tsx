import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { AccessibilityInfo, Pressable, Text, View } from 'react-native';
import Animated, { FadeInDown, FadeInUp, FadeOutDown, FadeOutUp } from 'react-native-reanimated';
import { BannerMysteryBox } from '@/components/BannerMysteryBox/BannerMysteryBox';
import { useKeyboard } from '@/providers/KeyboardProvider/KeyboardProvider';
import { addToastHost, type Toast, toastHide, type ToastType } from '@/providers/toasts';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { isIOS } from '@/utils/env';

const TOP = 50;
const OVER_KEYBOARD = 10;

/** Draws the toasts. One stands over the whole app, one in each dialog, since a dialog covers the first. */
export function ToastNotification() {
  const styles = useThemedStyles(getStyles);
  const [toast, setToast] = useState<Toast>();
  const screen = useContext(NavigationContext);
  const { keyboardHeight } = useKeyboard();

  useEffect(() => addToastHost({ draw: setToast, isFocused: () => screen?.isFocused() ?? true }), [screen]);

  useEffect(() => {
    if (isIOS && toast?.title) AccessibilityInfo.announceForAccessibility([toast.title, toast.text].join('. '));
  }, [toast]);

  const place =
    toast?.position === 'top'
      ? { top: TOP }
      : { bottom: Math.max(toast?.bottomOffset ?? 0, isIOS ? keyboardHeight + OVER_KEYBOARD : 0) };
  const [entering, exiting] = toast?.position === 'top' ? [FadeInUp, FadeOutUp] : [FadeInDown, FadeOutDown];
  return (
    <View aria-live="polite" style={[styles.host, place]}>
      {toast && (
        <Animated.View entering={entering.duration(250)} exiting={exiting.duration(200)}>
          {toast.type === 'mysteryBoxBanner' ? (
            <BannerMysteryBox onPress={toast.onPress} />
          ) : (
            <Pressable onPress={toast.onPress ?? toastHide} style={[styles.card, styles[toast.type]]}>
              {toast.title !== undefined && <Text style={styles.title}>{toast.title}</Text>}
              {Boolean(toast.text) && (
                <Text numberOfLines={4} style={styles.text}>
                  {toast.text}
                </Text>
              )}
            </Pressable>
          )}
        </Animated.View>
      )}
    </View>
  );
}

const getStyles = (theme: ThemeName) => {
  const { background, text, border } = themePalettes[theme];
  const edges: Record<Exclude<ToastType, 'mysteryBoxBanner'>, object> = {
    success: { borderLeftColor: text.accent },
    error: { borderLeftColor: text.critical },
    warning: { borderLeftColor: text.warning },
    info: { borderLeftColor: text.secondary },
  };
  return {
    host: {
      position: 'absolute',
      left: 0,
      right: 0,
      alignItems: 'center',
      paddingHorizontal: scale(20),
      pointerEvents: 'box-none',
    } as const,
    card: {
      width: 340,
      maxWidth: '100%',
      minHeight: verticalScale(50),
      justifyContent: 'center',
      paddingVertical: verticalScale(8),
      paddingHorizontal: scale(14),
      backgroundColor: background,
      borderColor: border.primary,
      borderWidth: 1,
      borderLeftWidth: 5,
      borderRadius: moderateScale(10),
      boxShadow: '0 4px 16px rgba(23, 24, 28, 0.16)',
    } as const,
    ...edges,
    title: { ...font({ size: 15, weight: '700' }), color: text.primary },
    text: { ...font({ size: 12 }), color: text.secondary },
  };
};
