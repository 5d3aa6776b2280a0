/*
 * Draws a text as a QR code on a themed card. The card is one image for assistive technology,
 * labelled with the encoded text itself.
 */
import { StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

/**
 * Encoded exactly as given; `ModalDeposit` passes a bare address.
 */
type Props = { link: string };

export function QrCodeImage({ link }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View role="img" aria-label={link} style={styles.card}>
      <View style={styles.paper}>
        <QRCode value={link} size={scale(180)} />
      </View>
    </View>
  );
}

/**
 * Only the card follows the theme. Its shadow has no blur, which makes it a solid edge 4 pixels
 * below.
 */
const createStyles = (theme: ThemeName) => {
  const { backgroundDefault, borderColorDefault, shadowColorDefault } = themePalettes[theme].purchasingFrom;
  return StyleSheet.create({
    card: {
      padding: scale(16),
      borderWidth: 1,
      borderRadius: moderateScale(12),
      borderColor: borderColorDefault,
      backgroundColor: backgroundDefault,
      boxShadow: `0 4px 0 ${shadowColorDefault}`,
    },
    paper: { padding: scale(8), backgroundColor: '#fff' }, // scanners need the white edge
  });
};
