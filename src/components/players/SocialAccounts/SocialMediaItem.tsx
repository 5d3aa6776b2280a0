import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { InfoIcon } from '@/components/controls/InfoIcon/InfoIcon';
import { StatusIcon } from '@/components/controls/StatusIcon/StatusIcon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { type SocialId, SOCIALS } from '@/components/players/SocialIcons/socials';
import { useTexts } from '@/i18n/useTexts';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { FacebookInfo } from './FacebookInfo';

type Props = { id: SocialId; onConnectPress: () => void; onDisconnectPress: () => void };

/** A platform with the player's account there, or with what an account has to meet. */
export function SocialMediaItem({ id, onConnectPress, onDisconnectPress }: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { isNewIosVersion } = useConfig();
  const account = useUser().user?.[id];
  const { text: platform, icon, terms } = SOCIALS[id];
  const status = t(`socialMediaConnect.status.${account?.isVerified ? 'success' : 'moderating'}`);
  const action = t(account ? 'socialMediaConnect.disconnect' : 'socialMediaConnect.connect');
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        {icon}
        <View style={styles.names}>
          <View style={styles.platform}>
            <TypoText type="SUBHEAD_BIG_BOLD">{platform}</TypoText>
            {account && account.isVerified !== undefined && (
              <InfoIcon
                about={`${platform}: ${status}`}
                icon={<StatusIcon slug={account.isVerified ? 'CONFIRMED' : 'PENDING'} />}
                tooltipContent={status}
                timeout={3000}
              />
            )}
          </View>
          {account && (
            <TypoText type="SUBHEAD_SMALL_SEMIBOLD" numberOfLines={1}>
              @{account.username}
            </TypoText>
          )}
        </View>
        <Button
          type={account ? 'critical' : 'fill'}
          size="sm"
          title={action}
          aria-label={`${action} ${platform}`}
          onPress={account ? onDisconnectPress : onConnectPress}
        />
      </View>
      {!account && !isNewIosVersion && (
        <View role="list">
          {terms.map(term => (
            <View key={term} role="listitem" style={styles.term}>
              <TypoText aria-hidden type="BODY_SMALL">
                •
              </TypoText>
              <TypoText type="BODY_SMALL" flex>
                {t(term)}
              </TypoText>
            </View>
          ))}
        </View>
      )}
      {!account && id === 'facebook' && <FacebookInfo onAction={onConnectPress} />}
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { background, border } = themePalettes[theme];
  return StyleSheet.create({
    card: {
      gap: verticalScale(12),
      padding: scale(16),
      borderWidth: 1,
      borderRadius: moderateScale(12),
      borderColor: border.primary,
      backgroundColor: background,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
    names: { flex: 1 },
    platform: { flexDirection: 'row', alignItems: 'center', gap: scale(6) },
    term: { flexDirection: 'row', gap: scale(8) },
  });
};
