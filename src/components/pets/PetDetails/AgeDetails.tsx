import { DetailsBlock, type DetailsBlockProps } from '@/components/controls/DetailsBlock/DetailsBlock';
import { AgeIcon } from '@/components/pets/AgeIcon/AgeIcon';
import { ModalWhatIsAge } from '@/components/pets/ModalWhatIsAge/ModalWhatIsAge';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { textKey } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';

type Props = Partial<DetailsBlockProps> & {
  pet: { age?: string | null; ageDays: number; maxAgeDays: number; ageDead: boolean };
};

/** How old a pet is. */
export function AgeDetails({ pet, ...block }: Props) {
  const { t } = useTexts();
  const explanation = useVisibleHook();
  const title = textKey(`detailedPet.age.${pet.age}`);
  if (!title) return null; // the records of rewards don't tell a pet's age
  return (
    <>
      <DetailsBlock
        title={t(title, { current: pet.ageDays, max: pet.maxAgeDays })}
        description={pet.ageDead ? t('detailedPet.age.descriptionDead') : t('detailedPet.age.description')}
        icon={<AgeIcon slug={pet.age ?? ''} size={40} />}
        onInfoIconPress={explanation.open}
        {...block}
      />
      <ModalWhatIsAge isVisible={explanation.isVisible} closeModal={explanation.close} />
    </>
  );
}
