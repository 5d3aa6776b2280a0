import Players from '@assets/scenes/home-players-chip.svg';
import { StyleSheet, View } from 'react-native';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { scale } from '@/theme/scaling';

/** How many play a game. */
export function PlayersChip({ text }: { text: string }) {
  return (
    <View style={styles.chip}>
      <Players />
      <TypoText type="SUBHEAD_LITTLE_BOLD" colorType="ON_DARK" allowFontScaling={false}>
        {text}
      </TypoText>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: scale(4),
    paddingVertical: 3,
    paddingHorizontal: scale(8),
    borderRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.15)',
  },
});
