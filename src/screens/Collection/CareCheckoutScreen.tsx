import { View } from 'react-native';
import { CheckoutScreen } from '@/components/Checkout/CheckoutScreen';
import { NavigationBar } from '@/components/NavigationBar/NavigationBar';
import type { ScreenProps } from '@/navigation/screenGroup';
import { stylesSafeArea } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';
import type { CareCheckoutRoute } from './careFlows';
import { CareDetails } from './components/CareDetails';
import { useCareCheckoutScreen } from './useCareCheckoutScreen';

/** Where any care of one pet is paid. */
export function CareCheckoutScreen({ route }: ScreenProps<CareCheckoutRoute>) {
  const { theme } = useTheme();
  const { operation, pet, healthPoints, transaction, purchase, explain, goBack, ...checkout } =
    useCareCheckoutScreen(route);
  return (
    <View style={stylesSafeArea(theme)}>
      <NavigationBar backIcon="leftArrow" onBack={goBack} wallet />
      <CheckoutScreen
        {...checkout}
        TransactionDetailsComponent={<CareDetails operation={operation} pet={pet} healthPoints={healthPoints} />}
        withConfirmation={transaction}
        onPurchase={purchase}
        onPurchaseError={explain}
      />
    </View>
  );
}
