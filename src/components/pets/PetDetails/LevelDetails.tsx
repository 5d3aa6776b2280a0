import type { ReactNode } from 'react';
import type { MarketplacePet } from '@/api/types';
import { DetailsBlock, type DetailsBlockProps } from '@/components/controls/DetailsBlock/DetailsBlock';
import { LevelIndicator } from '@/components/pets/LevelIndicator/LevelIndicator';
import { useTexts } from '@/i18n/useTexts';

type Props = Partial<DetailsBlockProps> & {
  pet: Pick<MarketplacePet, 'level' | 'experience' | 'currentLevelMaxExperience' | 'levelProgressPercentage'>;
  /** In the bar's place. */
  children?: ReactNode;
};

/** How far a pet has come. */
export function LevelDetails({ pet, children, ...block }: Props) {
  const { t } = useTexts();
  return (
    <DetailsBlock title={t('detailedPet.levelXP.title')} description={t('detailedPet.levelXP.text')} {...block}>
      {children ?? (
        <LevelIndicator
          fullView
          iconSize={24}
          level={pet.level}
          fillAmount={pet.levelProgressPercentage}
          experience={pet.experience}
          maxExperience={pet.currentLevelMaxExperience}
        />
      )}
    </DetailsBlock>
  );
}
