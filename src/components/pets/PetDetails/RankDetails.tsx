import { DetailsBlock, type DetailsBlockProps } from '@/components/controls/DetailsBlock/DetailsBlock';
import { ModalWhatIsRank } from '@/components/pets/ModalWhatIsRank/ModalWhatIsRank';
import { RankIcon } from '@/components/pets/RankIcon/RankIcon';
import { useNavigation } from '@/hooks/useNavigation';
import { useRankTitle } from '@/hooks/useRankTitle';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';

/** A pet's rank, and the way to all of them. */
export function RankDetails({ pet, ...block }: Partial<DetailsBlockProps> & { pet: { rank: string } }) {
  const { t } = useTexts();
  const rank = useRankTitle()(pet.rank);
  const { navigate } = useNavigation();
  const explanation = useVisibleHook();

  const openRanks = (slug?: string) =>
    navigate(ROUTES.RANKS_DETAILED_INFO, {
      screenConfig: { showAll: true, selectRank: false, paginated: true, slug },
    });

  return (
    <>
      <DetailsBlock
        title={t('detailedPet.rank.title', { rank })}
        description={t('detailedPet.rank.text')}
        icon={<RankIcon slug={pet.rank} size={48} />}
        iconLabel={t('ranks.rankLongTitle', { rank })}
        onIconPress={() => openRanks(pet.rank)}
        onInfoIconPress={explanation.open}
        {...block}
      />
      <ModalWhatIsRank
        isVisible={explanation.isVisible}
        closeModal={explanation.close}
        buttonAllRanks
        actionModal={() => {
          explanation.close();
          openRanks();
        }}
      />
    </>
  );
}
