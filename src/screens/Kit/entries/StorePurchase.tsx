import { useState } from 'react';
import { Button } from '@/components/controls/Button/Button';
import { StorePurchase } from '@/components/payment/StorePurchase/StorePurchase';
import { Sample } from '../Sample';

const idle = { isStoreError: false, isStoreLoading: false, errorCode: '' };
const states = {
  Paying: { ...idle, isStoreLoading: true },
  'Failed with a code': { ...idle, isStoreError: true, errorCode: 'NETWORK_ERROR' },
  'Failed without one': { ...idle, isStoreError: true },
};

export default function StorePurchases() {
  const [state, setState] = useState(idle);
  const show = (next: typeof idle) => {
    setState(next);
    if (next.isStoreLoading) setTimeout(() => setState(idle), 3000);
  };
  return (
    <Sample name="store purchase">
      {Object.entries(states).map(([name, next]) => (
        <Button key={name} size="md" title={name} onPress={() => show(next)} />
      ))}
      <StorePurchase {...state} errorType="PURCHASE" loadingType="PURCHASE" action={() => setState(idle)} />
    </Sample>
  );
}
