import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useTheme } from '@/theme/ThemeProvider';

const COLORS = {
  PENDING: 'pending',
  FAILED: 'failed',
  CONFIRMED: 'confirmed',
  UNLOCK: 'pending',
  DEFAULT: 'default',
} as const;

export type TagStatusName = keyof typeof COLORS;

type Props = {
  text: string;
  icon?: ReactNode;
  status?: TagStatusName;
  /** Free room below. */
  bottomGap?: number;
  alignSelf?: ViewStyle['alignSelf'];
};

/** A pill in the colours of a status. */
export function TagStatus({ text, icon, status = 'CONFIRMED', bottomGap = 0, alignSelf }: Props) {
  const { theme } = useTheme();
  const colors = themePalettes[theme].statutes[COLORS[status]];
  return (
    <View
      style={[styles.pill, { alignSelf, marginBottom: verticalScale(bottomGap), backgroundColor: colors?.background }]}
    >
      {icon}
      <TypoText type="SUBHEAD_SMALL_BOLD" additionalStyles={[styles.text, colors && { color: colors.text }]}>
        {text}
      </TypoText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(6),
    paddingHorizontal: scale(12),
    paddingVertical: verticalScale(6),
    borderRadius: 100,
  },
  text: { flexShrink: 1 },
});
