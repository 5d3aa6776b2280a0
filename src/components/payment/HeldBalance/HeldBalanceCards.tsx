/*
 * Shows the parts of a held balance as a carousel of picture cards, each with an amount and, if
 * wanted, its worth in dollars. The caller supplies the cards, while coin and loading state come
 * from the provider of the balance. Until there is a balance, a placeholder or a retry stands in
 * for the carousel. Card size follows the window's width and the letter size.
 */
import type { FC, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Carousel } from '@/components/controls/Carousel/Carousel';
import { InfoIcon } from '@/components/controls/InfoIcon/InfoIcon';
import { Placeholder } from '@/components/controls/Placeholder/Placeholder';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import type { TextKey } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { useHeldBalance } from '@/providers/HeldBalanceProvider/HeldBalanceProvider';
import { useRates } from '@/providers/WalletProvider/WalletProvider';
import { font, fontToFit } from '@/theme/font';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { stylesTextOnGradient } from '@/theme/styles';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { isWeb } from '@/utils/env';

type Card = {
  Picture: FC<{ width: number; height: number }>;
  title: TextKey;
  text: TextKey;
  amountWei: string | undefined;
  /** Says what it's worth, too. */
  isPriced?: boolean;
  /** Explains the card. */
  onInfo: () => void;
  /** In the upper right corner. */
  chip?: ReactNode;
};

/** How the pictures are cut. */
const RATIO = 1.61;
/** Higher cards, for large letters. */
const LARGE_RATIO = 1.2;
/** As many letters of an amount fit into the narrowest card; browsers don't adjust the size themselves. */
const LETTERS = 16;
/**
 * Shared by the amount's style and fontToFit, so the web shrinks from the same size that the style
 * sets.
 */
const LARGE = { size: 26, height: 34, weight: '800' } as const;

/** The parts of the balance, in whole: what is free, and what isn't yet. */
export function HeldBalanceCards({ cards }: { cards: Card[] }) {
  const { t } = useTexts();
  const { windowWidth, isSmallLayout, hasLargeLetters } = useDimensions();
  const { kind, balance, isFailed, reload } = useHeldBalance();
  const { priceInUsd } = useRates();
  // The first coin is written after the amount, the second is the one whose rate prices it.
  const [coin, pricedAs] = kind === 'gaming' ? [Coin.vzlv, Coin.zlv] : [Coin.vzlvp, Coin.zlvp];
  // Leaves scale(20) free on either side, the same as the padding around the placeholder.
  const width = windowWidth - scale(40);
  // A width of 350 gives a height of 217, or 291 with large letters. The picture keeps its own
  // ratio: at 291 it is drawn about 469 wide, centred, and cut at the card's edges.
  const size = { width, height: Math.floor(width / (hasLargeLetters ? LARGE_RATIO : RATIO)) };

  // Only a missing balance leads here. If a later reload fails, the cards stay with what they
  // have. The placeholder is as high as a card, so little moves when the cards arrive.
  if (!balance) {
    return (
      <View style={styles.waiting}>
        {isFailed ? <LoadFailed isSmall onRetry={reload} /> : <Placeholder height={size.height} radius={scale(20)} />}
      </View>
    );
  }
  // Each item is scale(12) wider than its card, and the card is centred in it, which makes the gap
  // between neighbours.
  return (
    <Carousel
      data={cards}
      itemWidth={width + scale(12)}
      sliderWidth={windowWidth}
      pagination
      containerStyle={styles.carousel}
      renderItem={({ Picture, title, text, amountWei, isPriced, onInfo, chip }) => {
        const { value, valueLong } = balanceFromWei(amountWei);
        // Includes the coin, because fontToFit has to reckon with the whole line.
        const amount = `${valueLong} ${coin}`;
        // The picture comes first and is positioned absolutely, so the texts after it are drawn on
        // top. Long amounts shrink through adjustsFontSizeToFit on phones and through fontToFit on
        // the web.
        return (
          <View style={[styles.card, size]}>
            <View style={styles.picture}>
              <Picture width={Math.max(width, size.height * RATIO)} height={size.height} />
            </View>
            <View style={styles.head}>
              <InfoIcon about={t(title)} iconColor="white" onPress={onInfo} />
              <Text numberOfLines={2} style={[styles.title, isSmallLayout && styles.smallTitle]}>
                {t(title)}
              </Text>
              {chip}
            </View>
            <View>
              <Text
                numberOfLines={1}
                ellipsizeMode="middle"
                adjustsFontSizeToFit
                style={[styles.amount, isWeb && fontToFit(amount, LETTERS, LARGE)]}
              >
                {amount}
              </Text>
              {isPriced && <Text style={styles.text}>≈ {priceInUsd(pricedAs, value)} $</Text>}
            </View>
            <Text numberOfLines={3} style={styles.text}>
              {t(text)}
            </Text>
          </View>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  waiting: { paddingHorizontal: scale(20), paddingBottom: 40 }, // where the dots will be
  carousel: { paddingBottom: 0 },
  card: { justifyContent: 'space-between', alignSelf: 'center', padding: scale(16) },
  picture: { ...StyleSheet.absoluteFill, alignItems: 'center', borderRadius: moderateScale(20), overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', gap: scale(8), minHeight: verticalScale(32) },
  title: { ...font({ size: 16, height: 24, weight: '700' }), ...stylesTextOnGradient(), flex: 1 },
  smallTitle: font({ size: 13, height: 16, weight: '700' }), // two lines beside a chip
  amount: { ...font(LARGE), ...stylesTextOnGradient() },
  text: { ...font({ size: 13, height: 18, weight: '600' }), ...stylesTextOnGradient() },
});
