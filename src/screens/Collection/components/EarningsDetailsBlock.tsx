import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Pet } from '@/api/types';
import { DetailsBlock } from '@/components/controls/DetailsBlock/DetailsBlock';
import { Icon } from '@/components/controls/Icon/Icon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { RankIcon } from '@/components/pets/RankIcon/RankIcon';
import { useTexts } from '@/i18n/useTexts';
import { useRanks } from '@/providers/RankProvider/RankProvider';
import { formatBonusReward, formatDailyReward, formatRewardModifier } from '@/providers/RankProvider/ranks';
import { scale } from '@/theme/scaling';
import { Coin } from '@/utils/coins';

/** What a pet earns a day, by its rank and its level. */
export function EarningsDetailsBlock({ pet }: { pet: Pet }) {
  const { t } = useTexts();
  const { rankBySlug } = useRanks();
  const rank = rankBySlug(pet.rank);
  if (!rank) return null;
  const boost = pet.levelRewardBoostPercentage;
  const bonus = boost ? formatBonusReward(boost, rank.baseZlvpRewardWei) : '';
  return (
    <DetailsBlock
      title={t('detailedPet.earnings.title')}
      description={t('detailedPet.earnings.text')}
      icon={<Icon name="dollar" size={40} />}
    >
      <Line icon={<RankIcon slug={pet.rank} size={24} />} label={t('detailedPet.earnings.rank')}>
        {`${formatDailyReward(rank.baseZlvpRewardWei)} `}
        {bonus !== '' && <TypoText type="SUBHEAD_SMALL_BOLD" colorType="ACCENT">{`(+${bonus}) `}</TypoText>}
        {Coin.zlvp}
      </Line>
      <Line icon={<Icon name="level" size={24} />} label={t('detailedPet.earnings.level')}>
        <TypoText type="SUBHEAD_SMALL_BOLD" colorType={boost ? 'ACCENT' : 'PRIMARY'}>
          {formatRewardModifier(boost)}
        </TypoText>
      </Line>
    </DetailsBlock>
  );
}

const Line = ({ icon, label, children }: { icon: ReactNode; label: string; children: ReactNode }) => (
  <View style={styles.line}>
    {icon}
    <TypoText type="SUBHEAD_SMALL_SEMIBOLD" flex>
      {label}
      <TypoText type="SUBHEAD_SMALL_BOLD">{children}</TypoText>
    </TypoText>
  </View>
);

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: scale(8) } });
