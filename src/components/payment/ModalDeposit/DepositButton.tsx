import { Button } from '@/components/controls/Button/Button';
import { useTexts } from '@/i18n/useTexts';

/** Stands where the player reads that a coin is short. */
export function DepositButton({ onPress }: { onPress?: () => void }) {
  const { t } = useTexts();
  return (
    <Button type="text" size="md" title={t('checkout.deposit')} iconName="plus" iconColor="green" onPress={onPress} />
  );
}
