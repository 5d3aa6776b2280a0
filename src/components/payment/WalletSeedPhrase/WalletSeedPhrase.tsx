import { StyleSheet, View } from 'react-native';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

const MASK = '------';

type Props = { mnemonic?: string; masked?: boolean };

/** The words of a recovery phrase with their numbers, in two columns. */
export function WalletSeedPhrase({ mnemonic = '', masked = false }: Props) {
  const themed = useThemedStyles(createStyles);
  const words = mnemonic.trim().split(/\s+/).filter(Boolean);
  return (
    <View role="list" style={styles.words}>
      {words.map((word, index) => (
        <View key={index} role="listitem" style={themed.word}>
          <TypoText type="SUBHEAD_SMALL_SEMIBOLD">{index + 1}.</TypoText>
          <TypoText type="SUBHEAD_BIG_BOLD">{masked ? MASK : word}</TypoText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  words: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: verticalScale(12) },
});

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    word: {
      width: '48%',
      flexDirection: 'row',
      alignItems: 'center',
      gap: scale(8),
      paddingVertical: verticalScale(8),
      paddingHorizontal: scale(16),
      borderWidth: 1,
      borderColor: themePalettes[theme].border.primary,
      borderRadius: 100,
    },
  });
