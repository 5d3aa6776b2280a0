import type { Pet } from '@/api/types';
import { DetailsBlock } from '@/components/controls/DetailsBlock/DetailsBlock';
import { RecognitionResults } from '@/components/pets/RecognitionResults/RecognitionResults';
import { useTexts } from '@/i18n/useTexts';

/** What the server saw on the pet's picture; nothing for a picture that it hasn't looked at. */
export function AnimalTypeDetailsBlock({ pet }: { pet: Pet }) {
  const { t } = useTexts();
  const detectionResult = pet.image.metadata?.detectionResult;
  return (
    detectionResult && (
      <DetailsBlock title={t('detailedPet.animalType.title')} description={t('detailedPet.animalType.text')}>
        <RecognitionResults detectionResult={detectionResult} />
      </DetailsBlock>
    )
  );
}
