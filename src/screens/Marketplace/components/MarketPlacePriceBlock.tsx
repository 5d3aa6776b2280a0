/*
 * Draws a coin icon and an amount in a rounded pill. The amount arrives as finished text and is
 * shown as it is, so converting and rounding are up to the caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import type { Coin } from '@/utils/coins';

/** A price, in a pill no wider than the room that it has. */
export function MarketPlacePriceBlock({ amount, coin }: { amount: string; coin: Coin }) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.pill}>
      <CoinIcon slug={coin} size={20} />
      <Text numberOfLines={1} style={styles.amount}>
        {amount}
      </Text>
    </View>
  );
}

/**
 * `alignSelf` lets the pill hug its content, and `maxWidth` stops it at the width of its parent.
 * Past that point the amount shrinks and is cut to one line, while the icon stays whole.
 */
const createStyles = (theme: ThemeName) => {
  const { backgroundZLV, textZLV } = themePalettes[theme].marketplace.price;
  return StyleSheet.create({
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: scale(6),
      maxWidth: '100%',
      paddingVertical: verticalScale(4),
      paddingLeft: scale(6),
      paddingRight: scale(10),
      borderRadius: 100,
      backgroundColor: backgroundZLV,
    },
    amount: { ...font({ size: 13, height: 18, weight: '700' }), flexShrink: 1, color: textZLV },
  });
};
