import { StyleSheet, View } from 'react-native';
import type { ThemeName } from '@/theme/palettes';
import { stylesRoundFrame } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { RankIcon } from './RankIcon';

/** The rank in the corner of a card's picture. */
export function RankCorner({ slug }: { slug: string }) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.corner}>
      <RankIcon slug={slug} size={24} />
    </View>
  );
}

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    corner: { ...stylesRoundFrame(theme), position: 'absolute', top: 6, left: 6, pointerEvents: 'none' },
  });
