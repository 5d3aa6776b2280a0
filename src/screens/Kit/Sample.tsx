import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TypoText } from '@/components/controls/TypoText/TypoText';

type Props = {
  name: string;
  row?: boolean;
  /** Shows how a text that is too long ends. */
  isCut?: boolean;
  children: ReactNode;
};

/** One or more states of a control under a name. */
export function Sample({ name, row = false, isCut = false, children }: Props) {
  return (
    <View testID={isCut ? 'cut' : undefined} style={styles.sample}>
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
