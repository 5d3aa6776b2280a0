import type { Pet } from '@/api/types';
import { Icon } from '@/components/controls/Icon/Icon';
import { neededCare } from '@/components/pets/PetCare/care';
import { useCareSheet } from '@/components/pets/PetCare/useCareSheet';
import { LevelDetails } from '@/components/pets/PetDetails/LevelDetails';
import { useTexts } from '@/i18n/useTexts';
import { CardButton } from './CardButton';

/** How far a pet has come, and its next level. */
export function LevelDetailsBlock({ pet }: { pet: Pet }) {
  const { t } = useTexts();
  const { openCare, careSheet } = useCareSheet(pet, neededCare({ levelUp: pet.levelUpAvailable }), { fetch: true });
  const { level } = pet;
  const upgrade = pet.levelUpAvailable && {
    description: t('detailedPet.levelXP.textUpgrade', { level }),
    highlighted: true,
    icon: <Icon name="level" size={48} />,
    children: (
      <CardButton
        iconName="ArrowUpgrade"
        title={t('detailedPet.levelXP.upgrade', { level: level + 1 })}
        onPress={() => openCare('levelUp')}
      />
    ),
  };
  return (
    <>
      <LevelDetails pet={pet} {...upgrade} />
      {careSheet}
    </>
  );
}
