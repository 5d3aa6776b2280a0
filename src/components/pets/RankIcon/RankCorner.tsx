import { StyleSheet, View } from 'react-native';
import type { ThemeName } from '@/theme/palettes';
import { stylesRoundFrame } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { RankIcon } from './RankIcon';

type Props = {
  slug: string;
  /** Keeps the light theme's colours in the dark theme too. */
  isOneColor?: boolean;
};

/** The rank in the corner of a card's picture. */
export function RankCorner({ slug, isOneColor }: Props) {
  const styles = useThemedStyles(createStyles, isOneColor);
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
