import { Button } from '@/components/controls/Button/Button';
import { StorePurchase } from '@/components/payment/StorePurchase/StorePurchase';
import { useStorePurchase } from '@/providers/StorePurchaseProvider/StorePurchaseProvider';
import { Sample } from '../Sample';

export default function StorePurchases() {
  const { setLoading, stopLoading, setError } = useStorePurchase();
  function pay() {
    setLoading('PURCHASE');
    setTimeout(stopLoading, 3000);
  }
  return (
    <Sample name="store purchase">
      <Button size="md" title="Paying" onPress={pay} />
      <Button size="md" title="Failed with a code" onPress={() => setError('PURCHASE', 'NETWORK_ERROR')} />
      <Button size="md" title="Failed without one" onPress={() => setError('PURCHASE')} />
      <StorePurchase />
    </Sample>
  );
}
