/*
 * Shows the result of a finished swap from its route params alone: both amounts, the fee, the
 * total and the explorer's URL. `useSwap` passes these in when it navigates here, so nothing is
 * computed or asked for anew. One button leads to the coins wallet, the other a step back.
 */
import { TransactionSummary } from '@/components/controls/TransactionSummary/TransactionSummary';
import { CheckoutSuccessScreen } from '@/components/payment/CheckoutSuccessScreen/CheckoutSuccessScreen';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';

/** The coins are swapped. */
export function TradeSuccessScreen({ route }: ScreenProps<typeof ROUTES.WALLET_TRADE_SUCCESS>) {
  const { t } = useTexts();
  const { blockHardwareBack, goBack, navigateToCoinsWallet, pop } = useNavigation();
  const { estimate, from, to, fee, totalSummary, explorerUrl } = route.params;
  const text = 'trade.tradeSuccess';
  // With `estimate` as 'to', the label of `to` gets the suffix and that of `from` stays bare,
  // because the player typed that amount.
  const label = (side: 'from' | 'to') => t(`${text}.${side}`) + (side === estimate ? ` ${t(`${text}.estimate`)}` : '');
  // Goes with NO_SWIPE_BACK in the route group, which covers the gesture.
  useOnFocus(blockHardwareBack);
  return (
    <CheckoutSuccessScreen
      animation="money"
      title={t(`${text}.title`)}
      text={t(`${text}.text`)}
      explorerUrl={explorerUrl}
      TransactionDetailsComponent={
        <TransactionSummary
          values={[
            { key: label('from'), value: from },
            { key: label('to'), value: to },
            { key: t(`${text}.blockchainFee`), value: fee },
            { key: t(`${text}.totalSummary`), value: totalSummary },
          ]}
        />
      }
      buttonMainText={t(`${text}.backToWallet`)}
      onPressButtonMain={() => {
        pop();
        navigateToCoinsWallet();
      }}
      buttonAdditionalText={t(`${text}.back`)}
      onPressButtonAdditional={goBack}
    />
  );
}
