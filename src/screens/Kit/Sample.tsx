import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TypoText } from '@/components/controls/TypoText/TypoText';

/** One or more states of a control under a name. */
export function Sample({ name, row = false, children }: { name: string; row?: boolean; children: ReactNode }) {
  return (
    <View style={styles.sample}>
      <TypoText type="BODY_LITTLE" textAlign="left">
        {name}
      </TypoText>
      <View style={row ? styles.row : styles.column}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  sample: { gap: 6 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  column: { gap: 10 },
});
