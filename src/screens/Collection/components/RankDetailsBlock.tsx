import type { Pet } from '@/api/types';
import { neededCare } from '@/components/pets/PetCare/care';
import { useCareSheet } from '@/components/pets/PetCare/useCareSheet';
import { RankDetails } from '@/components/pets/PetDetails/RankDetails';
import { useRankTitle } from '@/hooks/useRankTitle';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { useRanks } from '@/providers/RankProvider/RankProvider';
import { CardButton } from './CardButton';

/** A pet's rank, and the next one. */
export function RankDetailsBlock({ pet }: { pet: Pet }) {
  const { t } = useTexts();
  const rankTitle = useRankTitle();
  const { nextRankBySlug } = useRanks();
  const { openCare, careSheet } = useCareSheet(pet, neededCare({ rankUp: pet.rankUpAvailable }), {
    fetch: true,
    navigateBackOnUpgrade: ROUTES.COLLECTION,
  });
  if (!pet.rankUpAvailable) return <RankDetails pet={pet} />;
  return (
    <>
      <RankDetails pet={pet} highlighted description={t('detailedPet.rank.textUpgrade', { rank: rankTitle(pet.rank) })}>
        <CardButton
          iconName="ArrowUpgrade"
          title={t('detailedPet.rank.upgrade', { rank: rankTitle(nextRankBySlug(pet.rank)?.slug ?? pet.rank) })}
          onPress={() => openCare('rankUp')}
        />
      </RankDetails>
      {careSheet}
    </>
  );
}
