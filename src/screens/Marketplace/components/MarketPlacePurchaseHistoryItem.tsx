/*
 * Draws one past sale as a row: the buyer with the time of the sale on the left, the price in
 * coins and in dollars on the right. The sale comes in as a prop and nothing is fetched here. A
 * press on the row opens the marketplace profile of the buyer's address.
 */
import { StyleSheet, View } from 'react-native';
import type { GET_MARKETPLACE_NFT_TRANSACTION_HISTORY } from '@/api/documents/market';
import type { ResultOf } from '@/api/graphql';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { OtherUserAvatar } from '@/components/players/OtherUserAvatar/OtherUserAvatar';
import { useNavigation } from '@/hooks/useNavigation';
import { useTouchableOpacityDebounce } from '@/hooks/useTouchableOpacityDebounce';
import { useDateFromNow } from '@/i18n/useDates';
import { ROUTES } from '@/navigation/routes';
import { scale, verticalScale } from '@/theme/scaling';
import { balanceFromWei, truncateEthAddress } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { toStringUSD } from '../totals';

/**
 * Derived from the query document, so dropping a field there shows up as a type error where it is
 * used here.
 */
type History = ResultOf<typeof GET_MARKETPLACE_NFT_TRANSACTION_HISTORY>['marketplaceNftTransactionHistory'];

/** One sale; it leads to its buyer. */
export function MarketPlacePurchaseHistoryItem({ sale }: { sale: History['transactions'][number] }) {
  const { push } = useNavigation();
  // The new name matches the route's parameter. This address belongs to the sale itself, so the
  // row can lead to a profile even when `buyer` is null.
  const { buyer, buyerAddress: walletAddress } = sale;
  const { handleDebounce } = useTouchableOpacityDebounce(() => push(ROUTES.MARKETPLACE_PROFILE, { walletAddress }));
  const time = useDateFromNow(sale.boughtAt);
  // The name falls back in steps: username, then the buyer's wallet address, then the address on
  // the sale. `||` makes an empty username count as missing.
  return (
    <Touchable onPress={handleDebounce} style={styles.row}>
      <OtherUserAvatar imageUrl={buyer?.avatarThumbnailUrl} userId={walletAddress} size={scale(40)} />
      <View style={styles.buyer}>
        <TypoText type="SUBHEAD_BIG_BOLD" numberOfLines={1} ellipsizeMode="middle">
          {truncateEthAddress(buyer?.username || buyer?.walletAddress || walletAddress)}
        </TypoText>
        <TypoText type="SUBHEAD_SMALL_SEMIBOLD">{time}</TypoText>
      </View>
      <View style={styles.price}>
        <View style={styles.amount}>
          <TypoText type="SUBHEAD_BIG_BOLD">{balanceFromWei(sale.priceZlvAmountWei).valueLong}</TypoText>
          <CoinIcon slug={Coin.zlv} size={22} />
        </View>
        <TypoText type="SUBHEAD_SMALL_SEMIBOLD" textAlign="right">
          {toStringUSD(sale.soldUsdPrice)}
        </TypoText>
      </View>
    </Touchable>
  );
}

/**
 * The price takes at most 35% of the row; the buyer's column fills the rest and shortens its name
 * to fit.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12), paddingVertical: verticalScale(12) },
  buyer: { flex: 1 },
  price: { alignItems: 'flex-end', maxWidth: '35%' },
  amount: { flexDirection: 'row', alignItems: 'center', gap: scale(4) },
});
