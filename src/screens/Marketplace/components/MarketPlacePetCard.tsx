/*
 * Draws one offer as a card with picture, rank, name, caption and price, and hands the whole offer
 * back to the parent when the card or its bin is pressed. The price is formatted once and serves
 * both the spoken label and the price pill. The caption is either the seller or the time since the
 * offer was created. A dead pet gets a badge over its picture and a word in the label.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { MarketplaceOrder } from '@/api/types';
import { Button } from '@/components/controls/Button/Button';
import { Icon } from '@/components/controls/Icon/Icon';
import { ImageExtended } from '@/components/controls/ImageExtended/ImageExtended';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { RankCorner } from '@/components/pets/RankIcon/RankCorner';
import { useTouchableOpacityDebounce } from '@/hooks/useTouchableOpacityDebounce';
import { useDateFromNow } from '@/i18n/useDates';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { balanceFromWei, truncateEthAddress } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { MarketPlacePriceBlock } from './MarketPlacePriceBlock';

/** The pets of a profile don't tell whether they live. */
export type Offer = Omit<MarketplaceOrder, 'pet'> & {
  /**
   * Just the two flags become optional: the `Omit` half keeps the other fields required, and the
   * `Partial` half adds the flags back as possibly undefined.
   */
  pet: Omit<MarketplaceOrder['pet'], 'dead' | 'ageDead'> & Partial<MarketplaceOrder['pet']>;
};

type Props = {
  data: Offer;
  /**
   * The card is memoised by shallow comparison, so a function made anew on each render of the
   * parent would redraw the card each time.
   */
  onPress: (offer: Offer) => void;
  /** Names the seller in place of the time since the pet was offered. */
  showSellerAddress?: boolean;
  /** Adds a bin to an offer that the player can withdraw. */
  onDelist?: (offer: Offer) => void;
};

/** A pet that is for sale. */
export const MarketPlacePetCard = memo(function MarketPlacePetCard({
  data,
  onPress,
  showSellerAddress = false,
  onDelist,
}: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { handleDebounce } = useTouchableOpacityDebounce(() => onPress(data));
  const { pet } = data;
  // A missing flag counts as alive, so such a pet shows no badge.
  const isDead = pet.dead || pet.ageDead;
  const price = balanceFromWei(data.priceZlvAmountWei).valueLong;
  // The label drops its empty parts: a living pet reads as name and price, a dead one as name, the
  // word for dead, and price. `||` skips an empty username as well as a missing one and falls back
  // to the address. The bin is a sibling of the card's touchable, not its child, so pressing it
  // doesn't also open the offer. It shows when there is both a callback and a cancel value on the
  // order.
  return (
    <View style={styles.place}>
      <Touchable
        aria-label={[pet.name, isDead && t('MarketPlace.MarketPlaceSearch.typeSection.Dead'), `${price} ${Coin.zlv}`]
          .filter(Boolean)
          .join(', ')}
        onPress={handleDebounce}
        style={styles.card}
      >
        <View>
          <ImageExtended uri={pet.imageUrl} borderRadius={8} />
          <RankCorner slug={pet.rank} />
          {isDead && (
            <View aria-hidden style={styles.dead}>
              <View style={styles.badge}>
                <Icon name="isDead" size={16} color={themePalettes.light.alwaysOneColor.text} />
              </View>
            </View>
          )}
        </View>
        <Text numberOfLines={1} style={styles.name}>
          {pet.name}
        </Text>
        {showSellerAddress ? (
          <Caption>{truncateEthAddress(data.sellerUsername || data.sellerAddress)}</Caption>
        ) : (
          <Since date={data.createdAt} />
        )}
        <MarketPlacePriceBlock amount={price} coin={Coin.zlv} />
      </Touchable>
      {onDelist && Boolean(data.cancelTransactionValuesStringified) && (
        <View style={styles.bin}>
          <Button
            type="outline"
            size="sm"
            iconName="bin"
            iconSize={16}
            iconColor="critical"
            aria-label={`${t('general.BUTTONS.delistNft')}: ${pet.name}`}
            debouncedPress
            onPress={() => onDelist(data)}
          />
        </View>
      )}
    </View>
  );
});

/**
 * A component of its own, so that the date hook runs just for cards that show the time; the card
 * couldn't call it inside its condition.
 */
const Since = ({ date }: { date: string }) => <Caption>{useDateFromNow(date)}</Caption>;

/**
 * Shortens in the middle, so both ends of a long address or name stay readable.
 */
function Caption({ children }: { children: ReactNode }) {
  const styles = useThemedStyles(createStyles);
  return (
    <Text numberOfLines={1} ellipsizeMode="middle" style={styles.caption}>
      {children}
    </Text>
  );
}

/**
 * Two cards of 48% leave 4% of a row as the gap between them. The bin sits at the card's padding
 * plus 6, which puts it inside the corner of the picture.
 */
const createStyles = (theme: ThemeName) => {
  const { background, border, shadow, text, ...palette } = themePalettes[theme];
  return StyleSheet.create({
    place: { width: '48%', marginBottom: verticalScale(16) },
    card: {
      flexGrow: 1,
      padding: scale(8),
      borderWidth: 1,
      borderRadius: moderateScale(12),
      borderColor: border.primary,
      backgroundColor: background,
      boxShadow: `0 4px 0 ${shadow.default}`,
    },
    dead: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
    badge: {
      padding: scale(8),
      borderRadius: scale(16),
      backgroundColor: palette.buttonBackgroundCritical,
      boxShadow: `0 3px 0 ${palette.buttonShadowCritical}`,
    },
    bin: { position: 'absolute', top: scale(8) + 6, right: scale(8) + 6 },
    name: { ...font({ size: 16, height: 24, weight: '700' }), marginTop: verticalScale(8), color: text.primary },
    caption: { ...font({ size: 13, height: 18 }), marginBottom: verticalScale(8), color: text.secondary },
  });
};
