import { Dimensions, PixelRatio, Platform, type TextStyle } from 'react-native';

export const MAIN_FONT = 'Nunito-Regular';

const FACES: Partial<Record<string, string>> = {
  '500': 'Nunito-Medium',
  '600': 'Nunito-SemiBold',
  '700': 'Nunito-Bold',
  '800': 'Nunito-ExtraBold',
  '900': 'Nunito-Black',
};

const REFERENCE_HEIGHT = 375;
const NOTCH = 78;

function fitted(size: number): number {
  if (Platform.OS !== 'ios') return size;
  const { width, height } = Dimensions.get('window');
  const long = Math.max(width, height);
  const usable = !Platform.isPad && long >= 812 ? long - NOTCH : long;
  return Math.round(((size / Math.min(PixelRatio.get(), 2)) * usable) / REFERENCE_HEIGHT);
}

type Font = {
  size?: number;
  height?: number;
  weight?: TextStyle['fontWeight'];
  style?: TextStyle['fontStyle'];
  family?: string;
};

type FontStyle = Pick<TextStyle, 'fontFamily' | 'fontWeight' | 'fontSize' | 'lineHeight' | 'fontStyle'>;

/** A text style; each weight has a face of its own. */
export function font({ size = 14, height, weight = '400', style = 'normal', family = MAIN_FONT }: Font): FontStyle {
  const face = FACES[weight];
  return {
    ...(face ? { fontFamily: face } : { fontFamily: family, fontWeight: weight }),
    ...(size && { fontSize: fitted(size) }),
    ...(height && { lineHeight: fitted(height) }),
    fontStyle: style,
  };
}

/** The same for a line that has room for `most` letters of this size: a longer one is drawn smaller. */
export const fontToFit = (text: string, most: number, { size, ...options }: Font & { size: number }) =>
  font({ ...options, size: text.length > most ? Math.floor((size * most) / text.length) : size });
