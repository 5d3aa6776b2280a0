/*
 * Lists a pet's level, rank, health and age, adds the animal type for pets made from a photo, and
 * keeps a sheet ready that explains death by old age. The age row opens that sheet, and the sheet
 * closes itself through the same visibility state.
 */
import Picture from '@assets/scenes/marketplace-pet-age-dead.svg';
import type { MarketplacePet } from '@/api/types';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { RestoringDiscount } from '@/components/pets/PetCare/RestoringDiscount';
import { AgeDetails } from '@/components/pets/PetDetails/AgeDetails';
import { AnimalTypeDetails } from '@/components/pets/PetDetails/AnimalTypeDetails';
import { HealthDetails } from '@/components/pets/PetDetails/HealthDetails';
import { LevelDetails } from '@/components/pets/PetDetails/LevelDetails';
import { RankDetails } from '@/components/pets/PetDetails/RankDetails';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';

/** What a pet on the marketplace is like. */
export function OverviewPetSection({ pet }: { pet: MarketplacePet }) {
  const { t } = useTexts();
  // Can be opened only when `pet.ageDead` is true: for other pets the age row is given no
  // `onInfoIconPress` prop at all, not even an undefined one.
  const oldAge = useVisibleHook();
  return (
    <>
      <LevelDetails pet={pet} />
      <RankDetails pet={pet} />
      <HealthDetails pet={pet} />
      <AgeDetails pet={pet} isDead={pet.ageDead} {...(pet.ageDead && { onInfoIconPress: oldAge.open })} />
      {pet.isFromPhoto && <AnimalTypeDetails detectionResult={pet.nftDetectionResult} />}
      <ExplanationSheet
        isVisible={oldAge.isVisible}
        closeModal={oldAge.close}
        modalHeight={750}
        picture={<Picture />}
        title={t('detailedPet.age.modalNFTisAgeDead.title')}
        text={t('detailedPet.age.modalNFTisAgeDead.text', { name: pet.name })}
      >
        <RestoringDiscount />
      </ExplanationSheet>
    </>
  );
}
