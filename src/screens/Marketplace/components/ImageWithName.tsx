/*
 * Lays out a small picture and a name side by side, both passed in by the caller.
 */
import { StyleSheet, View } from 'react-native';
import { ImageExtended } from '@/components/controls/ImageExtended/ImageExtended';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { scale } from '@/theme/scaling';

export const ImageWithName = ({ petImg, petName }: { petImg: string; petName: string }) => (
  <View style={styles.row}>
    <ImageExtended uri={petImg} borderRadius={6} containerStyles={styles.picture} />
    <TypoText type="SUBHEAD_MEDIUM_SEMIBOLD" additionalStyles={styles.name}>
      {petName}
    </TypoText>
  </View>
);

/**
 * The name may shrink, so a long one wraps within the row instead of running past its edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  picture: { width: 32 },
  name: { flexShrink: 1 },
});
