import type { Pet } from '@/api/types';
import { DetailsBlock } from '@/components/controls/DetailsBlock/DetailsBlock';
import { Icon } from '@/components/controls/Icon/Icon';
import { LevelIndicator } from '@/components/pets/LevelIndicator/LevelIndicator';
import { CareSheet } from '@/components/pets/PetCare/CareSheet';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { CardButton } from './CardButton';

/** How far a pet has come, and its next level. */
export function LevelDetailsBlock({ pet }: { pet: Pet }) {
  const { t } = useTexts();
  const sheet = useVisibleHook();
  const { level, levelUpAvailable } = pet;
  return (
    <>
      <DetailsBlock
        title={t('detailedPet.levelXP.title')}
        description={levelUpAvailable ? t('detailedPet.levelXP.textUpgrade', { level }) : t('detailedPet.levelXP.text')}
        highlighted={levelUpAvailable}
        icon={levelUpAvailable && <Icon name="level" size={48} />}
      >
        {levelUpAvailable ? (
          <CardButton
            iconName="ArrowUpgrade"
            title={t('detailedPet.levelXP.upgrade', { level: level + 1 })}
            onPress={sheet.open}
          />
        ) : (
          <LevelIndicator
            fullView
            iconSize={24}
            level={level}
            fillAmount={pet.levelProgressPercentage}
            experience={pet.experience}
            maxExperience={pet.currentLevelMaxExperience}
          />
        )}
      </DetailsBlock>
      <CareSheet operation="levelUp" pet={pet} isVisible={sheet.isVisible} closeModal={sheet.close} fetch />
    </>
  );
}
