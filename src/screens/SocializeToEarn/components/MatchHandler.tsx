import Hearts from '@assets/scenes/verify-user-match-hearts.svg';
import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import type { Pet } from '@/api/types';
import { MatchCard } from './MatchCard';

type MatchedPet = Pick<Pet, 'name' | 'image' | 'rank' | 'level' | 'levelProgressPercentage'>;
type Props = { myPet?: MatchedPet; findPet?: MatchedPet };

/** Two pets that rock side by side, under hearts that come and go. */
export function MatchHandler({ myPet, findPet }: Props) {
  const isStill = useReducedMotion();
  if (!findPet) return null;
  return (
    <View style={styles.row}>
      {myPet && (
        <Animated.View aria-hidden style={[styles.hearts, !isStill && beating({ opacity: 0 })]}>
          <Hearts />
        </Animated.View>
      )}
      {myPet && <MatchCard pet={myPet} containerStyle={[styles.front, leaning(-8), !isStill && beating(leaning(0))]} />}
      <MatchCard
        pet={findPet}
        containerStyle={[{ transform: [{ rotate: '4deg' }] }, !isStill && beating({ transform: [{ rotate: '0deg' }] })]}
      />
    </View>
  );
}

const leaning = (degrees: number) => ({
  transform: [{ rotate: `${degrees}deg` }, { translateY: -40 }, { translateX: 15 }],
});

/** To and fro between this and how it rests; the browser and the phone's own thread run it. */
const beating = (from: object) =>
  ({
    animationName: { from },
    animationDuration: 1000,
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  }) as object;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', marginTop: 140 },
  front: { zIndex: 1 },
  hearts: { position: 'absolute', zIndex: 2, top: -140, left: 60 },
});
