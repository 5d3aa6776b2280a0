import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';

type Props = { title: string; text: string; icon: ReactNode };

export function CardBaseInfo({ title, text, icon }: Props) {
  const { theme } = useTheme();
  return (
    <View style={[stylesContainerWithBorderDefault(theme), styles.card]}>
      {icon}
      <View style={styles.texts}>
        <TypoText type="SUBHEAD_BIG_BOLD">{title}</TypoText>
        <TypoText type="BODY_SMALL">{text}</TypoText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: scale(16) },
  texts: { flex: 1, gap: verticalScale(4) },
});
