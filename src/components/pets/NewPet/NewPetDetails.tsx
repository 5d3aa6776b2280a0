/*
 * Lays out up to two lines about a pet that is to be minted. The rank line, with a divider under
 * it, appears only when a rank is given; the line with picture and name is drawn either way. Both
 * go through the private Row, which places a leading picture, a caption over a value, optional
 * extra content and an optional pencil button. No state is held here: what is shown and what a
 * press does come from the props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { Divider } from '@/components/controls/Divider/Divider';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { RankIcon } from '@/components/pets/RankIcon/RankIcon';
import { useRankTitle } from '@/hooks/useRankTitle';
import { useTexts } from '@/i18n/useTexts';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';

/**
 * Given both to the rank icon and to the picture, so that the texts of the two rows start at the
 * same place. Change it here, not in one of the rows.
 */
const SIZE = 64;

type Props = {
  /** Its slug. */
  rank: string | undefined;
  picture: string | null | undefined;
  name: string;
  /** Beside the rank: what it costs. */
  children?: ReactNode;
  // Each adds a button to its row.
  onEditRank?: () => void;
  onEdit?: () => void;
};

/** The pet that is minted: its rank, its picture and name. */
export function NewPetDetails({ rank, picture, name, children, onEditRank, onEdit }: Props) {
  const { t } = useTexts();
  const rankTitle = useRankTitle();
  return (
    <View style={styles.rows}>
      {rank && (
        <>
          <Row
            picture={<RankIcon slug={rank} size={SIZE} />}
            caption={t('mintCheckout.rank')}
            value={rankTitle(rank)}
            onEdit={onEditRank}
          >
            {children}
          </Row>
          <Divider />
        </>
      )}
      <Row
        picture={<CacheImage source={picture} resizeMode="contain" style={styles.picture} />}
        caption={t('mintCheckout.nftCustomization')}
        value={name}
        onEdit={onEdit}
      />
    </View>
  );
}

type RowProps = { picture: ReactNode; caption: string; value: string; onEdit?: () => void; children?: ReactNode };

/**
 * Without `onEdit` there is no button, and the middle part, being `flex: 1`, takes its width. The
 * value is cut to one line and capitalized by style alone: a pet named "miso" reads "Miso", while
 * the string in the props stays as it is.
 */
function Row({ picture, caption, value, onEdit, children }: RowProps) {
  return (
    <View style={styles.row}>
      {picture}
      <View style={styles.middle}>
        <View style={styles.texts}>
          <TypoText type="SUBHEAD_SMALL_SEMIBOLD">{caption}</TypoText>
          <TypoText type="SUBHEAD_BIG_BOLD" numberOfLines={1} additionalStyles={styles.value}>
            {value}
          </TypoText>
        </View>
        {children}
      </View>
      {onEdit && <Button type="outline" size="md" iconName="pencil" onPress={onEdit} />}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: verticalScale(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  picture: { width: SIZE, height: SIZE, borderRadius: moderateScale(8) },
  // A badge that would shorten the text goes below it.
  middle: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: scale(4) },
  texts: { flexGrow: 1, maxWidth: '100%' },
  value: { textTransform: 'capitalize' },
});
