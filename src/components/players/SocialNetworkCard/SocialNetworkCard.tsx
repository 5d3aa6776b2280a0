import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { openSocialProfile } from '@/components/players/SocialIcons/openSocialProfile';
import { SocialIcons } from '@/components/players/SocialIcons/SocialIcons';
import { scale } from '@/theme/scaling';

type Props = {
  socialTask: { platform: string; platformUsername: string };
  containerStyle?: StyleProp<ViewStyle>;
  /** Adds a button at the end that opens the profile too. */
  withLink?: boolean;
};

/** A social account, which opens its public profile. */
export function SocialNetworkCard({ socialTask, containerStyle, withLink = false }: Props) {
  const { platform, platformUsername } = socialTask;

  const openProfile = () => openSocialProfile(platform, platformUsername);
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
