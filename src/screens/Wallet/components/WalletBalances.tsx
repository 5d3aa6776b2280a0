/*
 * Lists the wallet's coins with their amounts and their worth in dollars under a heading. The
 * balances come from the wallet's provider, already formatted, and a press hands the whole coin to
 * the caller, who decides where it leads. The icon by the heading opens the wallet's introduction.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { InfoIcon } from '@/components/controls/InfoIcon/InfoIcon';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { useBalances } from '@/providers/WalletProvider/WalletProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesPriceInUsd } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import type { CoinBalance } from '@/utils/coins';

/** The wallet's coins, one on a row. */
export function WalletBalances({ onCoinPress }: { onCoinPress: (coin: CoinBalance) => void }) {
  const { t } = useTexts();
  // push puts a new page on the stack even if the same route is already there, so going back
  // returns to the balances.
  const { push } = useNavigation();
  const styles = useThemedStyles(createStyles);
  // The getter is called during render, so the rows are worked out anew each time the component
  // renders and nothing is kept here.
  const { getCoinBalances } = useBalances();
  // The coin's name is key, icon and label at once, so it must be unique among the balances. The
  // dollar value is printed as it comes, between the ≈ and the $ sign.
  return (
    <View>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {t('wallet.balances')}
        </Text>
        <InfoIcon about={t('wallet.balances')} onPress={() => push(ROUTES.MAIN_WALLET_ONBOARDING_SCREEN)} />
      </View>
      {getCoinBalances().map(coin => (
        <Touchable key={coin.name} onPress={() => onCoinPress(coin)} style={styles.row}>
          <CoinIcon slug={coin.name} size={32} />
          <Text style={[styles.text, styles.name]}>{coin.name}</Text>
          <View style={styles.values}>
            <Text style={styles.text}>{coin.presentationValueLong}</Text>
            <Text style={styles.dollars}>≈ {coin.valueDollars} $</Text>
          </View>
        </Touchable>
      ))}
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { text } = themePalettes[theme];
  // The flexible name takes the space left in the row, which pushes the values to the right edge.
  // There alignItems lines up the amount and the dollars by their right ends, whatever their
  // lengths.
  return StyleSheet.create({
    header: { flexDirection: 'row', alignItems: 'center', gap: scale(8), paddingHorizontal: scale(20) },
    title: { ...font({ size: 18, height: 24, weight: '700' }), color: text.primary },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scale(12),
      paddingHorizontal: scale(20),
      paddingVertical: verticalScale(12),
    },
    text: { ...font({ size: 15, height: 22, weight: '600' }), color: text.primary },
    name: { flex: 1 },
    values: { alignItems: 'flex-end' },
    dollars: stylesPriceInUsd(theme),
  });
};
