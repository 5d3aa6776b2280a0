import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/controls/Divider/Divider';
import { CheckoutSummary } from '@/components/payment/Checkout/CheckoutSummary';
import { CheckoutSuccessScreen } from '@/components/payment/CheckoutSuccessScreen/CheckoutSuccessScreen';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { verticalScale } from '@/theme/scaling';
import { TransactionDetailsPurchaseBox } from './components/TransactionDetailsPurchaseBox';

/** The boxes are in the wallet. */
export function MysteryBoxPurchaseSuccessScreen({ route }: ScreenProps<typeof ROUTES.MYSTERY_BOX_PURCHASE_SUCCESS>) {
  const { t } = useTexts();
  const { blockHardwareBack, pop } = useNavigation();
  const { transactionResult, payment, amount } = route.params;
  useOnFocus(blockHardwareBack);
  return (
    <CheckoutSuccessScreen
      title={t('mysteryBoxes.purchaseSuccess.title')}
      text={t('mysteryBoxes.purchaseSuccess.text')}
      explorerUrl={transactionResult?.explorerUrl}
      TransactionDetailsComponent={
        <View style={styles.details}>
          <TransactionDetailsPurchaseBox amount={amount} />
          <Divider />
          <CheckoutSummary payment={payment} transactionResult={transactionResult} />
        </View>
      }
      buttonMainText={t('mysteryBoxes.purchaseSuccess.button')}
      onPressButtonMain={() => pop()}
    />
  );
}

const styles = StyleSheet.create({ details: { gap: verticalScale(12) } });
