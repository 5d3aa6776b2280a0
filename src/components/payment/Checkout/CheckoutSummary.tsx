import { TransactionSummary } from '@/components/controls/TransactionSummary/TransactionSummary';
import { useFeeInfo } from '@/components/payment/FeeInfo/useFeeInfo';
import type { TransactionResult } from '@/contracts/transactionResult';
import { useTexts } from '@/i18n/useTexts';
import { feeWithCurrency } from '@/utils/amounts';
import { getPrice, type PaymentOption } from '@/utils/prices';

type Props = {
  isFree?: boolean;
  payment?: PaymentOption | null;
  /** Before the price; "Amount" if absent. */
  priceText?: string;
  /** Of a purchase that is done: tells what it really cost. */
  transactionResult?: TransactionResult | null;
  /** In BNB. */
  estimatedTransactionFee?: string;
};

/** The fee and the price of a purchase, before and after it. */
export function CheckoutSummary({
  isFree = false,
  payment,
  priceText,
  transactionResult,
  estimatedTransactionFee,
}: Props) {
  const { t } = useTexts();
  const { renderFeeInfoIcon } = useFeeInfo();
  // Until the price is there, the fee keeps its room.
  const isOnChain = !payment || Boolean(payment.tokenAddress);
  return (
    <TransactionSummary
      values={[
        !isFree &&
          isOnChain && {
            key: t('checkout.fields.fee'),
            value:
              transactionResult?.transactionFeeFormatted ?? (payment ? feeWithCurrency(estimatedTransactionFee) : ' '),
            icon: renderFeeInfoIcon(true),
          },
        { key: priceText ?? t('checkout.fields.amount'), value: isFree ? t('checkout.free') : getPrice(payment) },
      ]}
    />
  );
}
