import { Platform, StatusBar, type TextStyle, type ViewStyle } from 'react-native';
import { isWeb } from '@/utils/env';
import { font } from './font';
import { type ThemeName, themePalettes } from './palettes';
import { moderateScale, scale, verticalScale } from './scaling';

const fill: ViewStyle = { width: '100%', height: '100%' };

export const stylesFlex = (): ViewStyle => ({ flex: 1 });

export const stylesSafeArea = (theme: ThemeName): ViewStyle => ({
  flex: 1,
  backgroundColor: themePalettes[theme].background,
});

export const stylesModalNavigationFix = (): ViewStyle => ({
  paddingTop: Platform.OS === 'android' ? StatusBar.currentHeight : 0,
});

/** For a sheet whose content has the title: in browsers, its own button stands above that. */
export const stylesSheetTop = (): ViewStyle => ({ paddingTop: isWeb ? 0 : verticalScale(20) });

export const stylesAlignCenter = (flex = true): ViewStyle => ({
  ...(flex && { flex: 1 }),
  alignItems: 'center',
  justifyContent: 'center',
  alignSelf: 'center',
});

export const stylesLoadMore = (): ViewStyle => ({ marginBottom: verticalScale(20) });

export const stylesOverlayBlock = (theme: ThemeName, opacity = 0.6): ViewStyle => ({
  ...fill,
  position: 'absolute',
  backgroundColor: theme === 'dark' ? `rgba(35, 36, 42, ${opacity})` : `rgba(255, 255, 255, ${opacity})`,
});

export const stylesAbsoluteFullImage = () =>
  ({ ...fill, flex: 1, position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 }) as const;

/** For fields that show their focus in another way. */
export const stylesWebOutlines = () => ({ outlineWidth: 0, outlineStyle: 'none' }) as unknown as ViewStyle;

/** For addresses, which have no place to break at, and what stands beside them. Phones find one by themselves. */
export const stylesBreakAnywhere = () => (isWeb ? { overflowWrap: 'anywhere' } : {}) as TextStyle;

export const stylesAnimation = () => ({ width: 180, height: 180 });

export const stylesPriceInUsd = (theme: ThemeName) => ({
  ...font({ size: 12, height: 16, weight: '600' }),
  color: themePalettes[theme].text.secondary,
});

/** White text that stays readable where its background turns light. */
export const stylesTextOnGradient = () => ({
  color: themePalettes.light.text.onLight,
  textShadowColor: 'rgba(47, 51, 66, 0.4)',
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 3,
});

export const stylesContainerWithBorderDefault = (theme: ThemeName): ViewStyle => ({
  borderRadius: moderateScale(12),
  paddingHorizontal: scale(16),
  paddingVertical: verticalScale(16),
  borderWidth: 1,
  borderColor: themePalettes[theme].border.primary,
});

/** For one frame among others. */
export const stylesMarked = (theme: ThemeName): ViewStyle => ({
  borderColor: themePalettes[theme].border.accent,
  boxShadow: `0 4px 0 ${themePalettes[theme].shadow.selected}`,
});

export const stylesRowAlign = (flex = false): ViewStyle => ({
  ...(flex && { flex: 1 }),
  flexDirection: 'row',
  alignItems: 'center',
});

export const stylesRowSpaceBetween = (): ViewStyle => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
});

export const combineStyle = <T>(...styles: (T | undefined | null | false | 0 | '')[]): T[] =>
  styles.filter((style): style is T => Boolean(style));

/** A hexadecimal colour made translucent; the opacity is a share (0 to 1) or a percentage. */
export function convertHexToRGBA(hex: string, alpha = 1): string {
  const digits = hex.replace('#', '').replace(/^(.)(.)(.)$/, '$1$1$2$2$3$3');
  const part = (start: number) => Number.parseInt(digits.slice(start, start + 2), 16);
  return `rgba(${part(0)},${part(2)},${part(4)},${alpha > 1 && alpha <= 100 ? alpha / 100 : alpha})`;
}

/** Stands on a picture, with a small sign inside. */
export const stylesRoundFrame = (theme: ThemeName): ViewStyle => ({
  width: 32,
  height: 32,
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
  borderRadius: 16,
  borderColor: themePalettes[theme].border.primary,
  backgroundColor: themePalettes[theme].background,
});
