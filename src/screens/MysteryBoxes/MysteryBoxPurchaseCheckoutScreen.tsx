import { useState } from 'react';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { CheckoutScreen } from '@/components/payment/Checkout/CheckoutScreen';
import { StorePurchase } from '@/components/payment/StorePurchase/StorePurchase';
import { useNavigation } from '@/hooks/useNavigation';
import { useNavigationListeners } from '@/hooks/useNavigationListeners';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { TransactionDetailsPurchaseBox } from './components/TransactionDetailsPurchaseBox';
import { countFees, useBoxPurchase } from './useBoxPurchase';

/** Where boxes are paid. */
export function MysteryBoxPurchaseCheckoutScreen({ route }: ScreenProps<typeof ROUTES.MYSTERY_BOX_PURCHASE_CHECKOUT>) {
  const { t } = useTexts();
  const { replace } = useNavigation();
  const { selectedOption, allAvailableOptions } = route.params;
  const amount = selectedOption.count;
  const { buy, fetchOptions } = useBoxPurchase(amount);
  const [payments, setPayments] = useState(selectedOption.payments);
  useNavigationListeners();

  async function refetchPayments() {
    const now = await fetchOptions();
    // The store tells its prices by itself.
    setPayments(
      payments.map(held => (held.productId ? held : (now.find(({ token }) => token === held.token) ?? held))),
    );
    return now;
  }

  return (
    <Page>
      <NavigationBar
        wallet
        backIcon="leftArrow"
        onBack={() => replace(ROUTES.MYSTERY_BOX_PURCHASE, { selectedOption, allAvailableOptions })}
      />
      <CheckoutScreen
        title={t('mysteryBoxes.purchaseCheckout.title')}
        text={t('mysteryBoxes.purchaseCheckout.text')}
        payments={payments}
        transactionsCount={countFees(amount)}
        TransactionDetailsComponent={<TransactionDetailsPurchaseBox amount={amount} />}
        withConfirmation={t('mysteryBoxes.purchaseCheckout.transactionDetails.transaction', { amount })}
        refetchPayments={refetchPayments}
        onPurchase={buy}
      />
      <StorePurchase />
    </Page>
  );
}
