import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import type { PetSummary } from '@/api/types';
import { Moving, play } from '@/components/controls/Moving/Moving';
import { PetSummaryCard } from '@/components/pets/PetSummaryCard/PetSummaryCard';

const tilts = ['-8deg', '4deg'] as const;

type Props = { parents: [PetSummary | undefined, PetSummary | undefined]; isSwinging?: boolean };

/** The two pets that are bred, one over the other. */
export function BreedingAnimatedCards({ parents, isSwinging = false }: Props) {
  const isStill = useReducedMotion() || !isSwinging;
  return (
    <View style={styles.row}>
      {parents.map((pet, index) => {
        const tilted = { transform: [{ rotate: tilts[index]! }] };
        const swing = { from: { transform: [{ rotate: '0deg' }] }, to: tilted };
        return (
          <View key={index} style={[styles.card, index === 0 && styles.behind]}>
            <Moving {...(isStill ? { style: tilted } : play(swing, 1000, 100, 'infinite'))}>
              {pet && <PetSummaryCard pet={pet} isOneColor />}
            </Moving>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', width: '100%', maxWidth: 360, alignSelf: 'center' },
  card: { width: '45%' },
  behind: { transform: [{ translateX: 15 }, { translateY: -20 }] },
});
