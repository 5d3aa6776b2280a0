/*
 * Presents the rank that follows the pet's own and starts the upgrade to it. Both ranks are looked
 * up by the pet's slug in the provider, while the figures come from a separate query; so header
 * and titles can be shown before the figures arrive. The button runs `ask`, which fetches the
 * price, closes the sheet and opens the checkout.
 */
import { StyleSheet, View } from 'react-native';
import { GET_RANK_UP_INFO } from '@/api/documents/care';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { RankDetailedInfo } from '@/components/pets/RankDetailedInfo/RankDetailedInfo';
import { RankUpHeader } from '@/components/pets/RankUpHeader/RankUpHeader';
import { useRankTitle } from '@/hooks/useRankTitle';
import { useTexts } from '@/i18n/useTexts';
import { useRanks } from '@/providers/RankProvider/RankProvider';
import { formatBonusReward, rankFigures } from '@/providers/RankProvider/ranks';
import { scale, verticalScale } from '@/theme/scaling';
import type { CareSheetProps } from './care';
import { useCareOrder } from './useCareOrder';
import { useUpgradeFigures } from './useUpgradeFigures';

/** For a pet that has reached the highest level of its rank. */
export function ModalNFTRankUp(props: CareSheetProps) {
  const { pet, isVisible, closeModal } = props;
  const { t } = useTexts();
  const rankTitle = useRankTitle();
  const { rankBySlug, nextRankBySlug } = useRanks();
  const { isAsking, ask } = useCareOrder('rankUp', props);
  const { figures } = useUpgradeFigures(GET_RANK_UP_INFO, pet.rankUpAvailable, props);

  // While this is undefined the details are told to show their loading state, and the formatters
  // have to cope with the missing values. `dailyUnlockRate || 1` puts 1 in place of a missing rate
  // and also of 0. `unlockReward` stands after the spread of `rankFigures`, so it wins over a
  // field of the same name.
  const info = figures?.rankupInfo;
  const rank = rankBySlug(pet.rank);
  const nextRank = nextRankBySlug(pet.rank);
  // Worked out before it is known whether a next rank exists. For a pet of the last rank it is
  // asked with undefined, but the result isn't shown, as the content needs `nextRank`.
  const title = rankTitle(nextRank?.slug);
  // The button depends on `nextRank` alone, the content on both ranks.
  return (
    <ModalBottom
      isVisible={isVisible}
      onClose={closeModal}
      label={t('collectionsScreen.rankUp')}
      modalHeight="95%"
      foot={
        nextRank && (
          <ButtonsBottom
            safe
            title={t('ranks.upgradeRankButton')}
            loading={isAsking}
            loadingText={t('detailedPet.health.healUpAmountChoose.loading')}
            onPress={() => ask()}
          />
        )
      }
    >
      {rank && nextRank && (
        <View style={styles.content}>
          <RankUpHeader previousRankSlug={rank.slug} nextRankSlug={nextRank.slug} maxPetLevel={nextRank.maxPetLevel} />
          <RankDetailedInfo
            featureLoading={!info}
            rankSlug={nextRank.slug}
            title={t('ranks.rankLongTitle', { rank: title })}
            text={t('ranks.upgradeText', { rank: title })}
            {...rankFigures(info)}
            unlockReward={formatBonusReward(info?.dailyUnlockRate || 1, info?.baseZlvpRewardWei)}
          />
        </View>
      )}
    </ModalBottom>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(24), paddingHorizontal: scale(20), paddingVertical: verticalScale(16) },
});
