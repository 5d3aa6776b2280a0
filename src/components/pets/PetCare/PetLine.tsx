/*
 * Draws a pet as one row: its picture, then rank icon and name, with room for a mark at the
 * picture and for more content under the name. It takes no handlers and keeps no state; its colors
 * follow the theme. The sheet for feeding, for one, puts its health preview under the name.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Pet } from '@/api/types';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { RankIcon } from '@/components/pets/RankIcon/RankIcon';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  pet: Pet;
  /** Over the picture. */
  mark?: ReactNode;
  /** Under the name. */
  children?: ReactNode;
};

/** A pet that is being cared for: nothing on it can be pressed. */
export function PetLine({ pet, mark, children }: Props) {
  const styles = useThemedStyles(createStyles);
  // `mark` follows the picture in a plain column, so it has to position itself absolutely to lie
  // on top; otherwise it would land below the picture.
  return (
    <View style={styles.row}>
      <View>
        <CacheImage source={pet.image.thumbnailUrl} resizeMode="contain" style={styles.picture} />
        {mark}
      </View>
      <View style={styles.texts}>
        <View style={styles.title}>
          <RankIcon slug={pet.rank} size={24} />
          <Text numberOfLines={1} style={styles.name}>
            {pet.name}
          </Text>
        </View>
        {children}
      </View>
    </View>
  );
}

/**
 * `flex: 1` on both `texts` and `name` bounds the width of the name, so that a long one is cut at
 * the end of its line and doesn't push past the row.
 */
const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
    picture: { width: 64, height: 64, borderRadius: 6 },
    texts: { flex: 1, gap: verticalScale(6) },
    title: { flexDirection: 'row', alignItems: 'center', gap: scale(6) },
    name: { ...font({ size: 16, height: 24, weight: '700' }), flex: 1, color: themePalettes[theme].text.primary },
  });
