import { StyleSheet, View } from 'react-native';
import type { Pet } from '@/api/types';
import { Icon } from '@/components/controls/Icon/Icon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { neededCare } from '@/components/pets/PetCare/care';
import { useCareSheet } from '@/components/pets/PetCare/useCareSheet';
import { AgeDetails } from '@/components/pets/PetDetails/AgeDetails';
import { useTexts } from '@/i18n/useTexts';
import { scale } from '@/theme/scaling';
import { CardButton } from './CardButton';

/** Pets whose rewards unlock within so many days unlock this much a day. */
const ageConfig = { babyUnlockPeriod: 2, babyUnlockPercentage: 50 };

/** How old a pet is, and its new life when that was too much. */
export function AgeDetailsBlock({ pet }: { pet: Pet }) {
  const { t } = useTexts();
  const { openCare, careSheet } = useCareSheet(pet, neededCare({ ageRevive: pet.reviveAgeAvailable }), {});
  const openRevival = () => openCare('ageRevive');
  return (
    <>
      <AgeDetails pet={pet} highlighted={pet.ageDead} {...(pet.reviveAgeAvailable && { onInfoIconPress: openRevival })}>
        {!pet.ageDead && pet.rewardUnlockDaysPeriod === ageConfig.babyUnlockPeriod && (
          <View style={styles.unlock}>
            <Icon name="lockFill" size={24} />
            <TypoText type="SUBHEAD_SMALL_SEMIBOLD" colorType="ACCENT">
              {t('detailedPet.age.dailyUnlock')}
              <TypoText type="SUBHEAD_SMALL_BOLD" colorType="ACCENT">{`${ageConfig.babyUnlockPercentage}%`}</TypoText>
            </TypoText>
          </View>
        )}
        {pet.reviveAgeAvailable && <CardButton size="md" title={t('detailedPet.age.button')} onPress={openRevival} />}
      </AgeDetails>
      {careSheet}
    </>
  );
}

const styles = StyleSheet.create({ unlock: { flexDirection: 'row', alignItems: 'center', gap: scale(8) } });
