/*
 * Shows a balance as one line in a coin, with its worth in dollars below. A single coin brings its
 * texts along; a list is first converted to BNB through the rates and then added up. Both ways end
 * in the same three values, so the markup doesn't need to know which it was.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTexts } from '@/i18n/useTexts';
import { useRates } from '@/providers/WalletProvider/WalletProvider';
import { font, fontToFit } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { balanceFromWei, toWei } from '@/utils/amounts';
import { calculateExchangeRate, Coin, type CoinBalance } from '@/utils/coins';
import { isWeb } from '@/utils/env';

/** As many letters fit into the narrowest window; browsers don't adjust the size themselves. */
const LETTERS = 16;
/**
 * Used by the style sheet and by fontToFit alike, so a total that fits has the same size either
 * way.
 */
const LARGE = { size: 28, height: 36, weight: '700' } as const;

/**
 * Adds in wei as bigints, so no decimals are lost to floating point; an empty list gives zero wei.
 */
const sum = (amounts: string[]) =>
  balanceFromWei(amounts.reduce((total, amount) => total + toWei(amount), 0n)).valueLong;

/** What one coin is worth, or all of them together. */
export function WalletCoinBalance({ balance }: { balance: CoinBalance | CoinBalance[] }) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { getRate, priceInUsd } = useRates();
  const inBnb = ({ name, value }: CoinBalance) =>
    name === Coin.bnb ? value : calculateExchangeRate(value, getRate(name, Coin.bnb));
  const { amount, name, dollars } = Array.isArray(balance)
    ? {
        amount: sum(balance.map(inBnb)),
        name: Coin.bnb,
        dollars: sum(balance.map(coin => priceInUsd(coin.name, coin.value))),
      }
    : { amount: balance.presentationValueLong, name: balance.name, dollars: balance.valueDollars };
  // The sign, the spaces and the coin's name count as letters too: on the web, a total of 20
  // letters is drawn at floor(28 * 16 / 20) = 22 instead of 28.
  const total = `≈ ${amount} ${name}`;
  return (
    <View style={styles.block}>
      <Text style={styles.label}>{t('wallet.total')}</Text>
      <Text adjustsFontSizeToFit numberOfLines={1} style={[styles.amount, isWeb && fontToFit(total, LETTERS, LARGE)]}>
        {total}
      </Text>
      <Text style={styles.label}>≈ {dollars} $</Text>
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { text } = themePalettes[theme];
  return StyleSheet.create({
    block: { alignItems: 'center', paddingHorizontal: scale(20) },
    label: { ...font({ size: 14, height: 20 }), color: text.secondary },
    amount: { ...font(LARGE), color: text.primary },
  });
};
