/*
 * Fills an empty history with the caller's words and a deposit button, leaving it to the caller
 * what the button opens.
 */
import { Button } from '@/components/controls/Button/Button';
import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { useTexts } from '@/i18n/useTexts';

/**
 * The title and text arrive already translated; only the button's label is looked up here.
 */
type Props = { title: string; text: string; onDepositPress: () => void };

/** Stands in place of a history without entries. */
export function NoTransfers({ title, text, onDepositPress }: Props) {
  const { t } = useTexts();
  return (
    <EmptyList
      withAnimation="cry"
      emptyTitle={title}
      emptyText={text}
      ButtonComponent={
        <Button type="text" iconName="deposit" iconColor="green" title={t('wallet.deposit')} onPress={onDepositPress} />
      }
    />
  );
}
