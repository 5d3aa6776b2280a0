import Hearts from '@assets/scenes/verify-user-match-hearts.svg';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withRepeat, withTiming } from 'react-native-reanimated';
import type { Pet } from '@/api/types';
import { useOnOpen } from '@/hooks/useOnOpen';
import { MatchCard } from './MatchCard';

type MatchedPet = Pick<Pet, 'name' | 'image' | 'rank' | 'level' | 'levelProgressPercentage'>;
type Props = { myPet?: MatchedPet; findPet?: MatchedPet };

/** Two pets that rock side by side, under hearts that come and go. */
export function MatchHandler({ myPet, findPet }: Props) {
  const beat = useSharedValue(0);
  useOnOpen(() => beat.set(withDelay(100, withRepeat(withTiming(1, { duration: 1000 }), -1, true))));
  const mine = useAnimatedStyle(() => ({
    transform: [{ rotate: `${-8 * beat.get()}deg` }, { translateY: -40 }, { translateX: 15 }],
  }));
  const found = useAnimatedStyle(() => ({ transform: [{ rotate: `${4 * beat.get()}deg` }] }));
  const hearts = useAnimatedStyle(() => ({ opacity: beat.get() }));
  if (!findPet) return null;
  return (
    <View style={styles.row}>
      {myPet && (
        <Animated.View aria-hidden style={[styles.hearts, hearts]}>
          <Hearts />
        </Animated.View>
      )}
      {myPet && <MatchCard pet={myPet} containerStyle={[styles.front, mine]} />}
      <MatchCard pet={findPet} containerStyle={found} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', marginTop: 140 },
  front: { zIndex: 1 },
  hearts: { position: 'absolute', zIndex: 2, top: -140, left: 60 },
});
