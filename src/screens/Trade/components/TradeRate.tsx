/*
 * Shows the price of one `from` coin in `to`, with a button to the chart if `hasChart` is set. It
 * asks `useQuote` for a swap of exactly 1 coin, apart from the form's own quote, so the rate
 * doesn't depend on the typed amount.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { hasChart } from '@/components/frame/Chart/Chart';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { scale } from '@/theme/scaling';
import { exchangeRateNumberFormatter, toWei, valueFromWei } from '@/utils/amounts';
import type { Pair } from '../swap';
import { useQuote } from '../useQuote';

/** What one coin is worth in the other, and the way to its course. */
export function TradeRate({ pair }: { pair: Pair }) {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  // The `true` makes it quiet: a failed quote raises no toast from here.
  const { quote, isAsking } = useQuote({ ...pair, exact: 'from', amountWei: toWei(1) }, true);
  // Dots stand in while a new pair is asked for, because `quote` may still hold the answer for the
  // pair before.
  const rate = quote === undefined || isAsking ? '…' : exchangeRateNumberFormatter(valueFromWei(quote));
  return (
    <View style={styles.row}>
      <TypoText type="BODY_SMALL" additionalStyles={styles.text}>
        {`${t('trade.rate')}: `}
        <TypoText type="SUBHEAD_SMALL_BOLD">{`1 ${pair.from} = ${rate} ${pair.to}`}</TypoText>
      </TypoText>
      {hasChart && (
        <Button
          type="outline"
          size="sm"
          iconName="chart"
          aria-label={t('tradingView.title')}
          debouncedPress
          onPress={() => navigate(ROUTES.WALLET_TRADE_CHART, pair)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  text: { flex: 1 },
});
