import { StyleSheet, View } from 'react-native';
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { CopyToClipboardButton } from '@/components/controls/CopyToClipboardButton/CopyToClipboardButton';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { SocialIcons } from '@/components/players/SocialIcons/SocialIcons';
import { useTexts } from '@/i18n/useTexts';
import { Links } from '@/navigation/links';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';

type Props = { platform: string; platformUsername: string };

/** Where the pet is to be shared, and the link that has to stand there. */
export function ShareYourSocialBlock({ platform, platformUsername }: Props) {
  const { t } = useTexts();
  const { theme } = useTheme();
  return (
    <View style={[stylesContainerWithBorderDefault(theme), styles.box]}>
      <View style={styles.row}>
        <SocialIcons slug={platform.toLowerCase()} />
        <TypoText type="SUBHEAD_SMALL_BOLD">{platform}</TypoText>
        <TypoText type="SUBHEAD_SMALL_SEMIBOLD" textAlign="right" numberOfLines={1} flex>
          @{platformUsername}
        </TypoText>
      </View>
      <View style={styles.row}>
        <SocialIcons slug="website" />
        <TypoText type="SUBHEAD_SMALL_BOLD">{t('socializeToEarn.shareYourPetPhoto.link')}</TypoText>
        <TypoText type="SUBHEAD_SMALL_SEMIBOLD" textAlign="right" numberOfLines={1} flex>
          {Links.webSite}
        </TypoText>
        <CopyToClipboardButton value={Links.webSite} />
      </View>
      <AlertCard text={t('socializeToEarn.shareYourPetPhoto.alert')} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: verticalScale(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
});
