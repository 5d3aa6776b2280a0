/*
 * Generates a wallet on opening and shows its phrase for the player to write down. A loader covers
 * the screen until the wallet is made, and the button to the verification stays disabled as long.
 * The phrase isn't passed along in the navigation: it is read from `tmpWalletData`, which the
 * keys' provider holds.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { WalletSeedPhrase } from '@/components/payment/WalletSeedPhrase/WalletSeedPhrase';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnOpen } from '@/hooks/useOnOpen';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useKeys } from '@/providers/WalletProvider/WalletProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { waitWallet } from '@/utils/delays';
import { useOtherWallet } from './useOtherWallet';

/** Makes a new wallet each time that it opens, and shows its phrase this once. */
export function CreateWalletPassphraseScreen() {
  const { t } = useTexts();
  const { navigate, push, replace, goBack } = useNavigation();
  const { generate, tmpWalletData } = useKeys();
  const tellOfOther = useOtherWallet();
  const [isMade, setIsMade] = useState(false);

  useOnOpen(() => {
    // Each opening has its own flag. If the screen closes during the wait, `generate` isn't called
    // at all; if it closes during the generation, a successful outcome is ignored.
    let isCurrent = true;
    waitWallet()
      .then(() => (isCurrent ? generate() : undefined))
      .then(
        outcome => {
          if (!isCurrent) return;
          // The keys are bound already, so there is no new phrase to show. `replace` takes this
          // screen out of the stack, so that going back doesn't return to its loader.
          if (outcome === 'bound') replace(ROUTES.CREATE_WALLET_SUCCESS, { type: 'create' });
          else setIsMade(true);
        },
        (error: unknown) => {
          // When `tellOfOther` has dealt with the error, the player starts over from the first
          // screen. Any other error is reported even after leaving, but `goBack` needs the flag:
          // otherwise it would close whichever screen is open by then.
          if (tellOfOther(error)) return navigate(ROUTES.ADD_WALLET_INITIAL);
          errorsHandler(error, true);
          if (isCurrent) goBack();
        },
      );
    return () => {
      isCurrent = false;
    };
  });

  return (
    <Page>
      <NavigationBar filled={false} backIcon />
      <ScrollView contentContainerStyle={styles.content}>
        <BlockHeader title={t('createWalletPassphrase.title')} text={t('createWalletPassphrase.text')} />
        {isMade && <WalletSeedPhrase mnemonic={tmpWalletData?.wallet.phrase} />}
      </ScrollView>
      <ButtonsBottom
        safe
        title={t('createWalletPassphrase.button')}
        disabled={!isMade}
        onPress={() => push(ROUTES.CREATE_WALLET_VERIFICATION)}
      />
      <ModalLoader isVisible={!isMade} text={t('createWalletPassphrase.loading')} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: scale(20), paddingBottom: verticalScale(20), gap: verticalScale(20) },
});
