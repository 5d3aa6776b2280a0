/*
 * Shows the owner of an offered pet in one card: avatar and name, a button to their profile, and
 * two lines of trade totals. The figures come from `stats` through the helpers in totals, which
 * add bought and sold together, so a purchase counts as much as a sale. The card's look depends on
 * the theme, while the layout of its rows is fixed.
 */
import Orders from '@assets/scenes/marketplace-orders.svg';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MarketplaceNftDetails } from '@/api/types';
import { Button } from '@/components/controls/Button/Button';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { OtherUserAvatar } from '@/components/players/OtherUserAvatar/OtherUserAvatar';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ThemeName } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { truncateEthAddress } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { priceString } from '@/utils/prices';
import { calculateTotalOrders, calculateTotalSummary } from '../totals';

/** Who owns the pet, and what they have traded. */
export function OverviewOwnerSection({ owner: { profile, stats } }: { owner: MarketplaceNftDetails['owner'] }) {
  const { t } = useTexts();
  const { push } = useNavigation();
  const themed = useThemedStyles(createStyles);
  // The wallet address identifies the owner for both the avatar and the profile route. It also
  // stands in for the name when `username` is null or empty, which is why the fallback uses `||`
  // and not `??`.
  const { username, walletAddress, avatarThumbnailUrl } = profile;
  return (
    <View style={themed.card}>
      <View style={styles.row}>
        <OtherUserAvatar imageUrl={avatarThumbnailUrl} userId={walletAddress} size={scale(56)} />
        <View style={styles.texts}>
          <TypoText type="SUBHEAD_SMALL_SEMIBOLD">
            {t('MarketPlace.MarketPlaceOverview.OverviewOwnerSection.profileLabel')}
          </TypoText>
          <TypoText type="SUBHEAD_BIG_BOLD" numberOfLines={1}>
            {truncateEthAddress(username || walletAddress)}
          </TypoText>
        </View>
      </View>
      <Button
        type="outline"
        size="md"
        title={t('general.BUTTONS.viewProfile')}
        debouncedPress
        debounceTime={1000}
        onPress={() => push(ROUTES.MARKETPLACE_PROFILE, { walletAddress })}
      />
      <Total
        icon={<CoinIcon slug={Coin.zlv} size={24} />}
        title={t('general.KEYS.totalSummary')}
        value={priceString(calculateTotalSummary(stats), Coin.zlv)}
      />
      <Total
        icon={<Orders width={24} height={24} />}
        title={t('general.KEYS.totalSuccessfulOrders')}
        value={`${calculateTotalOrders(stats)} ${t('general.KEYS.NFTs')}`}
      />
    </View>
  );
}

/**
 * Expects a finished string, so callers format amounts and add units themselves. The title is the
 * part that flexes, and the value is held to one line.
 */
const Total = ({ icon, title, value }: { icon: ReactNode; title: string; value: string }) => (
  <View style={styles.row}>
    {icon}
    <TypoText type="SUBHEAD_SMALL_SEMIBOLD" flex>
      {title}
    </TypoText>
    <TypoText type="SUBHEAD_MEDIUM_BOLD" numberOfLines={1}>
      {value}
    </TypoText>
  </View>
);

/**
 * `row` serves both the avatar line and the totals, so a change to its gap shows in both. `texts`
 * takes the width left beside the avatar, which gives a long name an edge to be cut at.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  texts: { flex: 1 },
});

/**
 * Kept apart from `styles` because the border styles need the theme. They are spread first, so the
 * gap and bottom margin set here win over any of the same name.
 */
const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    card: { ...stylesContainerWithBorderDefault(theme), gap: verticalScale(16), marginBottom: verticalScale(16) },
  });
