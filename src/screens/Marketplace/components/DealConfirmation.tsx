import { TransactionSummary } from '@/components/controls/TransactionSummary/TransactionSummary';
import { useFeeInfo } from '@/components/payment/FeeInfo/useFeeInfo';
import { ModalConfirmTransaction } from '@/components/payment/ModalConfirmTransaction/ModalConfirmTransaction';
import type { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { useBalances } from '@/providers/WalletProvider/WalletProvider';
import { coversFee, feeWithCurrency } from '@/utils/amounts';
import { type PetDeal, useDealRows } from './useDealRows';

const ROW = 120;

type Props = {
  sheet: ReturnType<typeof useVisibleHook>;
  deal: PetDeal;
  /** In BNB. */
  fee: string | undefined;
  /** Nothing is sent on the chain. */
  isFree?: boolean;
  rowsCount: number;
  onConfirm: () => unknown;
};

/** What the player confirms before a pet is offered or withdrawn. */
export function DealConfirmation({ sheet, deal, fee, isFree = false, rowsCount, onConfirm }: Props) {
  const { t } = useTexts();
  const { walletBalance } = useBalances();
  const { renderFeeInfoIcon } = useFeeInfo(sheet.close, sheet.open);
  const rows = useDealRows();
  const isBNBEnough = isFree || coversFee(walletBalance?.bnb, fee);
  return (
    <ModalConfirmTransaction
      isVisible={sheet.isVisible}
      close={sheet.close}
      onConfirm={onConfirm}
      title={t('checkout.fields.modalTitle')}
      modalHeight={ROW * rowsCount}
      disabled={!isBNBEnough}
      textWarning={isBNBEnough ? undefined : t('checkout.errors.bnbNotEnough')}
      showDeposit={!isBNBEnough}
      TransactionDetailsComponent={
        <TransactionSummary
          values={rows({
            ...deal,
            fee: isFree || !fee ? undefined : feeWithCurrency(fee),
            feeIcon: renderFeeInfoIcon(),
          })}
        />
      }
    />
  );
}
