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
  /** White, for a coloured card. */
  isOnColor?: boolean;
};

/** One fact with its picture. */
export function LabelledRow({ title, icon, value, isOnColor = false }: Props) {
  const isText = typeof value === 'string' || typeof value === 'number';
  const color = isOnColor ? 'ON_DARK' : undefined;
  return (
    <View style={styles.row}>
      {icon}
      <TypoText
        type="SUBHEAD_SMALL_SEMIBOLD"
        colorType={color}
        flex={isText}
        additionalStyles={!isText && styles.title}
      >
        {title}
      </TypoText>
      {isText ? (
        <TypoText type="SUBHEAD_SMALL_BOLD" colorType={color} textAlign="right" additionalStyles={styles.value}>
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
