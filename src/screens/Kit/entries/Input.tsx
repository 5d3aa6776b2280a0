/*
 * Shows the text input in its states: editable, with a second label, with an error, disabled, with
 * an icon and with several lines.
 */
import { useState } from 'react';
import { Input } from '@/components/controls/Input/Input';
import { useTexts } from '@/i18n/useTexts';
import { Sample } from '../Sample';

export default function Inputs() {
  const { t } = useTexts();
  // Feeds just the first input, which is fully controlled by it. The other inputs of that sample
  // have fixed values and no change handler, and the last two have no value at all. An error is
  // given once as a message and once as a bare true.
  const [text, setText] = useState('');
  return (
    <>
      <Sample name="states">
        <Input
          label={t('login.labelEmail')}
          placeholder={t('login.placeholderEmail')}
          value={text}
          onChangeText={setText}
        />
        <Input
          label={t('withdrawScreen.labelAmount')}
          secondLabel={`${t('withdrawScreen.labelAvailable')}: 1.2K ZLVP`}
          value="25"
        />
        <Input
          label={t('login.labelVerificationCode')}
          value="123456"
          error={t('login.errors.verificationCodeIsBadOrExpired')}
        />
        <Input label={t('general.KEYS.price')} value="150" error />
        <Input label={t('walletSettingsBackup.privateKeyModal.title')} value="0x1234" disabled />
      </Sample>
      <Sample name="picture, several lines">
        <Input iconName="search" placeholder={t('withdrawScreen.placeholderAddress')} style={{ paddingLeft: 38 }} />
        <Input
          label={t('general.KEYS.details')}
          multiline
          numberOfLines={10}
          placeholder={t('mysteryBoxes.purchaseScreen.label')}
        />
      </Sample>
    </>
  );
}
