import { StyleSheet, View } from 'react-native';
import { GET_MARKETPLACE_NFT_TRANSACTION_HISTORY } from '@/api/documents/market';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useRecord } from '@/providers/loaders/useRecord';
import { scale, verticalScale } from '@/theme/scaling';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { MarketPlacePurchaseHistoryItem } from './components/MarketPlacePurchaseHistoryItem';
import { OverviewPage } from './components/OverviewPage';
import { toStringUSD } from './totals';

type Props = ScreenProps<typeof ROUTES.MARKETPLACE_OVERVIEW_OWNER_HISTORY>;

/** To whom a pet was sold before, and for how much. */
export function MarketPlaceOverviewOwnerHistoryScreen({ route }: Props) {
  const { t } = useTexts();
  const { data, isFailed, reload } = useRecord(GET_MARKETPLACE_NFT_TRANSACTION_HISTORY, { petId: route.params.pet.id });
  const { transactions, totalVolumeZlv, totalVolumeUsd } = data?.marketplaceNftTransactionHistory ?? {};
  const hasTotals = Boolean(transactions?.length && Number(totalVolumeZlv) && Number(totalVolumeUsd));
  return (
    <OverviewPage currentNavigation="OWNER_HISTORY" offer={route.params}>
      {hasTotals && (
        <View style={styles.totals}>
          <TypoText type="SUBHEAD_SMALL_SEMIBOLD">{t('general.KEYS.totalPurchasesSummary')}</TypoText>
          <View style={styles.volume}>
            <CoinIcon slug={Coin.zlv} size={32} />
            <TypoText type="HEADING_H4">{balanceFromWei(totalVolumeZlv).valueLong}</TypoText>
          </View>
          <TypoText type="SUBHEAD_SMALL_SEMIBOLD">{toStringUSD(totalVolumeUsd ?? 0)}</TypoText>
        </View>
      )}
      {isFailed && <LoadFailed onRetry={reload} />}
      {!transactions && !isFailed && <LoadingComponent text={t('general.loading')} />}
      {transactions?.length === 0 && (
        <EmptyList
          withAnimation="cry"
          emptyTitle={t('MarketPlace.MarketPlaceOverviewOwnerHistoryScreen.empty.title')}
          emptyText={t('MarketPlace.MarketPlaceOverviewOwnerHistoryScreen.empty.text')}
        />
      )}
      {transactions?.map((sale, index) => (
        <MarketPlacePurchaseHistoryItem key={transactions.length - index} sale={sale} />
      ))}
    </OverviewPage>
  );
}

const styles = StyleSheet.create({
  totals: { alignItems: 'center', gap: verticalScale(4), marginBottom: verticalScale(20) },
  volume: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
});
