import Price from '@assets/scenes/mint-price.svg';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import type { Rank } from '@/api/types';
import { useTexts } from '@/i18n/useTexts';
import { isMintedFree } from '@/providers/RankProvider/ranks';
import { useStorePurchase } from '@/providers/StorePurchaseProvider/StorePurchaseProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { toFixedDecimals } from '@/utils/amounts';

type Props = {
  /** Null for a mint that the player has won. */
  rank: Rank | null;
  iconSize?: number;
  /** Keeps a distance from what follows. */
  withMargin?: boolean;
  customStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** What a mint of the rank costs. */
export function MintPriceBackground({ rank, iconSize = 20, withMargin = true, customStyle, textStyle }: Props) {
  const styles = useThemedStyles(createStyles);
  const price = useMintPrice(rank);
  return (
    <View style={[styles.badge, withMargin && styles.apart, customStyle]}>
      {price !== undefined && <Text style={[styles.price, textStyle]}>{price}</Text>}
      <Price width={iconSize} height={iconSize} />
    </View>
  );
}

/** None where nobody has told it, as the phone's store for a rank that only it sells. */
function useMintPrice(rank: Rank | null): string | undefined {
  const { t } = useTexts();
  const { petMintProducts } = useStorePurchase();
  const [payment, ...others] = rank?.payments ?? [];
  if (payment?.productId && !others.length) {
    return petMintProducts.find(({ identifier }) => identifier === payment.productId)?.priceString;
  }
  if (!rank || isMintedFree(rank)) return t('mintPetRank.free');
  return Number(rank.mintPriceUsd) ? `$${toFixedDecimals(rank.mintPriceUsd, 2)}` : undefined;
}

const createStyles = (theme: ThemeName) => {
  const { mintPriceContainer, mintPrice } = themePalettes[theme].mintPriceBackground;
  return StyleSheet.create({
    badge: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'center',
      gap: scale(4),
      paddingHorizontal: scale(12),
      paddingVertical: verticalScale(4),
      borderRadius: 1000,
      backgroundColor: mintPriceContainer,
    },
    apart: { marginRight: scale(12) },
    price: { ...font({ size: 14, height: 20, weight: '700' }), color: mintPrice },
  });
};
