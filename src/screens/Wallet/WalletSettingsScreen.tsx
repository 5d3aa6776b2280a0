/*
 * Offers two settings, backup and passcode, and puts both behind local authentication. Opening the
 * screen asks for it once; after that each row sends its action through behindLock, which runs it
 * at once or hands it to localAuth. Backup has one more step, a warning with a checkbox, before it
 * navigates. Passcode chooses its destination by asking whether authentication is enabled.
 */
import Backup from '@assets/scenes/wallet-settings-backup.svg';
import Passcode from '@assets/scenes/wallet-settings-passcode.svg';
import { StyleSheet } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { useLocalAuthentication } from '@/components/frame/AppLock/useLocalAuthentication';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { PageScroll } from '@/components/frame/PageScroll/PageScroll';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnOpen } from '@/hooks/useOnOpen';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { scale, verticalScale } from '@/theme/scaling';
import { SettingItem } from './components/SettingItem';

/** The way to the wallet's secrets and to the lock, itself behind the lock. */
export function WalletSettingsScreen() {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  const { localAuth, authLoading, isAuth, checkAuthEnabled, renderPassCodeCheck } = useLocalAuthentication();
  const warning = useVisibleHook();

  // No action is passed here, so opening the screen only asks for authentication. If isAuth is
  // still false afterwards, the next press on a row asks again.
  useOnOpen(() => void localAuth());

  // With isAuth false, a press on the backup row calls localAuth(warning.open) and this line opens
  // nothing itself. An action given here must therefore not count on running during the press.
  const behindLock = (action: () => void) => (isAuth ? action() : localAuth(action));
  // The check is awaited at each press and not remembered, so a passcode set up in the meantime
  // changes the route: true leads to PASSCODE_SETTINGS, false to PASSCODE_WELCOME.
  const openPasscode = async () =>
    navigate((await checkAuthEnabled()) ? ROUTES.PASSCODE_SETTINGS : ROUTES.PASSCODE_WELCOME);
  // Visibility is state of this screen and navigating doesn't reset it, so without the close the
  // warning could still be open when the player comes back.
  const openBackup = () => {
    warning.close();
    navigate(ROUTES.WALLET_SETTINGS_BACKUP);
  };

  // Both rows are disabled while authLoading holds, so neither can start a second request during a
  // running one. renderPassCodeCheck belongs to the same hook call as localAuth and has to stay in
  // the tree with it.
  return (
    <Page>
      <NavigationBar filled={false} backIcon title={t('walletSettings.title')} />
      <PageScroll contentContainerStyle={styles.content}>
        <BlockHeader title={t('walletSettings.header')} text={t('walletSettings.description')} />
        <SettingItem
          icon={<Backup />}
          title={t('walletSettings.backup.title')}
          text={t('walletSettings.backup.description')}
          disabled={authLoading}
          onPress={() => behindLock(warning.open)}
        />
        <SettingItem
          icon={<Passcode />}
          title={t('walletSettings.passcode.title')}
          text={t('walletSettings.passcode.description')}
          disabled={authLoading}
          onPress={() => behindLock(openPasscode)}
        />
      </PageScroll>
      <CustomModal
        isVisible={warning.isVisible}
        icon={<ImageZolvard type="attention" />}
        titleText={t('walletSettings.backup.modal.title')}
        infoText={t('walletSettings.backup.modal.text')}
        alertType="exclamation"
        alertText={t('walletSettings.backup.modal.alert')}
        checkboxText={t('walletSettings.backup.modal.checkbox')}
        disableFirstButtonIfNotCheckboxEnabled
        firstButtonText={t('walletSettings.backup.modal.yes')}
        onFirstButtonClick={openBackup}
        secondButtonText={t('walletSettings.backup.modal.no')}
        onSecondButtonClick={warning.close}
      />
      {renderPassCodeCheck()}
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: scale(20), gap: verticalScale(12) },
});
