/*
 * Shows one transfer, taken whole from the route's params, so nothing is fetched here. The
 * presence of a token id splits coins from pets and picks the family of texts, the amount and the
 * first row. Status and type then choose the wording and which of the two addresses is shown.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CopyToClipboardButton } from '@/components/controls/CopyToClipboardButton/CopyToClipboardButton';
import type { TagStatusName } from '@/components/controls/TagStatus/TagStatus';
import { ExplorerLink } from '@/components/payment/ExplorerLink/ExplorerLink';
import { TransactionDetails } from '@/components/payment/TransactionDetails/TransactionDetails';
import { NFTIcon } from '@/components/pets/NFTIcon/NFTIcon';
import type { TextKey } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { font } from '@/theme/font';
import { themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { stylesBreakAnywhere } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';
import { feeWithCurrency } from '@/utils/amounts';

/**
 * Both routes lead to this one component, so the params of each have to carry a transaction of the
 * shape read below.
 */
type Props = ScreenProps<
  typeof ROUTES.WALLET_COINS_TRANSACTION_DETAILS | typeof ROUTES.WALLET_NFTS_TRANSACTION_DETAILS
>;

/** A transfer of a coin or of a pet. */
export function TransactionDetailsScreen({ route }: Props) {
  const { t } = useTexts();
  const { transaction } = route.params;
  const { type, status, date, addressFrom, addressTo, fee, explorerUrl } = transaction;
  // Compared with undefined and not tested for truth, so a token with id 0 still counts as a pet.
  const isPet = transaction.tokenID !== undefined;
  // The cast switches off the compiler's check of the key. A new status or type needs its texts
  // under both nft and coin, or the gap shows up first at run time.
  const text = (key: string) => t(`wallet.transactions.${isPet ? 'nft' : 'coin'}.${key}` as TextKey);
  // The other side of the transfer: the receiver for a withdrawal, the sender for a deposit. If it
  // is missing, its row is left out.
  const address = { WITHDRAW: addressTo, DEPOSIT: addressFrom }[type];
  // A confirmed transfer is described by its type, so a confirmed coin deposit reads
  // wallet.transactions.coin.DEPOSIT.text, and any other status by its own text. Rows that come
  // out falsy stand for no row. A pet whose data is absent falls back to its token id, such as
  // #12.
  return (
    <TransactionDetails
      status={status as TagStatusName}
      title={text(`${status}.title`)}
      amount={isPet ? undefined : `${transaction.value} ${transaction.coinName}`}
      amountColor={isPet ? undefined : transaction.color}
      text={text(`${status === 'CONFIRMED' ? type : status}.text`)}
      link={explorerUrl && <ExplorerLink explorerUrl={explorerUrl} />}
      rows={[
        isPet &&
          (transaction.pet
            ? {
                key: t('wallet.nft.nft'),
                value: <NFTIcon pet={transaction.pet} title={`${text(`${type}.name`)} "${transaction.pet.name}"`} />,
              }
            : { key: t('wallet.nft.tokenId'), value: `#${transaction.tokenID}` }),
        { key: t('wallet.date'), value: date },
        address && {
          key: t(type === 'WITHDRAW' ? 'wallet.toAddress' : 'wallet.fromAddress'),
          value: <Address value={address} />,
        },
        fee && { key: t('wallet.blockChainFee'), value: feeWithCurrency(fee) },
      ]}
    />
  );
}

function Address({ value }: { value: string }) {
  const { theme } = useTheme();
  return (
    <View style={styles.row}>
      <Text style={[styles.address, { color: themePalettes[theme].text.primary }]}>{value}</Text>
      <CopyToClipboardButton value={value} />
    </View>
  );
}

/**
 * An address has no spaces to wrap at, and flexShrink makes it give up width, so the copy button
 * beside it stays on the screen.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  address: {
    ...font({ size: 15, height: 22, weight: '600' }),
    flexShrink: 1,
    textAlign: 'right',
    ...stylesBreakAnywhere(),
  },
});
