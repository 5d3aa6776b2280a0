/*
 * Imports a wallet from a typed or pasted private key in a bottom sheet. It runs the same start as
 * the phrase screen but through its own call of useImportWallet, so its error and busy state are
 * separate from those of the screen beneath. A failed attempt leaves the key in the field to be
 * corrected, while success closes the sheet before the navigation to the success screen.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { Input } from '@/components/controls/Input/Input';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { useTexts } from '@/i18n/useTexts';
import { useKeys } from '@/providers/WalletProvider/WalletProvider';
import { useImportWallet } from '../useImportWallet';

type Props = { isVisible: boolean; onClose: () => void };

export function ImportPrivateKeyModal({ isVisible, onClose }: Props) {
  const { t } = useTexts();
  const { fromPrivateKey } = useKeys();
  const { error, setError, isBusy, start } = useImportWallet();
  const [privateKey, setPrivateKey] = useState('');

  // The parent keeps this component mounted while the sheet is hidden, so its state would outlive
  // a closing. The key and the error are therefore emptied by hand, both when the player closes
  // the sheet and after an import.
  const close = () => {
    setPrivateKey('');
    setError(undefined);
    onClose();
  };

  return (
    <ModalBottom
      isVisible={isVisible}
      onClose={close}
      titleText={t('importWalletScreen.privateKeyModal.title')}
      additionalText={t('importWalletScreen.privateKeyModal.text')}
      modalHeight={650}
      smartHandleExpand
    >
      <Input
        label={t('importWalletScreen.privateKeyModal.label')}
        placeholder={t('importWalletScreen.privateKeyModal.placeholder')}
        multiline
        numberOfLines={10}
        maxLength={128}
        textAlignVertical="top"
        value={privateKey}
        onChangeText={setPrivateKey}
        error={error}
      />
      <ButtonsBottom
        safe
        containerStyle={styles.foot}
        title={t('importWalletScreen.privateKeyModal.button')}
        disabled={!privateKey || isBusy}
        onPress={() =>
          start({
            // An error does not disable the button here, unlike on the phrase screen: start clears
            // the old error itself at each new attempt.
            read: () => fromPrivateKey(privateKey),
            unreadable: t('importWalletScreen.errors.privateKeyError'),
            toastPosition: 'top',
            onImported: close,
          })
        }
      />
      <ModalLoader isVisible={isBusy} text={t('importWalletInit.loading')} />
    </ModalBottom>
  );
}

const styles = StyleSheet.create({ foot: { paddingHorizontal: 0 } });
