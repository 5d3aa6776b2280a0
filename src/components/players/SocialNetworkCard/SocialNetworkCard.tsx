import { Linking, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { SocialIcons } from '@/components/players/SocialIcons/SocialIcons';
import { socialProfileLink } from '@/components/players/SocialIcons/socials';
import { useTexts } from '@/i18n/useTexts';
import { clipboard } from '@/platform/clipboard';
import { openUrlOrShowError } from '@/providers/errors/openUrlOrShowError';
import { toastSuccess } from '@/providers/errors/toasts';
import { scale } from '@/theme/scaling';

type Props = {
  socialTask: { platform: string; platformUsername: string };
  containerStyle?: StyleProp<ViewStyle>;
  /** Adds a button at the end that opens the profile too. */
  withLink?: boolean;
};

/** A social account, which opens its public profile. */
export function SocialNetworkCard({ socialTask, containerStyle, withLink = false }: Props) {
  const { t } = useTexts();
  const { platform, platformUsername } = socialTask;

  const openProfile = async () => {
    const link = socialProfileLink(platform, platformUsername);
    if (await Linking.canOpenURL(link)) return openUrlOrShowError(link);
    await clipboard.write(platformUsername);
    toastSuccess(t('socializeToEarn.shareYourPetPhoto.copyToClipboard'));
  };

  return (
    <View style={[styles.row, containerStyle]}>
      <SocialIcons slug={platform.toLowerCase()} size={32} />
      <TypoText role="link" type="SUBHEAD_MEDIUM_SEMIBOLD" flex onPress={openProfile}>
        @{platformUsername}
      </TypoText>
      {withLink && (
        <Button size="sm" iconName="explore" iconColor="onDark" aria-label={platformUsername} onPress={openProfile} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: scale(8) } });
