import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { SECTION } from '@/utils/headings';

type Props = { title: string; rows: { icon: ReactNode; label: string; value: string | number }[] };

/** The figures of a walk or a game. */
export function SummaryInfo({ title, rows }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.box}>
      <Text role="heading" {...SECTION} style={styles.title}>
        {title}
      </Text>
      {rows.map(({ icon, label, value }) => (
        <View key={label} style={styles.row}>
          {icon}
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.value}>{value}</Text>
        </View>
      ))}
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { text } = themePalettes[theme];
  return StyleSheet.create({
    box: { ...stylesContainerWithBorderDefault(theme), gap: verticalScale(16), marginTop: verticalScale(16) },
    title: { ...font({ size: 16, height: 24, weight: '700' }), color: text.primary },
    row: { flexDirection: 'row', alignItems: 'center' },
    label: {
      ...font({ size: 14, height: 20, weight: '600' }),
      flex: 1,
      marginHorizontal: scale(9),
      color: text.secondary,
    },
    value: { ...font({ size: 14, height: 20, weight: '700' }), color: text.primary },
  });
};
