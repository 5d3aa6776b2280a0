import type { DetectionResult } from '@/api/types';
import { DetailsBlock } from '@/components/controls/DetailsBlock/DetailsBlock';
import { RecognitionResults } from '@/components/pets/RecognitionResults/RecognitionResults';
import { useTexts } from '@/i18n/useTexts';

/** What the server saw on the pet's picture; nothing for a picture that it hasn't looked at. */
export function AnimalTypeDetails({ detectionResult }: { detectionResult?: DetectionResult[] | null }) {
  const { t } = useTexts();
  return (
    detectionResult && (
      <DetailsBlock title={t('detailedPet.animalType.title')} description={t('detailedPet.animalType.text')}>
        <RecognitionResults detectionResult={detectionResult} />
      </DetailsBlock>
    )
  );
}
