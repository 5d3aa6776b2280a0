/*
 * Draws one history entry as a pressable row and opens its details. describeEntry turns the entry
 * into texts, amount and colour, and the press hands the same entry and pending flag on to the
 * details screen, which therefore needn't load anything.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { HistoryRow } from '@/components/lists/HistoryRow/HistoryRow';
import { TransactionTypeIcon } from '@/components/payment/TransactionTypeIcon/TransactionTypeIcon';
import { useNavigation } from '@/hooks/useNavigation';
import { useDates } from '@/i18n/useDates';
import { useTexts } from '@/i18n/useTexts';
import { type BalanceEntry, ROUTES } from '@/navigation/routes';
import type { HeldBalanceKind } from '@/providers/HeldBalanceProvider/payouts';
import { font } from '@/theme/font';
import { themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { useTheme } from '@/theme/ThemeProvider';
import { describeEntry } from './describeEntry';

type Props = {
  /**
   * Passed in by the list instead of read from the balance's context, whose changes would render
   * each row again.
   */
  kind: HeldBalanceKind;
  entry: BalanceEntry;
  /** It has left the balance and waits to be fetched. */
  isPending: boolean;
};

/** What moved a balance. It follows no more than that, so that a further page draws no row anew. */
export function BalanceEntryRow({ kind, entry, isPending }: Props) {
  const { t } = useTexts();
  const { dateFormatter } = useDates();
  const { theme } = useTheme();
  const { navigate } = useNavigation();
  const { status, value, tone, coin, name } = describeEntry(kind, entry, isPending);
  // Both routes take the same parameters; the kind only decides which one opens.
  const details =
    kind === 'gaming' ? ROUTES.GAMING_WALLET_TRANSACTION_DETAILS : ROUTES.WALLET_REWARDS_TRANSACTION_DETAILS;
  // Only a waiting entry shows its status. The amount is the short form, so a deposit of 1500
  // reads 1.5K here, while the details show the long form.
  return (
    <HistoryRow
      picture={<TransactionTypeIcon type={entry.type} />}
      status={isPending ? status : undefined}
      title={t(name)}
      titleLines={3} // its end says what has happened
      time={dateFormatter(entry.createdAt)}
      onPress={() => navigate(details, { entry, isPending })}
    >
      <View style={styles.amount}>
        <Text style={[styles.value, { color: themePalettes[theme].text[tone] }]}>{value}</Text>
        <CoinIcon slug={coin} size={24} />
      </View>
    </HistoryRow>
  );
}

/**
 * None of these depends on the theme; the amount's colour does and is added inline.
 */
const styles = StyleSheet.create({
  amount: { flexDirection: 'row', alignItems: 'center', gap: scale(6) },
  value: font({ size: 15, height: 22, weight: '600' }),
});
