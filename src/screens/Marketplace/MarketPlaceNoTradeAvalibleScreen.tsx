import Picture from '@assets/scenes/marketplace-no-trade.svg';
import { StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Button } from '@/components/controls/Button/Button';
import { SafeAreaCurvedTabContent } from '@/components/frame/SafeAreaCurvedTabContent/SafeAreaCurvedTabContent';
import { useTexts } from '@/i18n/useTexts';
import { getWebAppLinkMarketPlace } from '@/navigation/links';
import { openUrlOrShowError } from '@/providers/errors/openUrlOrShowError';
import { scale, verticalScale } from '@/theme/scaling';

/** Where pets can't be traded in the app, its browser version is offered. */
export function MarketPlaceNoTradeAvalibleScreen() {
  const { t } = useTexts();
  return (
    <SafeAreaCurvedTabContent>
      <View style={styles.page}>
        <BlockHeader
          type="emptyState"
          emptyStateIcon={<Picture width={180} height={180} />}
          title={t('MarketPlace.MarketPlaceNoTradeAvalibleScreen.title')}
          text={t('MarketPlace.MarketPlaceNoTradeAvalibleScreen.description')}
        />
        <Button
          size="md"
          title={t('MarketPlace.MarketPlaceNoTradeAvalibleScreen.button')}
          iconName="explore"
          iconSize={20}
          iconDirection="right"
          onPress={async () => openUrlOrShowError(await getWebAppLinkMarketPlace())}
        />
      </View>
    </SafeAreaCurvedTabContent>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: verticalScale(24), paddingHorizontal: scale(20) },
});
