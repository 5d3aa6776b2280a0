import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import type { ThemeName } from '@/theme/palettes';
import { verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { statisticsFormatter } from '@/utils/numbers';

type Props = {
  title: string;
  /** A number gets its short form. */
  amount: string | number;
  icon: ReactNode;
  usdPrice?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A total; two of them fill a line. */
export function StatisticsCard({ title, amount, icon, usdPrice, containerStyle }: Props) {
  const themed = useThemedStyles(createStyles);
  return (
    <View style={[themed.card, containerStyle]}>
      {icon}
      <TypoText type="SUBHEAD_BIG_BOLD" numberOfLines={1}>
        {typeof amount === 'number' ? statisticsFormatter(amount) : amount}
      </TypoText>
      {usdPrice && <TypoText type="BODY_SMALL" numberOfLines={1}>{`≈ ${usdPrice} $`}</TypoText>}
      <TypoText type="BODY_SMALL" textAlign="center">
        {title}
      </TypoText>
    </View>
  );
}

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    card: { ...stylesContainerWithBorderDefault(theme), width: '48%', alignItems: 'center', gap: verticalScale(4) },
  });
