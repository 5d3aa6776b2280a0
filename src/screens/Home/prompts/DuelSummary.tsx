import { StyleSheet, View } from 'react-native';
import { ProgressBar } from '@/components/controls/ProgressBar/ProgressBar';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useBegun } from '@/providers/MysteryGamesProvider/begun';
import { scale } from '@/theme/scaling';
import { type DuelId, MysteryGamesContinueIcon } from './MysteryGamesContinueIcon';

type Props = {
  /** None for both duels together. */
  slug?: DuelId;
  title: string;
  text: string;
};

/** An unfinished duel, with the rounds of it that are played. */
export function DuelSummary({ slug, title, text }: Props) {
  const [game] = useBegun('mysteryLikesPendingGame');
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <MysteryGamesContinueIcon slug={slug} />
        <View style={styles.texts}>
          <TypoText type="SUBHEAD_BIG_BOLD">{title}</TypoText>
          <TypoText type="BODY_SMALL">{text}</TypoText>
        </View>
      </View>
      {slug === 'MysteriousLikes' && !!game?.roundsCount && (
        <ProgressBar aria-label={title} amount={game.roundsCompletedCount ?? 0} maxAmount={game.roundsCount} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  texts: { flex: 1 },
});
