import Hearts from '@assets/scenes/verify-user-match-hearts.svg';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import type { Pet } from '@/api/types';
import { MatchCard } from './MatchCard';

type MatchedPet = Pick<Pet, 'name' | 'image' | 'rank' | 'level' | 'levelProgressPercentage'>;
type Props = { myPet?: MatchedPet; findPet?: MatchedPet };

/** Of the pets with their hearts. */
const HEIGHT = 330;

/** Two pets that rock side by side, under hearts that come and go; smaller where there is less room. */
export function MatchHandler({ myPet, findPet }: Props) {
  const isStill = useReducedMotion();
  const [room, setRoom] = useState(0);
  if (!findPet) return null;
  return (
    <View style={styles.room} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}>
      <View style={[styles.row, { transform: [{ scale: room / HEIGHT }] }]}>
        {myPet && (
          <Animated.View aria-hidden style={[styles.hearts, !isStill && beating({ opacity: 0 })]}>
            <Hearts />
          </Animated.View>
        )}
        {myPet && (
          <MatchCard pet={myPet} containerStyle={[styles.front, leaning(-8), !isStill && beating(leaning(0))]} />
        )}
        <MatchCard
          pet={findPet}
          containerStyle={[
            { transform: [{ rotate: '4deg' }] },
            !isStill && beating({ transform: [{ rotate: '0deg' }] }),
          ]}
        />
      </View>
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
  room: { flexGrow: 1, minHeight: 120, maxHeight: HEIGHT, alignItems: 'center' },
  row: { position: 'absolute', bottom: 0, flexDirection: 'row', transformOrigin: 'bottom' },
  front: { zIndex: 1 },
  hearts: { position: 'absolute', zIndex: 2, top: -140, left: 60 },
});
