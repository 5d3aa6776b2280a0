/*
 * Heads a trader's profile with their avatar, name, joining date and two statistics cards. The
 * first card gives the ZLV volume with its dollar value, the second the number of trades; all
 * three figures add what was bought to what was sold. The component holds no state and follows its
 * props.
 */
import Orders from '@assets/scenes/marketplace-orders.svg';
import { StyleSheet, View } from 'react-native';
import type { MarketplaceUser } from '@/api/types';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { StatisticsCard } from '@/components/controls/StatisticsCard/StatisticsCard';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { OtherUserAvatar } from '@/components/players/OtherUserAvatar/OtherUserAvatar';
import { useDates } from '@/i18n/useDates';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';
import { truncateEthAddress } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { priceString } from '@/utils/prices';
import { calculateTotalOrders, calculateTotalSummary, calculateTotalSummaryUSD, type TradeStats } from '../totals';

/** Who trades, and how much so far. */
export function ProfileUserBlock({ stats, userProfile }: { stats: TradeStats; userProfile: MarketplaceUser }) {
  const { t } = useTexts();
  const { dateFormatterDayMonthYear } = useDates();
  // `username` may be empty, and then the wallet address takes its place in the heading. The
  // avatar is always tied to the address, so it doesn't depend on the chosen name.
  const { username, walletAddress, avatarThumbnailUrl, createdAt } = userProfile;
  return (
    <View style={styles.block}>
      <OtherUserAvatar imageUrl={avatarThumbnailUrl} userId={walletAddress} size={scale(88)} />
      <View style={styles.texts}>
        <TypoText role="heading" type="HEADING_H4" numberOfLines={1}>
          {truncateEthAddress(username || walletAddress)}
        </TypoText>
        <TypoText type="BODY_SMALL">
          {t('MarketPlace.MarketplaceProfile.joined', { date: dateFormatterDayMonthYear(createdAt) })}
        </TypoText>
      </View>
      <View style={styles.totals}>
        <StatisticsCard
          icon={<CoinIcon slug={Coin.zlv} size={32} />}
          amount={priceString(calculateTotalSummary(stats), Coin.zlv)}
          usdPrice={calculateTotalSummaryUSD(stats)}
          title={t('general.KEYS.totalSummary')}
        />
        <StatisticsCard
          icon={<Orders width={32} height={32} />}
          amount={`${calculateTotalOrders(stats)} ${t('general.KEYS.NFTs')}`}
          title={t('general.KEYS.totalSuccessfulOrders')}
        />
      </View>
    </View>
  );
}

/**
 * `block` centres its children, which would shrink the cards to their content; `alignSelf:
 * 'stretch'` gives `totals` the full width, so that `space-between` has room to part them. The
 * `maxWidth` on `texts` keeps a long name inside the block, where it is cut to one line.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: verticalScale(16), marginHorizontal: scale(20), marginBottom: verticalScale(20) },
  texts: { alignItems: 'center', maxWidth: '100%' },
  totals: { flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'stretch' },
});
