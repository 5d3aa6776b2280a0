/*
 * Sums up a coin transfer that has just been sent, entirely from the route's params, and offers
 * two ways out. Both buttons take this screen off the stack before they navigate, one to the coin
 * wallet and the other to the coin's balance page.
 */
import { TransactionSummary } from '@/components/controls/TransactionSummary/TransactionSummary';
import { CheckoutSuccessScreen } from '@/components/payment/CheckoutSuccessScreen/CheckoutSuccessScreen';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';

/** A coin is on its way. */
export function WalletCoinsWithdrawSuccessScreen({ route }: ScreenProps<typeof ROUTES.WALLET_COINS_WITHDRAW_SUCCESS>) {
  const { t } = useTexts();
  const { blockHardwareBack, navigate, navigateToCoinsWallet, pop } = useNavigation();
  const { transactionValue, transactionCoin, balance, addressTo, transactionResult } = route.params;
  // With the hardware back button blocked while the screen has focus, the player leaves through
  // the buttons below.
  useOnFocus(blockHardwareBack);
  return (
    <CheckoutSuccessScreen
      title={t('withdrawScreen.withdrawSuccess.title')}
      text={t('withdrawScreen.withdrawSuccess.text')}
      explorerUrl={transactionResult.explorerUrl}
      TransactionDetailsComponent={
        <TransactionSummary
          values={[
            { key: t('checkout.fields.from'), value: t('checkout.wallet', { coin: transactionCoin }) },
            { key: t('checkout.fields.to'), value: addressTo },
            { key: t('checkout.fields.value'), value: `${transactionValue} ${transactionCoin}` },
            { key: t('checkout.fields.fee'), value: transactionResult.transactionFeeFormatted },
          ]}
        />
      }
      buttonMainText={t('withdrawScreen.withdrawSuccess.backToWallet')}
      onPressButtonMain={() => {
        // Popping comes first. In the other order it would remove the screen just opened and bring
        // this one back.
        pop();
        navigateToCoinsWallet();
      }}
      buttonAdditionalText={t('withdrawScreen.withdrawSuccess.viewTransactionHistory')}
      onPressButtonAdditional={() => {
        // The same order as above. The balance that came with the params is passed on, so the next
        // screen knows which coin to show.
        pop();
        navigate(ROUTES.WALLET_COINS_BALANCE, { balance });
      }}
    />
  );
}
