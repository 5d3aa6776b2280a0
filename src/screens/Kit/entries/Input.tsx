import { useState } from 'react';
import { Input } from '@/components/controls/Input/Input';
import { Sample } from '../Sample';

const LONG = 'Сумма, которую вы хотите перевести на другой кошелёк';

export default function Inputs() {
  const [text, setText] = useState('');
  return (
    <>
      <Sample name="states">
        <Input label="Email" placeholder="you@example.com" value={text} onChangeText={setText} />
        <Input label={LONG} secondLabel="Available: 1.2K ZLVP" value="25" />
        <Input label="Name" value="Miso" error="Это имя уже занято. Придумайте, пожалуйста, какое-нибудь другое имя" />
        <Input label="Slippage" value="150" error />
        <Input label="Private key" value="0x1234" disabled />
      </Sample>
      <Sample name="picture, several lines">
        <Input iconName="search" placeholder="Search" style={{ paddingLeft: 38 }} />
        <Input label="Message" multiline numberOfLines={10} placeholder="Tell us more" />
      </Sample>
    </>
  );
}
