import { font } from '@/theme/font';
import { type Palette, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';

export type ButtonType = 'fill' | 'outline' | 'critical' | 'success' | 'text';
export type ButtonSize = 'sm' | 'md' | 'lg';

type Colors = {
  /** The layer that shows below the face as a lip. */
  plate: string;
  face: string;
  border: string;
  pressed: string;
  title: string;
  icon: string;
};

const still = (plate: string, face: string, border: string, title: string, icon = title): Colors => ({
  plate,
  face,
  border,
  pressed: face,
  title,
  icon,
});

const textOnly = (color: string): Colors => still('transparent', 'transparent', 'transparent', color);

const colorsOf = (p: Palette): Record<ButtonType, { enabled: Colors; disabled: Colors }> => {
  // Coloured faces are light in both themes, and so need dark icons in both.
  const onColor = { title: p.text.onDark, icon: p.alwaysOneColor.text };
  return {
    fill: {
      enabled: {
        plate: p.buttonShadow,
        face: p.buttonBackground,
        border: p.buttonBackground,
        pressed: p.buttonBackgroundPress,
        ...onColor,
      },
      disabled: still(
        p.buttonShadowDisabled,
        p.buttonBackgroundDisabled,
        p.buttonBackgroundDisabled,
        p.buttonTextDisabled,
      ),
    },
    outline: {
      enabled: {
        plate: p.buttonShadowOutline,
        face: p.buttonBackgroundOutline,
        border: p.buttonBorderOutline,
        pressed: p.buttonBackgroundPressOutline,
        title: p.buttonText,
        icon: p.buttonText,
      },
      disabled: still(
        p.buttonShadowDisabledOutline,
        p.buttonBackgroundOutlineDisabled,
        p.buttonBorderOutline,
        p.buttonTextDisabled,
        p.text.onDark,
      ),
    },
    critical: {
      enabled: {
        plate: p.buttonShadowCritical,
        face: p.buttonBackgroundCritical,
        border: p.buttonBorderCritical,
        pressed: p.buttonBackgroundPressCritical,
        ...onColor,
      },
      disabled: still(
        p.buttonShadowDisabledCritical,
        p.buttonBackgroundCriticalDisabled,
        p.buttonBackgroundCriticalDisabled,
        p.buttonTextCriticalDisabled,
      ),
    },
    success: {
      enabled: {
        plate: p.buttonShadowSuccess,
        face: p.buttonBackgroundSuccess,
        border: p.buttonBorderSuccess,
        pressed: p.buttonBackgroundPressSuccess,
        ...onColor,
      },
      disabled: still(
        p.buttonShadowDisabledSuccess,
        p.buttonBackgroundSuccessDisabled,
        p.buttonBackgroundSuccessDisabled,
        p.buttonTextSuccessDisabled,
      ),
    },
    text: { enabled: textOnly(p.buttonTextTexted), disabled: textOnly(p.buttonTextTextedDisabled) },
  };
};

export const buttonColors = { light: colorsOf(themePalettes.light), dark: colorsOf(themePalettes.dark) };

export const buttonSizes = {
  lg: {
    padding: { paddingVertical: verticalScale(11), paddingHorizontal: scale(24) },
    lip: verticalScale(4),
    square: scale(44),
    icon: 20,
    title: font({ size: 16, height: 22, weight: '700' }),
  },
  md: {
    padding: { paddingVertical: verticalScale(8), paddingHorizontal: scale(20) },
    lip: verticalScale(3),
    square: scale(32),
    icon: 16,
    title: { ...font({ size: 14, height: 22, weight: '700' }), letterSpacing: 0.08 },
  },
  sm: {
    padding: { paddingVertical: verticalScale(3), paddingHorizontal: scale(12) },
    lip: verticalScale(2),
    square: scale(24),
    icon: 12,
    title: font({ size: 12, height: 16, weight: '700' }),
  },
};
