import { StyleSheet, View } from 'react-native';
import { ThemedSpinner } from '@/components/controls/ThemedSpinner/ThemedSpinner';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { themePalettes } from '@/theme/palettes';
import { moderateScale } from '@/theme/scaling';
import { convertHexToRGBA } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';

/** Covers a card while what it started runs. */
export function BusyVeil({ text }: { text?: string }) {
  const { theme } = useTheme();
  return (
    <View
      role="status"
      style={[styles.veil, { backgroundColor: convertHexToRGBA(themePalettes[theme].background, 0.9) }]}
    >
      <ThemedSpinner aria-hidden={Boolean(text)} loading />
      {text ? <TypoText textAlign="center">{text}</TypoText> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: moderateScale(11),
  },
});
