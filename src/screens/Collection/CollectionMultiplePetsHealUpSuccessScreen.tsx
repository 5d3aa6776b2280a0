/*
 * Closes the feeding of several pets with a summary of the payment and a row for each pet. All
 * figures come from the route: the results give the number of transactions and the fees, the
 * payment gives the token and the price. The only way onward set here is back to the collection.
 */
import { StyleSheet, View } from 'react-native';
import { TransactionSummary } from '@/components/controls/TransactionSummary/TransactionSummary';
import { CheckoutSuccessScreen } from '@/components/payment/CheckoutSuccessScreen/CheckoutSuccessScreen';
import { useFeeInfo } from '@/components/payment/FeeInfo/useFeeInfo';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import type { PetHealEntry, ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';
import { feeWithCurrency, valueFromWei, valueToWei } from '@/utils/amounts';
import { getPaymentTokenName, getPrice } from '@/utils/prices';
import { HealthPetCollectionListItem } from './components/HealthPetCollectionListItem';

/**
 * Fees are added below as whole wei in BigInt and turned back into coins once at the end. Adding
 * decimals would drift, as 0.1 + 0.2 gives 0.30000000000000004 in floating point. Starting from 0n
 * also lets an empty list sum to zero instead of throwing.
 */
type Props = ScreenProps<typeof ROUTES.COLLECTION_MULTIPLE_PETS_HEAL_UP_SUCCESS>;

/** In BNB; a balance pays without a fee. */
const sumFees = (results: PetHealEntry[]) =>
  valueFromWei(
    results.reduce((sum, { transactionResult }) => sum + BigInt(valueToWei(transactionResult?.transactionFee)), 0n),
  );

/** What it took to feed all pets. */
export function CollectionMultiplePetsHealUpSuccessScreen({ route }: Props) {
  // The results hold one entry for each pet, while the payment is a single one whose price is
  // shown as the total. The total isn't added up from the rows, and the fee has a line of its own.
  const { results, payment } = route.params;
  const { t } = useTexts();
  const { theme } = useTheme();
  const { navigateToCollection } = useNavigation();
  const { renderFeeInfoIcon } = useFeeInfo();
  // The rows are mapped into a plain view, so all of them are drawn at once and scroll along with
  // the page, unlike the capped list in the checkout. They are keyed by pet id, which has to be
  // unique among the results.
  return (
    <CheckoutSuccessScreen
      title={t('detailedPet.health.multipleSuccessHealUp.title')}
      text={t('detailedPet.health.multipleSuccessHealUp.text')}
      buttonMainText={t('detailedPet.health.multipleSuccessHealUp.backToCollection')}
      onPressButtonMain={navigateToCollection}
      transactionDetailsStyle={styles.details}
      TransactionDetailsComponent={
        <>
          <TransactionSummary
            containerStyle={stylesContainerWithBorderDefault(theme)}
            values={[
              {
                key: t('checkout.fields.transaction'),
                value: t('detailedPet.health.multipleSuccessHealUp.item', { length: results.length }),
              },
              { key: t('checkout.fields.from'), value: getPaymentTokenName(payment.token, t) },
              {
                key: t('checkout.fields.fee'),
                value: feeWithCurrency(sumFees(results)),
                icon: renderFeeInfoIcon(true),
              },
              { key: t('checkout.fields.totalSummary'), value: getPrice(payment) },
            ]}
          />
          <View style={styles.list}>
            {results.map(entry => (
              <HealthPetCollectionListItem key={entry.pet.id} data={entry} />
            ))}
          </View>
        </>
      }
    />
  );
}

/**
 * The wrapper's padding and border are removed because the summary brings its own bordered
 * container; otherwise there would be one frame inside another.
 */
const styles = StyleSheet.create({
  details: { paddingHorizontal: 0, paddingVertical: 0, borderWidth: 0 },
  list: { gap: 10 },
});
