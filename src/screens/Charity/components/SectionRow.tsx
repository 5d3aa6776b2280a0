/*
 * Puts a section title and a text button side by side in one row. The title takes the free width,
 * which keeps the button at the far end.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { scale } from '@/theme/scaling';
import { SECTION } from '@/utils/headings';

type Props = { title: string; button: string; onPress: () => void };

/** Heads a section, and leads to more of it. */
export function SectionRow({ title, button, onPress }: Props) {
  // SECTION is spread before type, so HEADING_H6 wins should both set it.
  return (
    <View style={styles.row}>
      <TypoText role="heading" {...SECTION} type="HEADING_H6" flex>
        {title}
      </TypoText>
      <Button type="text" size="md" title={button} debouncedPress onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) } });
