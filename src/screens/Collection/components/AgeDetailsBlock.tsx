import { StyleSheet, View } from 'react-native';
import type { Pet } from '@/api/types';
import { DetailsBlock } from '@/components/controls/DetailsBlock/DetailsBlock';
import { Icon } from '@/components/controls/Icon/Icon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { AgeIcon } from '@/components/pets/AgeIcon/AgeIcon';
import { ModalWhatIsAge } from '@/components/pets/ModalWhatIsAge/ModalWhatIsAge';
import type { CareOperation } from '@/components/pets/PetCare/care';
import { useCareSheet } from '@/components/pets/PetCare/useCareSheet';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { textKey } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { scale } from '@/theme/scaling';
import { CardButton } from './CardButton';

/** Pets whose rewards unlock within so many days unlock this much a day. */
const ageConfig = { babyUnlockPeriod: 2, babyUnlockPercentage: 50 };
const SHEETS: CareOperation[] = ['ageRevive'];

/** How old a pet is, and its new life when that was too much. */
export function AgeDetailsBlock({ pet }: { pet: Pet }) {
  const { t } = useTexts();
  const explanation = useVisibleHook();
  const { openCare, careSheet } = useCareSheet(pet, SHEETS, {});
  const title = textKey(`detailedPet.age.${pet.age}`);
  if (!title) return null; // the records of rewards don't tell a pet's age
  return (
    <>
      <DetailsBlock
        title={t(title, { current: pet.ageDays, max: pet.maxAgeDays })}
        description={pet.ageDead ? t('detailedPet.age.descriptionDead') : t('detailedPet.age.description')}
        highlighted={pet.ageDead}
        icon={<AgeIcon slug={pet.age} size={40} />}
        onInfoIconPress={pet.reviveAgeAvailable ? () => openCare('ageRevive') : explanation.open}
      >
        {!pet.ageDead && pet.rewardUnlockDaysPeriod === ageConfig.babyUnlockPeriod && (
          <View style={styles.unlock}>
            <Icon name="lockFill" size={24} />
            <TypoText type="SUBHEAD_SMALL_SEMIBOLD" colorType="ACCENT">
              {t('detailedPet.age.dailyUnlock')}
              <TypoText type="SUBHEAD_SMALL_BOLD" colorType="ACCENT">{`${ageConfig.babyUnlockPercentage}%`}</TypoText>
            </TypoText>
          </View>
        )}
        {pet.reviveAgeAvailable && (
          <CardButton size="md" title={t('detailedPet.age.button')} onPress={() => openCare('ageRevive')} />
        )}
      </DetailsBlock>
      <ModalWhatIsAge isVisible={explanation.isVisible} closeModal={explanation.close} />
      {careSheet}
    </>
  );
}

const styles = StyleSheet.create({ unlock: { flexDirection: 'row', alignItems: 'center', gap: scale(8) } });
