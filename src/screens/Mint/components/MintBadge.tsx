import Whitelist from '@assets/scenes/mint-whitelist.svg';
import Box from '@assets/things/box-closed.svg';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = { amount?: number; customStyle?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle> };

/** So many free mints from mystery boxes. */
export function MintMysteryBox({ amount = 1, customStyle, textStyle }: Props) {
  const themed = useThemedStyles(createStyles);
  return (
    <View style={[styles.pill, themed.mysteryBox, customStyle]}>
      <Text numberOfLines={1} style={[styles.text, themed.mysteryBoxText, textStyle]}>
        ({amount})
      </Text>
      <Box width={SIZE} height={SIZE} />
    </View>
  );
}

/** So many free mints because the player is on the white list. */
export function MintWhiteList({ amount, customStyle, textStyle }: Props) {
  const { t } = useTexts();
  const themed = useThemedStyles(createStyles);
  return (
    <View style={[styles.pill, themed.whiteList, customStyle]}>
      <Text numberOfLines={1} style={[styles.text, themed.whiteListText, textStyle]}>
        {t('mintPetRank.whiteList', { amount })}
      </Text>
      <Whitelist width={SIZE} height={SIZE} />
    </View>
  );
}

const SIZE = 20;

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: scale(4),
    paddingHorizontal: scale(12),
    paddingVertical: verticalScale(4),
    borderRadius: 1000,
  },
  text: { ...font({ size: 13, weight: '700' }), maxWidth: scale(130) },
});

const createStyles = (theme: ThemeName) => {
  const { backGroundWhiteList, mintPriceBackground, text } = themePalettes[theme];
  return StyleSheet.create({
    mysteryBox: { backgroundColor: mintPriceBackground.mintPriceContainer },
    mysteryBoxText: { color: mintPriceBackground.mintPrice },
    whiteList: { backgroundColor: backGroundWhiteList },
    whiteListText: { color: text.whiteList },
  });
};
