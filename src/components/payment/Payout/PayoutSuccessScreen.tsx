/*
 * Shows the result of a payout for both kinds of held balance. `kind` from the provider picks the
 * texts, the animation and what the hardware back button does, while the amounts and the
 * transaction come from the route's parameters. The main button leaves through `leaveFor` and
 * shows as loading while `isLeaving`.
 */
import { CheckoutSuccessScreen } from '@/components/payment/CheckoutSuccessScreen/CheckoutSuccessScreen';
import { useFeeInfo } from '@/components/payment/FeeInfo/useFeeInfo';
import { useLeaveResult } from '@/hooks/useLeaveResult';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useHeldBalance } from '@/providers/HeldBalanceProvider/HeldBalanceProvider';
import { PayoutSummary } from './PayoutSummary';

type Props = ScreenProps<typeof ROUTES.WITHDRAW_ZLV_SUCCESS | typeof ROUTES.WALLET_REWARDS_CLAIM_SUCCESS>;

/** What has reached the wallet from the balance of the tab. */
export function PayoutSuccessScreen({ route }: Props) {
  const { t } = useTexts();
  const { blockHardwareBack, pop } = useNavigation();
  const { kind } = useHeldBalance();
  const { isLeaving, leaveFor } = useLeaveResult();
  const { renderFeeInfoIcon } = useFeeInfo();
  // A second use of the hook, so that the commission icon leads to its own explanation; the first
  // one serves the transaction fee.
  const { renderFeeInfoIcon: renderCommissionFeeInfoIcon } = useFeeInfo(
    undefined,
    undefined,
    ROUTES.HOW_COMMISSION_FEE,
  );
  const { transactionResult } = route.params;
  // A common prefix for the keys: "gaming" gives `withdrawScreen.withdrawSuccess.title`, for
  // example. Both branches need the same keys below them.
  const text = kind === 'gaming' ? 'withdrawScreen.withdrawSuccess' : 'wallet.rewards.claimSuccess';
  // Only rewards block the hardware back button; the result of that call is returned to
  // `useOnFocus`.
  useOnFocus(() => (kind === 'rewards' ? blockHardwareBack() : undefined));
  return (
    <CheckoutSuccessScreen
      animation={kind === 'rewards' ? 'money' : undefined}
      title={t(`${text}.title`)}
      text={t(`${text}.text`)}
      explorerUrl={transactionResult.explorerUrl}
      TransactionDetailsComponent={
        <PayoutSummary
          kind={kind}
          payout={route.params}
          fee={transactionResult.transactionFeeFormatted}
          isDone
          feeIcon={renderFeeInfoIcon(true)}
          commissionIcon={renderCommissionFeeInfoIcon(true)}
        />
      }
      buttonLoading={isLeaving}
      buttonMainText={t(`${text}.backToWallet`)}
      onPressButtonMain={leaveFor(() => pop())}
    />
  );
}
