/*
 * Shows a private key in a read-only field with a copy button in its corner. The caller decides
 * about the masking, which swaps the text for dashes and disables copying together.
 */
import { StyleSheet, View } from 'react-native';
import { CopyToClipboardButton } from '@/components/controls/CopyToClipboardButton/CopyToClipboardButton';
import { Input } from '@/components/controls/Input/Input';
import { useTexts } from '@/i18n/useTexts';
import { scale } from '@/theme/scaling';

/**
 * Always 64 dashes, whatever the key is and even without one, so the mask says nothing about it.
 */
const MASK = '-'.repeat(64);

type Props = { privateKey?: string; masked: boolean };

export function WalletPrivateKey({ privateKey = '', masked }: Props) {
  const { t } = useTexts();
  return (
    <Input
      aria-label={t('importWalletScreen.privateKeyModal.label')}
      placeholder={t('importWalletScreen.privateKeyModal.placeholder')}
      readOnly
      multiline
      numberOfLines={10}
      maxLength={128}
      textAlignVertical="top"
      value={masked ? MASK : privateKey}
      component={
        <View style={styles.copy}>
          <CopyToClipboardButton value={privateKey} disabled={masked} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ copy: { position: 'absolute', top: scale(8), right: scale(8) } });
