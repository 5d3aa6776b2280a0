import type { Pet } from '@/api/types';
import { CareSheet } from '@/components/pets/PetCare/CareSheet';
import { RankDetails } from '@/components/pets/PetDetails/RankDetails';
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
  const sheet = useVisibleHook();
  if (!pet.rankUpAvailable) return <RankDetails pet={pet} />;
  return (
    <>
      <RankDetails pet={pet} highlighted description={t('detailedPet.rank.textUpgrade', { rank: rankTitle(pet.rank) })}>
        <CardButton
          iconName="ArrowUpgrade"
          title={t('detailedPet.rank.upgrade', { rank: rankTitle(nextRankBySlug(pet.rank)?.slug ?? pet.rank) })}
          onPress={sheet.open}
        />
      </RankDetails>
      <CareSheet
        operation="rankUp"
        pet={pet}
        isVisible={sheet.isVisible}
        closeModal={sheet.close}
        fetch
        navigateBackOnUpgrade={ROUTES.COLLECTION}
      />
    </>
  );
}
