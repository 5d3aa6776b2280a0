import { StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { SafeAreaCurvedTabContent } from '@/components/frame/SafeAreaCurvedTabContent/SafeAreaCurvedTabContent';
import { List } from '@/components/lists/List/List';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { MarketPlacePetCard } from './components/MarketPlacePetCard';
import { MarketPlaceSearchBlock } from './components/MarketPlaceSearchBlock';
import { NavigationMarketPlace } from './components/NavigationMarketPlace';
import { MarketPlaceNoTradeAvalibleScreen } from './MarketPlaceNoTradeAvalibleScreen';
import { useMarketplaceFilteredActiveOrders } from './useMarketplaceFilteredActiveOrders';
import { useOpenOffer } from './useOpenOffer';

export function MarketPlaceActiveOrdersScreen() {
  const { isTradeAvailable } = useConfig();
  return isTradeAvailable ? <ActiveOrders /> : <MarketPlaceNoTradeAvalibleScreen />;
}

/** All pets that are for sale. */
function ActiveOrders() {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  const { filter, orders, isNotFound } = useMarketplaceFilteredActiveOrders();
  const openOffer = useOpenOffer();
  const sell = () => navigate(ROUTES.MARKETPLACE_WELCOME_CREATE_ORDER);

  return (
    <SafeAreaCurvedTabContent>
      <List
        source={orders}
        numOfColumns={2}
        columnWrapperStyle={styles.columns}
        renderItem={({ item }) => <MarketPlacePetCard data={item} onPress={openOffer} showSellerAddress />}
        HeaderComponent={
          <>
            <NavigationMarketPlace currentNavigation="ORDERS" />
            <View style={styles.header}>
              <BlockHeader
                title={t('MarketPlace.MarketPlaceActiveOrdersScreen.title')}
                text={t('MarketPlace.MarketPlaceActiveOrdersScreen.text')}
                onAdditionalButtonPress={sell}
                additionalButtonLabel={t('MarketPlace.MarketPlaceWelcomeCreateOrderScreen.screenTitle')}
              />
              <MarketPlaceSearchBlock filter={filter} />
            </View>
          </>
        }
        EmptyComponent={
          isNotFound ? (
            <EmptyList
              withAnimation="cry"
              emptyTitle={t('MarketPlace.MarketPlaceActiveOrdersScreen.notFound.title')}
              emptyText={t('MarketPlace.MarketPlaceActiveOrdersScreen.notFound.text')}
            />
          ) : (
            <EmptyList
              withAnimation="cry"
              emptyTitle={t('MarketPlace.MarketPlaceActiveOrdersScreen.empty.title')}
              emptyText={t('MarketPlace.MarketPlaceActiveOrdersScreen.empty.text')}
              emptyButtonText={t('general.BUTTONS.createNewOrder')}
              onPressButton={sell}
            />
          )
        }
      />
    </SafeAreaCurvedTabContent>
  );
}

const styles = StyleSheet.create({
  columns: { justifyContent: 'space-between', marginHorizontal: scale(20) },
  header: { gap: verticalScale(16), marginHorizontal: scale(20), marginBottom: verticalScale(20) },
});
