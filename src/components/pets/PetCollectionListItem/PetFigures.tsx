import { StyleSheet, View } from 'react-native';
import type { Pet, Rank } from '@/api/types';
import { AgeIndicator } from '@/components/pets/AgeIndicator/AgeIndicator';
import { HealthIndicator } from '@/components/pets/HealthIndicator/HealthIndicator';
import { LevelIndicator } from '@/components/pets/LevelIndicator/LevelIndicator';
import { scale } from '@/theme/scaling';

export type FiguresProps = {
  /** Experience in place of health. */
  fullViewLvl?: boolean;
  showAge?: boolean;

  // The pet as it will be:
  /** Shows only this health. */
  health?: number;
  lvlUp?: boolean;
  nextRank?: Rank;
};

/** How a pet is, or how it will be. */
export function PetFigures({ pet, fullViewLvl, showAge, health, lvlUp, nextRank }: FiguresProps & { pet: Pet }) {
  if (health !== undefined) return <HealthIndicator healthPercentage={health} />;

  const level = lvlUp ? pet.level + 1 : nextRank ? 1 : pet.level;
  const progress = lvlUp || nextRank ? 0 : pet.levelProgressPercentage;
  if (fullViewLvl) {
    return (
      <LevelIndicator
        fullView
        withIcon={false}
        level={level}
        fillAmount={progress}
        experience={pet.experience}
        maxExperience={pet.currentLevelMaxExperience}
      />
    );
  }
  return (
    <>
      <LevelIndicator level={level} fillAmount={progress} />
      <View style={styles.badges}>
        <HealthIndicator badge healthPercentage={pet.health} />
        {showAge && <AgeIndicator ageDays={pet.ageDays} maxAgeDays={pet.maxAgeDays} />}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ badges: { flexDirection: 'row', gap: scale(6) } });
