/*
 * Lays out the payment page for a care operation and leaves all decisions to its hook. The hook
 * turns the route into details, payment data and handlers, which are passed on to the shared
 * checkout.
 */
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { CheckoutScreen } from '@/components/payment/Checkout/CheckoutScreen';
import type { ScreenProps } from '@/navigation/screenGroup';
import type { CareCheckoutRoute } from './careFlows';
import { CareDetails } from './components/CareDetails';
import { useCareCheckoutScreen } from './useCareCheckoutScreen';

/** Where any care of one pet is paid. */
export function CareCheckoutScreen({ route }: ScreenProps<CareCheckoutRoute>) {
  // Whatever isn't named here falls into checkout and is spread onto CheckoutScreen, so a new
  // field of the hook becomes a prop there.
  const { operation, pet, healthPoints, transaction, purchase, explain, goBack, ...checkout } =
    useCareCheckoutScreen(route);
  return (
    <Page>
      <NavigationBar backIcon="leftArrow" onBack={goBack} wallet />
      <CheckoutScreen
        {...checkout}
        TransactionDetailsComponent={<CareDetails operation={operation} pet={pet} healthPoints={healthPoints} />}
        withConfirmation={transaction}
        onPurchase={purchase}
        onPurchaseError={explain}
      />
    </Page>
  );
}
