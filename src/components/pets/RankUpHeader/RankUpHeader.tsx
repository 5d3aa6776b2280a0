/*
 * Draws a row of three equal places joined by dashed lines: the present rank, the level to reach
 * and the next rank. The lines share the width that the places leave.
 */
import End from '@assets/scenes/rank-end.svg';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/components/controls/Icon/Icon';
import { RankIcon } from '@/components/pets/RankIcon/RankIcon';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { useThemedStyles } from '@/theme/useThemedStyles';

/**
 * The three places take 240 together, so a row 320 wide leaves 40 for each line.
 */
const SIZE = 80;

type Props = { previousRankSlug: string; nextRankSlug?: string; maxPetLevel: number };

/** The way from one rank to the next, by the level that it takes. */
export function RankUpHeader({ previousRankSlug, nextRankSlug, maxPetLevel }: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  // One element used twice below; React allows it, as it holds no state.
  const line = (
    <View style={styles.line}>
      <View style={styles.dashes} />
    </View>
  );
  // Without a next rank the End picture closes the row. A slug that RankIcon doesn't know leaves
  // its place empty, and the lines grow into it.
  return (
    <View style={styles.row}>
      <RankIcon slug={previousRankSlug} size={SIZE} />
      {line}
      <View style={styles.level}>
        <Icon name="level" size={32} />
        <Text style={styles.text}>{t('ranks.level', { level: maxPetLevel })}</Text>
      </View>
      {line}
      {nextRankSlug ? <RankIcon slug={nextRankSlug} size={SIZE} /> : <End width={SIZE} height={SIZE} />}
    </View>
  );
}

/**
 * The level's radius is half of SIZE, which makes it a circle; change them together.
 */
const createStyles = (theme: ThemeName) => {
  const { backgroundWarning, border, text } = themePalettes[theme];
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    // Phones dash a border on all sides only: the frame leaves one of them.
    line: { flex: 1, height: 1, overflow: 'hidden' },
    dashes: { height: 2, borderWidth: 1, borderStyle: 'dashed', borderColor: border.primary },
    level: {
      width: SIZE,
      height: SIZE,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: SIZE / 2,
      backgroundColor: backgroundWarning,
    },
    text: { ...font({ size: 13, height: 18, weight: '700' }), color: text.warning },
  });
};
