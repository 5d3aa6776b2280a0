/*
 * Sums up a purchase in two rows: the pet's picture and name beside the total, then its rank,
 * level, health and age as one sentence. Both rows share the `Row` layout and differ in whether
 * the text may wrap and whether something follows it. `total` arrives formatted and is shown as it
 * is.
 */
import Details from '@assets/scenes/marketplace-buy-details.svg';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MarketplacePet } from '@/api/types';
import { Divider } from '@/components/controls/Divider/Divider';
import { ImageExtended } from '@/components/controls/ImageExtended/ImageExtended';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useRankTitle } from '@/hooks/useRankTitle';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';

/** The pet that is bought, with its qualities in a line. */
export function TransactionDetailsBuy({ pet, total }: { pet: MarketplacePet; total: string }) {
  const { t } = useTexts();
  const rankTitle = useRankTitle();
  // The order here is the order in the text, since the parts are joined with commas. A pet dead of
  // old age gets that label in place of its number of days.
  const qualities = [
    t('ranks.rankLongTitle', { rank: rankTitle(pet.rank) }),
    t('general.KEYS.numberAndLevel', { level: pet.level }),
    t('general.KEYS.numberAndHealth', { health: pet.healthPercentage }),
    pet.ageDead ? t('general.KEYS.deadByAge') : t('general.KEYS.numberAndDaysAge', { days: pet.ageDays }),
  ];
  return (
    <View style={styles.card}>
      <Row
        picture={<ImageExtended uri={pet.imageUrl} borderRadius={6} containerStyles={styles.picture} />}
        caption={t('checkout.fields.nft')}
        text={pet.name}
        isShort
      >
        <TypoText type="SUBHEAD_MEDIUM_BOLD" numberOfLines={1} ellipsizeMode="middle" additionalStyles={styles.total}>
          {total}
        </TypoText>
      </Row>
      <Divider />
      <Row
        picture={<Details width={SIZE} height={SIZE} />}
        caption={t('general.KEYS.details')}
        text={qualities.join(', ')}
      />
    </View>
  );
}

/**
 * With `isShort` the text is held to one line, as the name must share its row with the total;
 * without it the qualities wrap freely. `children` stand at the end of the row.
 */
type RowProps = { picture: ReactNode; caption: string; text: string; isShort?: boolean; children?: ReactNode };

const Row = ({ picture, caption, text, isShort, children }: RowProps) => (
  <View style={styles.row}>
    {picture}
    <View style={styles.texts}>
      <TypoText type="SUBHEAD_SMALL_SEMIBOLD">{caption}</TypoText>
      <TypoText type="SUBHEAD_BIG_BOLD" numberOfLines={isShort ? 1 : undefined}>
        {text}
      </TypoText>
    </View>
    {children}
  </View>
);

/**
 * Must stay above `styles`, which reads it while the module loads. The components read it later,
 * when they render.
 */
const SIZE = 64;

const styles = StyleSheet.create({
  card: { gap: verticalScale(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  picture: { width: SIZE },
  texts: { flex: 1 },
  total: { maxWidth: 100 },
});
