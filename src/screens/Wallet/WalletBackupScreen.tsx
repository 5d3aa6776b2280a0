/*
 * Shows the wallet's recovery phrase or its private key behind a lock. Backup reads both secrets
 * when it opens and keeps them in component state, then picks one of three views: phrase with the
 * key in a sheet, key alone, or an empty notice. Secret frames the first two and owns the switch
 * between masked and plain.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Button } from '@/components/controls/Button/Button';
import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { Locked } from '@/components/frame/AppLock/Locked';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { PageScroll } from '@/components/frame/PageScroll/PageScroll';
import { WalletSeedPhrase } from '@/components/payment/WalletSeedPhrase/WalletSeedPhrase';
import { useOnOpen } from '@/hooks/useOnOpen';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useKeys } from '@/providers/WalletProvider/WalletProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { WalletPrivateKey } from './components/WalletPrivateKey';

/**
 * As a whole this is undefined while reading. An object with neither field means that reading is
 * over and there is nothing to show.
 */
type Secrets = { mnemonic?: string; privateKey?: string };

/** The secrets of the player's wallet, in this screen's memory only. */
function useSecrets() {
  const { getMnemonic, getPrivateKey } = useKeys();
  const [secrets, setSecrets] = useState<Secrets>();
  useOnOpen(() => {
    // The handler ends in undefined, so a failed phrase reaches Promise.all as a missing one and
    // doesn't reject it.
    const words = getMnemonic().catch((error: unknown) => void errorsHandler(error)); // the key alone is of use, too
    // Both values land in a single update. Set one by one, the screen could show the key view
    // first and then jump to the phrase.
    Promise.all([words, getPrivateKey()]).then(
      ([mnemonic, privateKey]) => setSecrets({ mnemonic, privateKey }),
      (error: unknown) => {
        errorsHandler(error);
        // The empty object ends the loading state. Left undefined, Backup would stay blank after
        // the error instead of showing its empty notice.
        setSecrets({});
      },
    );
  });
  return secrets;
}

/**
 * The children are a function, so each secret draws its own masked form while the state stays in
 * Secret.
 */
type SecretProps = { title: string; text: string; link?: ReactNode; children: (masked: boolean) => ReactNode };

/** Something that shows only while the player wants it to. */
function Secret({ title, text, link, children }: SecretProps) {
  const { t } = useTexts();
  // Starts masked on every mount. A long press reveals and a plain press hides again, so a passing
  // tap can't uncover the secret.
  const [masked, setMasked] = useState(true);
  return (
    <PageScroll contentContainerStyle={styles.content}>
      <BlockHeader title={title} text={text} />
      {link}
      <AlertCard type="exclamation" text={t('walletSettings.backup.modal.alert')} />
      {children(masked)}
      <Button
        title={t(masked ? 'walletSettingsBackup.buttons.hidden' : 'walletSettingsBackup.buttons.visible')}
        iconName={masked ? 'revealed' : 'reveal'}
        iconColor="onDark"
        onLongPress={() => setMasked(false)}
        onPress={() => setMasked(true)}
      />
    </PageScroll>
  );
}

function Backup() {
  const { t } = useTexts();
  const secrets = useSecrets();
  const keySheet = useVisibleHook();
  // Blank while the secrets are being read, so the empty notice doesn't flash up before the answer
  // is known.
  if (!secrets) return null;
  const { mnemonic, privateKey } = secrets;

  // The phrase wins when both secrets exist. The key is then one step away in the sheet, which
  // shows it unmasked and has no switch of its own.
  if (mnemonic)
    return (
      <>
        <Secret
          title={t('walletSettingsBackup.mnemonic.title')}
          text={t('walletSettingsBackup.mnemonic.text')}
          link={
            <Button
              type="text"
              size="md"
              iconName="key"
              title={t('walletSettingsBackup.viewPrivateKey')}
              onPress={keySheet.open}
              containerStyle={styles.link}
            />
          }
        >
          {masked => <WalletSeedPhrase mnemonic={mnemonic} masked={masked} />}
        </Secret>
        <ModalBottom
          isVisible={keySheet.isVisible}
          onClose={keySheet.close}
          titleText={t('walletSettingsBackup.privateKeyModal.title')}
          additionalText={t('walletSettingsBackup.privateKeyModal.text')}
          modalHeight={650}
        >
          <WalletPrivateKey privateKey={privateKey} masked={false} />
        </ModalBottom>
      </>
    );
  // Reached without a phrase, whether the wallet has none or reading it failed.
  if (privateKey)
    return (
      <Secret title={t('walletSettingsBackup.privateKey.title')} text={t('walletSettingsBackup.privateKey.text')}>
        {masked => <WalletPrivateKey privateKey={privateKey} masked={masked} />}
      </Secret>
    );
  return (
    <EmptyList
      emptyTitle={t('walletSettingsBackup.emptyTitle')}
      emptyText={t('walletSettingsBackup.emptyText')}
      withAnimation="cry"
    />
  );
}

/**
 * Backup has to stay inside Locked, because it is the part that reads the secrets. Calling
 * useSecrets up here would run that read outside the lock.
 */
export function WalletBackupScreen() {
  return (
    <Page>
      <Locked>
        <NavigationBar filled={false} backIcon />
        <Backup />
      </Locked>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: scale(20), gap: verticalScale(16) },
  link: { alignSelf: 'flex-start' },
});
