import Correct from '@assets/marks/correct.svg';
import Wrong from '@assets/marks/wrong.svg';
import Blurry from '@assets/scenes/tips-image-blurry.svg';
import Cut from '@assets/scenes/tips-image-cut.svg';
import Default from '@assets/scenes/tips-image-default.svg';
import Glare from '@assets/scenes/tips-image-glare.svg';
import { StyleSheet, Text, View } from 'react-native';
import { useTexts } from '@/i18n/useTexts';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { SECTION } from '@/utils/headings';

const SIZE = 80;
const MARK = 20;

const examples = [
  { name: 'visible', Picture: Default, Mark: Correct },
  { name: 'cut', Picture: Cut, Mark: Wrong, left: 16 },
  { name: 'blurry', Picture: Blurry, Mark: Wrong },
  { name: 'glare', Picture: Glare, Mark: Wrong, width: 62 },
] as const;
const tips = ['tipOne', 'tipTwo', 'tipThree'] as const;

/** Shows what a photo has to be like, so that the server finds the animal on it. */
export function MintPhotoTips() {
  const { t } = useTexts();
  const themed = useThemedStyles(createStyles);
  const { isSmallLayout } = useDimensions();
  return (
    <View style={styles.block}>
      <Text role="heading" {...SECTION} style={themed.title}>
        {t('mintPickPhoto.tips.title')}
      </Text>
      <View style={styles.examples}>
        {examples.map(({ name, Picture, Mark, ...example }) => (
          <View key={name} style={styles.example}>
            <View style={themed.frame}>
              <View style={{ left: 'left' in example ? example.left : 0 }}>
                <Picture width={'width' in example ? example.width : 53} height={62} />
              </View>
            </View>
            <View style={styles.mark}>
              <Mark width={MARK} height={MARK} />
            </View>
            <Text style={[themed.text, styles.caption, isSmallLayout && styles.small]}>
              {t(`mintPickPhoto.tips.${name}`)}
            </Text>
          </View>
        ))}
      </View>
      {tips.map(name => (
        <View key={name} style={styles.tip}>
          <View style={themed.bullet} />
          <Text style={[themed.text, styles.tipText]}>{t(`mintPickPhoto.tips.${name}`)}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: verticalScale(12) },
  examples: { flexDirection: 'row', gap: scale(8), marginBottom: verticalScale(8) },
  example: { flex: 1, alignItems: 'center' },
  mark: { marginTop: -MARK / 2, marginBottom: verticalScale(4) },
  caption: { textAlign: 'center' },
  small: { fontSize: 13 }, // or it would run into the next one
  tip: { flexDirection: 'row', alignItems: 'center', gap: scale(10) },
  tipText: { flex: 1 },
});

const createStyles = (theme: ThemeName) => {
  const { text, border, surface } = themePalettes[theme];
  return StyleSheet.create({
    title: { ...font({ size: 16, height: 24, weight: '700' }), color: text.primary },
    frame: {
      alignSelf: 'stretch',
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: SIZE,
      overflow: 'hidden',
      borderWidth: 1,
      borderColor: border.primary,
      borderRadius: moderateScale(12),
      backgroundColor: surface.tertiary,
    },
    text: { ...font({ size: 15, height: 22 }), color: text.secondary },
    bullet: { width: 6, height: 6, borderRadius: 3, backgroundColor: text.accent },
  });
};
