import { StyleSheet, View } from 'react-native';
import { type ThemeName, themePalettes } from '@/theme/palettes';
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

const createStyles = (theme: ThemeName) => {
  const { background, border } = themePalettes[theme];
  return StyleSheet.create({
    corner: {
      position: 'absolute',
      top: 6,
      left: 6,
      width: 32,
      height: 32,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: 16,
      borderColor: border.primary,
      backgroundColor: background,
      pointerEvents: 'none',
    },
  });
};
