/*
 * Draws one coin transfer as a row of the history and opens its details on a press.
 * describeTransfer turns the transfer and the given address into an amount and a tone. The details
 * page gets the same finished values, so it shows what the row showed.
 */
import { StyleSheet, Text } from 'react-native';
import { HistoryRow } from '@/components/lists/HistoryRow/HistoryRow';
import { TransactionTypeIcon } from '@/components/payment/TransactionTypeIcon/TransactionTypeIcon';
import { useNavigation } from '@/hooks/useNavigation';
import type { TextKey } from '@/i18n/i18n';
import { useDates } from '@/i18n/useDates';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { font } from '@/theme/font';
import { themePalettes } from '@/theme/palettes';
import { useTheme } from '@/theme/ThemeProvider';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import type { Transfer } from '../useTokenTransactions';
import { describeTransfer } from './describeTransfer';
import { TransferLink } from './TransferLink';

/**
 * coinName is the coin whose list the row stands in, which isn't always the coin of the amount.
 */
type Props = { item: Transfer; address: string; coinName: Coin };

/** One transfer of a coin. */
export function CoinTransferRow({ item, address, coinName }: Props) {
  const { t } = useTexts();
  const { dateFormatter } = useDates();
  const { theme } = useTheme();
  const { navigate } = useNavigation();
  const { type, status, explorerUrl, from, to } = item;
  // The fee isn't shown in the row; it is worked out here for the details page.
  const fee = balanceFromWei(item.txCost).valueLong;
  const { value, tone } = describeTransfer(item, address);
  // The tone is resolved to a colour here and travels as a plain value, so the details page gets
  // the palette in use at the time of the press.
  const color = themePalettes[theme].text[tone];
  const date = dateFormatter(Number(item.timeStamp));
  // Of an unknown transaction only the fee is known.
  const coin = type === 'UNKNOWN' ? Coin.bnb : coinName;
  // The coin is written after the amount only where it differs from the list's own: an UNKNOWN
  // transfer in a list of Coin.zlv reads as the value followed by Coin.bnb, while in a list of
  // Coin.bnb it is the bare value. The title's key is built from the type and cast, so the
  // compiler won't report a type without a text.
  return (
    <HistoryRow
      picture={<TransactionTypeIcon type={type} />}
      status={status}
      title={t(`wallet.transactions.coin.${type}.name` as TextKey)}
      time={date}
      link={<TransferLink explorerUrl={explorerUrl} />}
      onPress={() =>
        navigate(ROUTES.WALLET_COINS_TRANSACTION_DETAILS, {
          transaction: {
            type,
            status,
            date,
            value,
            color,
            fee,
            explorerUrl,
            addressFrom: from,
            addressTo: to,
            coinName: coin,
          },
        })
      }
    >
      <Text style={[styles.amount, { color }]}>{coin === coinName ? value : `${value} ${coin}`}</Text>
    </HistoryRow>
  );
}

const styles = StyleSheet.create({ amount: font({ size: 15, height: 22, weight: '600' }) });
