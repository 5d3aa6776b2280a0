import { useState } from 'react';
import { Input } from '@/components/controls/Input/Input';
import { useQrCodeScanner } from '@/components/frame/QrCodeScanner/useQrCodeScanner';

export default function Scanners() {
  const [address, setAddress] = useState('');
  const { scanButton, scannerModal } = useQrCodeScanner('wallet', setAddress);
  return (
    <>
      <Input label="Recipient" value={address} onChangeText={setAddress} component={scanButton()} />
      {scannerModal()}
    </>
  );
}
