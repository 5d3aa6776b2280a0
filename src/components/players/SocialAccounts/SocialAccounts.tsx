import { StyleSheet, View } from 'react-native';
import type { User } from '@/api/types';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ICON_NAMES } from '@/components/controls/Icon/Icon';
import { SOCIALS_IDS } from '@/components/players/SocialIcons/socials';
import { useTexts } from '@/i18n/useTexts';
import { Links } from '@/navigation/links';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { openUrlOrShowError } from '@/providers/errors/openUrlOrShowError';
import { scale } from '@/theme/scaling';
import { ConnectSocial } from './ConnectSocial';

type Props = {
  /** Gets the player with the new account. */
  onCompletedLinking?: (player: User) => void;
  /** Told when a connect sheet opens and closes, where the rows themselves stand on a sheet. */
  onSheet?: (isOpen: boolean) => void;
};

/** The platforms on which the player can link accounts, and what the accounts are for. */
export function SocialAccounts(props: Props) {
  const { t } = useTexts();
  const { config, isNewIosVersion } = useConfig();
  return (
    <View style={styles.rows}>
      <BlockHeader
        title={t('profile.socialAccountsSettings.headerTitle')}
        text={t('profile.socialAccountsSettings.headerText')}
        textInfo={isNewIosVersion ? undefined : t('profile.socialAccountsSettings.headerInfo')}
        textInfoOnPress={() => {
          const { knowledgeBaseUrl } = config ?? {};
          if (knowledgeBaseUrl) void openUrlOrShowError(knowledgeBaseUrl + Links.socializeToEarnRequirements);
        }}
        iconName={ICON_NAMES.EXPLORE}
        iconSize={20}
        iconDirection="right"
      />
      {SOCIALS_IDS.filter(id => config?.enabledSocialPlatforms?.includes(id.toUpperCase())).map(id => (
        <ConnectSocial key={id} id={id} {...props} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: scale(20) } });
