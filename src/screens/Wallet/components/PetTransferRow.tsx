/*
 * Draws one pet transfer as a row of the history and opens its details on a press. The row itself
 * needs only the transfer, while the list of pets serves to find the full pet for the details
 * page.
 */
import type { Pet } from '@/api/types';
import { HistoryRow } from '@/components/lists/HistoryRow/HistoryRow';
import { TransactionTypeIcon } from '@/components/payment/TransactionTypeIcon/TransactionTypeIcon';
import { useNavigation } from '@/hooks/useNavigation';
import type { TextKey } from '@/i18n/i18n';
import { useDates } from '@/i18n/useDates';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { balanceFromWei } from '@/utils/amounts';
import type { Transfer } from '../useTokenTransactions';
import { TransferLink } from './TransferLink';

/** One transfer of a pet; those that are gone have only their number. */
export function PetTransferRow({ item, pets }: { item: Transfer; pets: Pet[] }) {
  const { t } = useTexts();
  const { dateFormatter } = useDates();
  const { navigate } = useNavigation();
  const { type, status, explorerUrl, from, to, txCost } = item;
  // A transfer may come without a tokenID; the fallback keeps the title and the details working
  // with a string.
  const tokenID = item.tokenID ?? '';
  const date = dateFormatter(Number(item.timeStamp));
  // A tokenID of 42 ends the title with #42. The pet is looked up on the press, not on each
  // render, and find gives undefined when the list doesn't hold it, so the details page must
  // manage with the number alone.
  return (
    <HistoryRow
      picture={<TransactionTypeIcon type={type} />}
      status={status}
      title={`${t(`wallet.transactions.nft.${type}.name` as TextKey)} #${tokenID}`}
      time={date}
      link={<TransferLink explorerUrl={explorerUrl} />}
      onPress={() =>
        navigate(ROUTES.WALLET_NFTS_TRANSACTION_DETAILS, {
          transaction: {
            type,
            status,
            date,
            explorerUrl,
            tokenID,
            fee: balanceFromWei(txCost).valueLong,
            addressFrom: from,
            addressTo: to,
            pet: pets.find(({ tokenId }) => tokenId === tokenID),
          },
        })
      }
    />
  );
}
