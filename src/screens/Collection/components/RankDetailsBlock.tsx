import type { Pet } from '@/api/types';
import { DetailsBlock } from '@/components/controls/DetailsBlock/DetailsBlock';
import { ModalWhatIsRank } from '@/components/pets/ModalWhatIsRank/ModalWhatIsRank';
import { CareSheet } from '@/components/pets/PetCare/CareSheet';
import { RankIcon } from '@/components/pets/RankIcon/RankIcon';
import { useNavigation } from '@/hooks/useNavigation';
import { useRankTitle } from '@/hooks/useRankTitle';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { useRanks } from '@/providers/RankProvider/RankProvider';
import { CardButton } from './CardButton';

/** A pet's rank, and the next one. */
export function RankDetailsBlock({ pet }: { pet: Pet }) {
  const { t } = useTexts();
  const rankTitle = useRankTitle();
  const { nextRankBySlug } = useRanks();
  const { navigate } = useNavigation();
  const explanation = useVisibleHook();
  const sheet = useVisibleHook();
  const rank = rankTitle(pet.rank);

  const openRanks = (slug?: string) =>
    navigate(ROUTES.RANKS_DETAILED_INFO, {
      screenConfig: { showAll: true, selectRank: false, paginated: true, slug },
    });

  return (
    <>
      <DetailsBlock
        title={t('detailedPet.rank.title', { rank })}
        description={pet.rankUpAvailable ? t('detailedPet.rank.textUpgrade', { rank }) : t('detailedPet.rank.text')}
        highlighted={pet.rankUpAvailable}
        icon={<RankIcon slug={pet.rank} size={48} />}
        iconLabel={t('ranks.rankLongTitle', { rank })}
        onIconPress={() => openRanks(pet.rank)}
        onInfoIconPress={explanation.open}
      >
        {pet.rankUpAvailable && (
          <CardButton
            iconName="ArrowUpgrade"
            title={t('detailedPet.rank.upgrade', { rank: rankTitle(nextRankBySlug(pet.rank)?.slug ?? pet.rank) })}
            onPress={sheet.open}
          />
        )}
      </DetailsBlock>
      <ModalWhatIsRank
        isVisible={explanation.isVisible}
        closeModal={explanation.close}
        buttonAllRanks
        actionModal={() => {
          explanation.close();
          openRanks();
        }}
      />
      {pet.rankUpAvailable && (
        <CareSheet
          operation="rankUp"
          pet={pet}
          isVisible={sheet.isVisible}
          closeModal={sheet.close}
          fetch
          navigateBackOnUpgrade={ROUTES.COLLECTION}
        />
      )}
    </>
  );
}
