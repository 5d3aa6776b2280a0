import type { Pet } from '@/api/types';
import { Icon } from '@/components/controls/Icon/Icon';
import { CareSheet } from '@/components/pets/PetCare/CareSheet';
import { LevelDetails } from '@/components/pets/PetDetails/LevelDetails';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { CardButton } from './CardButton';

/** How far a pet has come, and its next level. */
export function LevelDetailsBlock({ pet }: { pet: Pet }) {
  const { t } = useTexts();
  const sheet = useVisibleHook();
  const { level } = pet;
  const upgrade = pet.levelUpAvailable && {
    description: t('detailedPet.levelXP.textUpgrade', { level }),
    highlighted: true,
    icon: <Icon name="level" size={48} />,
    children: (
      <CardButton
        iconName="ArrowUpgrade"
        title={t('detailedPet.levelXP.upgrade', { level: level + 1 })}
        onPress={sheet.open}
      />
    ),
  };
  return (
    <>
      <LevelDetails pet={pet} {...upgrade} />
      <CareSheet operation="levelUp" pet={pet} isVisible={sheet.isVisible} closeModal={sheet.close} fetch />
    </>
  );
}
