/*
 * Shows detection results as a wrapping row of chips, each with a picture, a tint and a text. The
 * label decides the picture and whether the confidence is shown. Labels outside the known ones get
 * a random tint, which each chip then keeps in its state.
 */
import Animal from '@assets/scenes/mint-label-animal.svg';
import Breed from '@assets/scenes/mint-label-breed.svg';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { DetectionResult } from '@/api/types';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

/** These are certain: they show no percentage. */
const knownTints = new Map([
  ['Animal', 'rgba(240, 210, 66, 0.2)'],
  ['Pet', 'rgba(233, 179, 98, 0.2)'],
]);
const otherTints = ['rgba(146, 198, 236, 0.2)', 'rgba(153, 204, 189, 0.2)', 'rgba(176, 168, 240, 0.2)'];

/**
 * The match is exact, so 'pet' counts as a breed. Two calls with one label may give different
 * tints.
 */
export function recognitionResultsData(label: string) {
  const tint = knownTints.get(label);
  if (tint) return { tint, Picture: Animal };
  return { tint: otherTints[Math.floor(Math.random() * otherTints.length)], Picture: Breed };
}

/** What the server saw on a photo. */
export function RecognitionResults({ detectionResult }: { detectionResult: DetectionResult[] }) {
  return (
    <View style={styles.chips}>
      {detectionResult.map((result, index) => (
        <Chip key={`${index} ${result.label}`} {...result} />
      ))}
    </View>
  );
}

function Chip({ label, confidence }: DetectionResult) {
  const themed = useThemedStyles(createStyles);
  // Drawn once, when the chip mounts; without the state, the colour could change on each render.
  // The key holds index and label, so a new label in the same place mounts a new chip and draws
  // again.
  const [{ tint, Picture }] = useState(() => recognitionResultsData(label));
  return (
    <View style={[styles.chip, { backgroundColor: tint }]}>
      <Picture width={20} height={20} />
      <Text style={themed.text}>{knownTints.has(label) ? label : `${label} ${Math.round(confidence)}%`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: scale(8) },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    gap: scale(6),
    paddingHorizontal: scale(10),
    paddingVertical: verticalScale(4),
    borderRadius: 1000,
  },
});

/**
 * Only the text follows the theme. Confidence is taken as percent: 87.6 shows as 88%.
 */
const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    text: { ...font({ size: 13, height: 20, weight: '600' }), flexShrink: 1, color: themePalettes[theme].text.primary },
  });
