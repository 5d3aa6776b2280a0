/*
 * Draws one donation record as a bordered row with its time, amount and dollar worth. Whether the
 * record has a user decides everything that varies: with one it is a gift from a player, without
 * one a payout. The payout also gets a link to its transaction beneath the row.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { DonationRecord } from '@/api/types';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { Icon } from '@/components/controls/Icon/Icon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { HistoryRow } from '@/components/lists/HistoryRow/HistoryRow';
import { ExplorerLink } from '@/components/payment/ExplorerLink/ExplorerLink';
import { OtherUserAvatar } from '@/components/players/OtherUserAvatar/OtherUserAvatar';
import { useDateFromNow } from '@/i18n/useDates';
import { useTexts } from '@/i18n/useTexts';
import { useRates } from '@/providers/WalletProvider/WalletProvider';
import { scale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';
import { balanceShortFormatterFromWei, truncateEthAddress, valueFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';

type Props = { donation: DonationRecord; containerStyle?: StyleProp<ViewStyle> };

/** What a player has given or, without one, what the organisation has been paid. */
export function UserDonate({ donation, containerStyle }: Props) {
  const { t } = useTexts();
  const { theme } = useTheme();
  const { priceInUsd } = useRates();
  // A missing user is a regular case here and not an error, so each use of it below needs its
  // other branch.
  const { user, zlvpAmountWei, txExplorerUrl } = donation;
  const time = useDateFromNow(donation.createdAt);
  // A gift shows the avatar, a one-line name and a plus before the amount; a payout shows a heart,
  // a title of up to two lines and no sign. The name falls back to the wallet address with ||, so
  // an empty username counts as none. Whichever is taken goes through truncateEthAddress.
  return (
    <View style={[stylesContainerWithBorderDefault(theme), containerStyle]}>
      <HistoryRow
        picture={
          user ? (
            <OtherUserAvatar imageUrl={user.mainPet?.image.thumbnailUrl} userId={user.walletAddress} size={40} />
          ) : (
            <Icon name="heart" size={40} />
          )
        }
        title={user ? truncateEthAddress(user.username || user.walletAddress) : t('charity.payout')}
        titleLines={user ? 1 : 2}
        time={time}
        containerStyle={styles.row}
      >
        <View style={styles.end}>
          <View style={styles.amount}>
            <TypoText type="SUBHEAD_BIG_BOLD">
              {user && '+'}
              {balanceShortFormatterFromWei(zlvpAmountWei)}
            </TypoText>
            <CoinIcon slug={Coin.zlvp} size={24} />
          </View>
          <TypoText type="BODY_LITTLE">≈ {priceInUsd(Coin.zlvp, valueFromWei(zlvpAmountWei))} $</TypoText>
        </View>
      </HistoryRow>
      {!user && <ExplorerLink explorerUrl={txExplorerUrl} iconType="secondary" containerStyles={styles.link} />}
    </View>
  );
}

/**
 * The row's own padding is zeroed because the bordered container around it already sets the edges,
 * and the link below has to line up with them.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 0, paddingVertical: 0 },
  end: { alignItems: 'flex-end' },
  link: { alignSelf: 'flex-end' },
  amount: { flexDirection: 'row', alignItems: 'center', gap: scale(4) },
});
