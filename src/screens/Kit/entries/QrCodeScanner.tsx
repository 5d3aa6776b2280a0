import { useState } from 'react';
import { Input } from '@/components/controls/Input/Input';
import { useQrCodeScanner } from '@/components/frame/QrCodeScanner/useQrCodeScanner';
import { useTexts } from '@/i18n/useTexts';

export default function Scanners() {
  const { t } = useTexts();
  const [address, setAddress] = useState('');
  const { scanButton, scannerModal } = useQrCodeScanner('wallet', setAddress);
  return (
    <>
      <Input
        label={t('withdrawScreen.labelAddress')}
        value={address}
        onChangeText={setAddress}
        component={scanButton()}
      />
      {scannerModal()}
    </>
  );
}
