import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Animation } from '@/components/controls/Animation/Animation';
import { useTexts } from '@/i18n/useTexts';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { font } from '@/theme/font';
import { themePalettes } from '@/theme/palettes';
import { verticalScale } from '@/theme/scaling';
import { useTheme } from '@/theme/ThemeProvider';

type Props = {
  /** Under the animation; an empty one leaves only the animation. */
  text?: string;
  containerStyles?: StyleProp<ViewStyle>;
  imageStyles?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Fills the screen as a page of its own. */
  fullPage?: boolean;
  /** Keeps the light theme's colours in the dark theme too. */
  isOneTheme?: boolean;
};

export function LoadingComponent({
  text,
  containerStyles,
  imageStyles,
  textStyle,
  fullPage = false,
  isOneTheme = false,
}: Props) {
  const { t } = useTexts();
  const { theme } = useTheme();
  const { safeTop } = useDimensions();
  const palette = themePalettes[isOneTheme ? 'light' : theme];
  const caption = text ?? t('general.loading');
  const indicator = (
    <View role="status" style={[styles.block, containerStyles]}>
      <Animation animation="running" isBusy style={[styles.picture, imageStyles]} />
      {caption !== '' && <Text style={[styles.text, { color: palette.text.primary }, textStyle]}>{caption}</Text>}
    </View>
  );
  if (!fullPage) return indicator;
  return (
    <View style={[styles.page, { backgroundColor: palette.background, paddingTop: safeTop + verticalScale(20) }]}>
      {indicator}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  block: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: 64, marginBottom: 5 },
  text: { ...font({ size: 12, height: 16, weight: '600' }), textAlign: 'center' },
});
