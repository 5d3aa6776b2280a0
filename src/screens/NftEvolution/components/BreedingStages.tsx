import Bottle from '@assets/scenes/nft-evolution-stage-1.svg';
import Pen from '@assets/scenes/nft-evolution-stage-2.svg';
import Dna from '@assets/scenes/nft-evolution-stage-3.svg';
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { MYSTERY_GAMES } from '@/api/enums';
import { Animation } from '@/components/controls/Animation/Animation';
import { Moving, play } from '@/components/controls/Moving/Moving';
import { gameOf } from '@/providers/MysteryGamesProvider/games';
import { themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';

const CIRCLE = 4000;
const LINE = 500;
/** How long each takes in ms: three circles, with the lines between them. The last one repeats. */
export const STAGES = [CIRCLE, LINE, CIRCLE, LINE, CIRCLE];

const circles = [
  { Picture: Bottle, animation: 'bottleBreed' },
  { Picture: Pen, animation: 'penBreed' },
  { Picture: Dna, animation: 'dnaBreed' },
] as const;

const { color } = gameOf(MYSTERY_GAMES.nftEvolution);
const { background, backgroundPrimaryMinimal } = themePalettes.light;

/** How far the breeding is, by the number of stages that have ended; with a result, it's over. */
export function BreedingStages({ step = STAGES.length, result }: { step?: number; result?: ReactNode }) {
  return (
    <View aria-hidden style={styles.row}>
      {circles.map(({ Picture, animation }, index) => {
        const isLast = index === circles.length - 1;
        const isDone = !!result || (step > 2 * index && !isLast);
        const isPlaying = !isDone && step >= 2 * index;
        return (
          <Fragment key={animation}>
            {index > 0 && (
              <View style={styles.line}>
                {(result || step >= 2 * index - 1) && (
                  <Moving style={[styles.fill, !result && play(growing, LINE).style]} />
                )}
              </View>
            )}
            <View style={styles.circle}>
              <View style={styles.track} />
              {!result && (isPlaying || isDone) && <Ring key={isLast ? step : 0} />}
              <View style={[styles.disc, isDone && styles.done]}>
                {isPlaying ? (
                  <Animation animation={animation} isBusy style={styles.picture} />
                ) : isLast && result ? (
                  result
                ) : (
                  <Picture width={32} height={32} color={isDone ? color : '#fff'} />
                )}
              </View>
            </View>
          </Fragment>
        );
      })}
    </View>
  );
}

/** Closes clockwise: one half turns into sight after the other. */
const Ring = () =>
  [0, 1].map(half => (
    <View key={half} style={[styles.half, half === 0 && styles.right]}>
      <Moving style={[styles.turning, half === 0 && styles.fromLeft, turning(half)]}>
        <View style={[styles.half, half === 1 && styles.right]}>
          <View style={[styles.ring, half === 1 && styles.fromLeft]} />
        </View>
      </Moving>
    </View>
  ));

const turning = (half: number) => [
  play(
    { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '180deg' }] } },
    CIRCLE / 2,
    (half * CIRCLE) / 2,
  ).style,
  { animationTimingFunction: 'linear' } as ViewStyle,
];
const growing = { from: { width: '0%' }, to: { width: '100%' } };

const SIZE = 56;
const STROKE = 3;
const square = { position: 'absolute', width: SIZE, height: SIZE } as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: scale(12) },
  line: { flex: 1, height: 1, backgroundColor: backgroundPrimaryMinimal },
  fill: { width: '100%', height: 1, backgroundColor: '#fff' },
  circle: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  track: { ...square, borderWidth: STROKE, borderRadius: SIZE / 2, borderColor: '#fff' },
  disc: {
    width: SIZE - 2 * STROKE,
    height: SIZE - 2 * STROKE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: backgroundPrimaryMinimal,
  },
  done: { backgroundColor: background },
  picture: { width: 32 },
  half: { position: 'absolute', top: 0, left: 0, width: SIZE / 2, height: SIZE, overflow: 'hidden' },
  right: { left: SIZE / 2 },
  turning: { ...square, left: 0 },
  fromLeft: { left: -SIZE / 2 },
  ring: { ...square, left: 0, borderWidth: STROKE, borderRadius: SIZE / 2, borderColor: color },
});
