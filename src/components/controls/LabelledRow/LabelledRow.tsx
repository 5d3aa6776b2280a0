import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { scale } from '@/theme/scaling';
import { statisticsFormatter } from '@/utils/numbers';

type Props = {
  title: string;
  icon: ReactNode;
  /** On the right. A number gets its short form. */
  value: ReactNode;
};

/** One fact with its picture. */
export function LabelledRow({ title, icon, value }: Props) {
  const isText = typeof value === 'string' || typeof value === 'number';
  return (
    <View style={styles.row}>
      {icon}
      <TypoText type="SUBHEAD_SMALL_SEMIBOLD" flex={isText} additionalStyles={!isText && styles.title}>
        {title}
      </TypoText>
      {isText ? (
        <TypoText type="SUBHEAD_BIG_BOLD" textAlign="right" additionalStyles={styles.value}>
          {typeof value === 'number' ? statisticsFormatter(value) : value}
        </TypoText>
      ) : (
        <View style={styles.end}>{value}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  value: { maxWidth: '60%' },
  title: { maxWidth: '45%' },
  end: { flex: 1 },
});
