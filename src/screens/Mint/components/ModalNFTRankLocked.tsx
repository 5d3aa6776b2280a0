import { StyleSheet, View } from 'react-native';
import type { SheetHeight } from '@/components/dialogs/ModalBottom/heights';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { RankDetailedInfo } from '@/components/pets/RankDetailedInfo/RankDetailedInfo';
import { RankUpHeader } from '@/components/pets/RankUpHeader/RankUpHeader';
import { useRankTitle } from '@/hooks/useRankTitle';
import { useTexts } from '@/i18n/useTexts';
import { useRanks } from '@/providers/RankProvider/RankProvider';
import { formatBonusReward, rankFigures } from '@/providers/RankProvider/ranks';
import { scale, verticalScale } from '@/theme/scaling';

type Props = { isVisible: boolean; closeAction: () => void; rankSlug: string; modalHeight?: SheetHeight };

/** Tells how to get a pet of a rank that can't be minted. */
export function ModalNFTRankLocked({ isVisible, closeAction, rankSlug, modalHeight = '95%' }: Props) {
  const { t } = useTexts();
  const rankTitle = useRankTitle();
  const { rankBySlug, nextRankBySlug } = useRanks();
  const rank = rankBySlug(rankSlug);
  const name = { rank: rankTitle(rankSlug) };
  return (
    <ModalBottom
      isVisible={isVisible}
      onClose={closeAction}
      label={t('ranks.rankLongTitle', name)}
      modalHeight={modalHeight}
    >
      {rank && (
        <View style={styles.content}>
          <RankUpHeader
            previousRankSlug={rankSlug}
            nextRankSlug={nextRankBySlug(rankSlug)?.slug}
            maxPetLevel={rank.maxPetLevel}
          />
          <RankDetailedInfo
            {...rankFigures(rank)}
            unlockReward={formatBonusReward(rank.dailyUnlockRate || 1, rank.baseZlvpRewardWei)}
            title={t('ranks.rankLongTitle', name)}
            text={t('ranks.lockedText', name)}
          />
        </View>
      )}
    </ModalBottom>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(20), paddingHorizontal: scale(20), paddingVertical: verticalScale(20) },
});
