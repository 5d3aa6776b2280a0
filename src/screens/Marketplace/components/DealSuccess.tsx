import { TransactionSummary } from '@/components/controls/TransactionSummary/TransactionSummary';
import { CheckoutSuccessScreen } from '@/components/payment/CheckoutSuccessScreen/CheckoutSuccessScreen';
import { useFeeInfo } from '@/components/payment/FeeInfo/useFeeInfo';
import type { TransactionResult } from '@/contracts/transactionResult';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useOnOpen } from '@/hooks/useOnOpen';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { type PetDeal, useDealRows } from './useDealRows';

type Props = { deal: PetDeal; title: string; text?: string; transactionResult: TransactionResult | null };

/** A pet was bought, offered or withdrawn; only the buttons lead on. */
export function DealSuccess({ deal, title, text, transactionResult }: Props) {
  const { t } = useTexts();
  const { blockHardwareBack, navigate } = useNavigation();
  const { reloadUser } = useUser();
  const { renderFeeInfoIcon } = useFeeInfo();
  const rows = useDealRows();
  useOnFocus(blockHardwareBack);
  useOnOpen(() => void reloadUser());

  const viewMarketplace = () => navigate(ROUTES.MARKETPLACE_ACTIVE_ORDERS);
  const buttons =
    deal.kind === 'buy'
      ? {
          buttonMainText: t('mintCheckout.backToCollection'),
          onPressButtonMain: () => navigate(ROUTES.COLLECTION),
          buttonAdditionalText: t('general.BUTTONS.continueShopping'),
          onPressButtonAdditional: () => navigate(ROUTES.MARKETPLACE),
        }
      : { buttonMainText: t('general.BUTTONS.viewMarketplace'), onPressButtonMain: viewMarketplace };
  return (
    <CheckoutSuccessScreen
      title={title}
      text={text}
      explorerUrl={transactionResult?.explorerUrl}
      TransactionDetailsComponent={
        <TransactionSummary
          values={rows({
            ...deal,
            fee: transactionResult?.transactionFeeFormatted,
            feeIcon: renderFeeInfoIcon(true),
          })}
        />
      }
      {...buttons}
    />
  );
}
