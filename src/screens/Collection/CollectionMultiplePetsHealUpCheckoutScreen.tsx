/*
 * Offers one checkout for feeding several pets, listing each with the health it will regain. The
 * hook chooses the pets, prices them and starts the feeding. If it reports a failure, a retry
 * takes the place of the whole checkout.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { CheckoutScreen } from '@/components/payment/Checkout/CheckoutScreen';
import { missingHealth } from '@/components/pets/PetCare/useHealUpAmount';
import { useTexts } from '@/i18n/useTexts';
import { HealthPetCollectionListItem } from './components/HealthPetCollectionListItem';
import { useMultiplePetsHealUpCheckout } from './useMultiplePetsHealUpCheckout';

/** Where food for all hungry pets is paid. */
export function CollectionMultiplePetsHealUpCheckoutScreen() {
  const { t } = useTexts();
  const { chosen, payments, isPricing, isFailed, reload, start } = useMultiplePetsHealUpCheckout();
  // Comes after the hooks, so their order stays the same in both cases. The navigation bar is
  // repeated here to keep a way back.
  if (isFailed) {
    return (
      <Page>
        <NavigationBar backIcon="leftArrow" wallet />
        <LoadFailed fullPage onRetry={reload} />
      </Page>
    );
  }
  // Each chosen pet counts as one transaction: the list, transactionsCount and the count in the
  // confirmation all rest on chosen, and must keep doing so to agree.
  return (
    <Page>
      <NavigationBar backIcon="leftArrow" wallet />
      <CheckoutScreen
        title={t('detailedPet.health.checkoutMultipleHealUp.title')}
        text={t('detailedPet.health.checkoutMultipleHealUp.text')}
        payments={payments}
        isPricing={isPricing}
        transactionsCount={chosen.length}
        TransactionDetailsComponent={
          <FlatList
            data={chosen}
            keyExtractor={({ id }) => id}
            renderItem={({ item: pet }) => (
              <HealthPetCollectionListItem
                data={{ pet, state: 'initial', healthToRestore: missingHealth(pet.health) }}
              />
            )}
            ItemSeparatorComponent={Gap}
            nestedScrollEnabled
            style={styles.list}
          />
        }
        transactionDetailsStyle={styles.details}
        withConfirmation={t('detailedPet.health.checkoutMultipleHealUp.transaction', { count: chosen.length })}
        onPurchase={start}
      />
    </Page>
  );
}

/**
 * Defined outside the component so that its type stays the same between renders and separators
 * aren't remounted. It stands only between rows: four pets get three gaps, 30 in all.
 */
const Gap = () => <View style={styles.gap} />;

/**
 * The list scrolls by itself beyond a height of 400; nestedScrollEnabled is what permits this
 * inside another scrolling view on Android.
 */
const styles = StyleSheet.create({
  details: { paddingHorizontal: 0, paddingVertical: 0, borderWidth: 0 },
  list: { maxHeight: 400 },
  gap: { height: 10 },
});
