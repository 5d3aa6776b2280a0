import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { Divider } from '@/components/controls/Divider/Divider';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { MintPriceBackground } from '@/components/pets/MintPriceBackground/MintPriceBackground';
import { RankIcon } from '@/components/pets/RankIcon/RankIcon';
import { useNavigation } from '@/hooks/useNavigation';
import { useRankTitle } from '@/hooks/useRankTitle';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { useMint } from '@/providers/MintProvider/MintProvider';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { MintMysteryBox, MintWhiteList } from './MintBadge';

const SIZE = 64;

type Props = {
  /** Adds a button to each row. */
  onEditRankPress?: () => void;
  /** A mystery box pays. */
  isLootBox?: boolean;
};

/** The pet that is minted: its rank and price, its picture and name. */
export function TransactionDetailsMint({ onEditRankPress, isLootBox = false }: Props) {
  const { t } = useTexts();
  const rankTitle = useRankTitle();
  const { navigate } = useNavigation();
  const { rank, AIImage, savedPhoto, name } = useMint();
  return (
    <View style={styles.rows}>
      {rank && (
        <>
          <Row
            picture={<RankIcon slug={rank.slug} size={SIZE} />}
            caption={t('mintCheckout.rank')}
            value={rankTitle(rank.slug)}
            onEdit={onEditRankPress}
          >
            {rank.whitelistFreeMintsCount ? (
              <MintWhiteList amount={1} />
            ) : isLootBox ? (
              <MintMysteryBox amount={1} />
            ) : (
              <MintPriceBackground rank={rank} withMargin={false} />
            )}
          </Row>
          <Divider />
        </>
      )}
      <Row
        picture={<CacheImage source={AIImage?.url ?? savedPhoto?.url} resizeMode="contain" style={styles.picture} />}
        caption={t('mintCheckout.nftCustomization')}
        value={name ?? ''}
        onEdit={
          onEditRankPress && (() => navigate(AIImage ? ROUTES.MINT_SELECT_GENERATED_NFT : ROUTES.MINT_PET_EDIT_PHOTO))
        }
      />
    </View>
  );
}

type RowProps = { picture: ReactNode; caption: string; value: string; onEdit?: () => void; children?: ReactNode };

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
