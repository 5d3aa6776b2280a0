/*
 * Sums up what an organisation has received: the amount in coins, its worth in dollars, and the
 * wallet behind it. One wei amount feeds both figures, and one address feeds both the wallet row
 * and the explorer link. It fetches nothing about the organisation itself; the rate comes from the
 * wallet provider.
 */
import { StyleSheet, View } from 'react-native';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { ExplorerLink } from '@/components/payment/ExplorerLink/ExplorerLink';
import { WalletAddress } from '@/components/payment/WalletAddress/WalletAddress';
import { useTexts } from '@/i18n/useTexts';
import { useRates } from '@/providers/WalletProvider/WalletProvider';
import type { ThemeName } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { balanceShortFormatterFromWei, valueFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';

type Props = { totalDonations: string; walletAddress: string };

/** All that an organisation has been given, and where it can be checked. */
export function TotalOrganizationDonations({ totalDonations, walletAddress }: Props) {
  const { t } = useTexts();
  const { priceInUsd } = useRates();
  const themed = useThemedStyles(createStyles);
  // The two figures need different units. The short formatter takes wei as it is, while priceInUsd
  // is given the amount already turned into whole coins by valueFromWei. Passing wei there would
  // inflate the price enormously.
  return (
    <View style={themed.card}>
      <TypoText type="SUBHEAD_SMALL_SEMIBOLD">{t('charity.totalSummary')}</TypoText>
      <View style={styles.amount}>
        <CoinIcon slug={Coin.zlvp} size={32} />
        <TypoText type="HEADING_H3">{balanceShortFormatterFromWei(totalDonations)}</TypoText>
      </View>
      <TypoText type="SUBHEAD_SMALL_SEMIBOLD">≈ {priceInUsd(Coin.zlvp, valueFromWei(totalDonations))} $</TypoText>
      <WalletAddress address={walletAddress} />
      <ExplorerLink walletAddress={walletAddress} />
    </View>
  );
}

const styles = StyleSheet.create({ amount: { flexDirection: 'row', alignItems: 'center', gap: scale(8) } });

/**
 * Depends on the theme, so it can't sit in the constant sheet above. Being at module level, it is
 * the same function on every render.
 */
const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    card: { ...stylesContainerWithBorderDefault(theme), alignItems: 'center', gap: verticalScale(8) },
  });
