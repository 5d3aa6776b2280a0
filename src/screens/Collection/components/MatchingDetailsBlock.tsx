import Matches from '@assets/marks/matches.svg';
import { StyleSheet, View } from 'react-native';
import type { Pet } from '@/api/types';
import { DetailsBlock } from '@/components/controls/DetailsBlock/DetailsBlock';
import { CircleDivider } from '@/components/controls/Divider/Divider';
import { Icon } from '@/components/controls/Icon/Icon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { scale } from '@/theme/scaling';

/** How other players like the pet. */
export function MatchingDetailsBlock({ pet }: { pet: Pet }) {
  const { t } = useTexts();
  return (
    <DetailsBlock
      title={t('detailedPet.matching.title')}
      description={t('detailedPet.matching.text')}
      icon={<Matches width={48} height={48} />}
    >
      <View style={styles.row}>
        <Icon name="like" />
        <TypoText type="SUBHEAD_SMALL_BOLD">{t('detailedPet.matching.like', { like: pet.likeCount || 0 })}</TypoText>
        <CircleDivider />
        <Icon name="dislike" />
        <TypoText type="SUBHEAD_SMALL_BOLD">
          {t('detailedPet.matching.dislike', { dislike: pet.dislikeCount || 0 })}
        </TypoText>
      </View>
    </DetailsBlock>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: scale(4) } });
