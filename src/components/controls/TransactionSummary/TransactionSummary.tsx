import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Divider } from '@/components/controls/Divider/Divider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesBreakAnywhere } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';

export type SummaryRow = {
  key: string;
  value: ReactNode;
  /** After the label. */
  icon?: ReactNode;
  divider?: boolean;
};

type Props = {
  /** Empty entries are left out. */
  values: (SummaryRow | null | undefined | false | '' | 0)[];
  containerStyle?: StyleProp<ViewStyle>;
};

/** The facts of a payment or a transfer. */
export function TransactionSummary({ values, containerStyle }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={containerStyle}>
      {values.map(
        (row, index) =>
          row && (
            <Fragment key={index}>
              <View style={[styles.row, index < values.length - 1 && styles.gap]}>
                <View style={styles.label}>
                  <Text style={styles.key}>{row.key.replace(/:$/, '')}:</Text>
                  {row.icon}
                </View>
                {typeof row.value === 'string' ? (
                  <Text style={styles.value}>{row.value}</Text>
                ) : (
                  <View style={styles.element}>{row.value}</View>
                )}
              </View>
              {row.divider && <Divider customStyles={styles.gap} />}
            </Fragment>
          ),
      )}
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { text } = themePalettes[theme];
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    gap: { marginBottom: verticalScale(12) },
    label: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scale(4) },
    key: {
      ...font({ size: 14, height: 20 }),
      ...stylesBreakAnywhere(),
      flexShrink: 1,
      color: text.secondary,
      letterSpacing: 0.08,
    },
    value: {
      ...font({ size: 15, height: 22, weight: '600' }),
      ...stylesBreakAnywhere(),
      flex: 1,
      color: text.primary,
      textAlign: 'right',
    },
    element: { flex: 1, alignItems: 'flex-end' },
  });
};
