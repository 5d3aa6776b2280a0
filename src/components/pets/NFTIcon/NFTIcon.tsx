import { StyleSheet, Text, View } from 'react-native';
import type { Pet } from '@/api/types';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { font } from '@/theme/font';
import { themePalettes } from '@/theme/palettes';
import { moderateScale, scale } from '@/theme/scaling';
import { useTheme } from '@/theme/ThemeProvider';
import { truncate } from '@/utils/numbers';

type Props = { pet: Pick<Pet, 'name' | 'image'>; title?: string };

/** A pet on one line, with its shortened name where there is no title. */
export function NFTIcon({ pet, title }: Props) {
  const { theme } = useTheme();
  return (
    <View style={styles.row}>
      <CacheImage source={pet.image.thumbnailUrl} style={styles.picture} />
      <Text style={[styles.title, { color: themePalettes[theme].text.primary }]}>{title ?? truncate(pet.name)}</Text>
    </View>
  );
}

const size = scale(32);
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  picture: { width: size, height: size, borderRadius: moderateScale(6) },
  title: { ...font({ size: 14, height: 20, weight: '600' }), flexShrink: 1 },
});
