import { StyleSheet, Text, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import type { SocialTask } from '@/api/types';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { useTexts } from '@/i18n/useTexts';
import { getDeeplinkSocializeToEarn } from '@/navigation/links';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import type { SocialToEarnCardTemplate } from '@/providers/PlayProvider/cardTemplates';
import { font } from '@/theme/font';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { isWeb } from '@/utils/env';
import { DazadLogo } from './DazadLogo';

type Props = {
  task: SocialTask | undefined;
  templateColor: SocialToEarnCardTemplate;
  /** Leaves room above and below, where the platform puts its own controls. */
  tiktok?: boolean;
};

/** The card by which other players find a shared pet: its picture, its code, and the code to be scanned. */
export function PetCardIdNew({ task, templateColor, tiktok = false }: Props) {
  const { t } = useTexts();
  const { windowWidth } = useDimensions();
  const { cardTypeId, background, title, logo, ...code } = templateColor;
  const isBranded = cardTypeId === 'Dazad';
  return (
    <View
      collapsable={false}
      style={[styles.card, { backgroundColor: background }, tiktok && { marginVertical: windowWidth / 2 }]}
    >
      {isBranded && <DazadLogo width={204} height={24} color={logo} />}
      <Text allowFontScaling={false} style={[styles.title, isBranded && styles.brandedTitle, { color: title }]}>
        {t(`socializeToEarn.createShareTemplate.socialCardTemplate.${cardTypeId}`)}
      </Text>
      <View style={styles.row}>
        <CacheImage source={task?.pet?.image.url} alt="Pet ID" isCaptured style={styles.pet} />
        <View style={[styles.code, { backgroundColor: code.qrCodeBackground }]}>
          <Text allowFontScaling={false} style={[styles.token, { color: code.qrCodeTitle }]}>
            #{task?.token.toUpperCase()}
          </Text>
        </View>
        {!isBranded && (
          <View style={[styles.qrCode, { backgroundColor: code.qrCodeImageBackground }]}>
            <QRCode
              value={getDeeplinkSocializeToEarn(task?.token)}
              size={40}
              color={code.qrCodeImageColor}
              backgroundColor={code.qrCodeImageBackground}
            />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 16, paddingLeft: 16, borderRadius: moderateScale(12), overflow: 'hidden' },
  title: { ...font({ size: 24, height: 30, weight: '900' }), paddingRight: 16 },
  brandedTitle: { ...font({ size: 22, height: 28, weight: '900' }), marginTop: 6 },
  row: { minHeight: 128, marginTop: verticalScale(12), alignItems: 'flex-start' },
  // Runs out of the card at its right and lower edge.
  pet: {
    position: 'absolute',
    right: -22,
    width: isWeb ? 212 : 232,
    height: 212,
    borderTopLeftRadius: 1000,
    borderTopRightRadius: 1000,
    borderBottomLeftRadius: 28,
    borderBottomRightRadius: 28,
  },
  code: { paddingHorizontal: scale(12), paddingVertical: verticalScale(8), borderRadius: 40 },
  token: font({ size: 18, height: 24, weight: '700' }),
  qrCode: { marginTop: verticalScale(40), padding: 4, borderRadius: moderateScale(8) },
});
