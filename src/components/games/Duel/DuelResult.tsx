import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { Page } from '@/components/frame/Page/Page';
import { GameResult } from '@/components/games/GameResult/GameResult';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnOpen } from '@/hooks/useOnOpen';
import { useTexts } from '@/i18n/useTexts';
import { toastErrorUnknown } from '@/providers/errors/toasts';
import type { Duel, PlayedDuel } from './duel';
import { PlayVSBlock } from './PlayVSBlock';
import { useDuel } from './useDuel';
import { useDuelRules } from './useDuelRules';

type Props = {
  duel: Duel;
  /** The player looks back, and knows how it has ended. */
  fromHistory?: boolean;
};

/** How a game has ended, or that it waits for its second player. */
export function DuelResult({ duel, fromHistory }: Props) {
  const { replace, goBack } = useNavigation();
  const { result } = useDuel(duel);
  useOnOpen(() => {
    if (result) return;
    goBack();
    toastErrorUnknown();
  });

  if (!result) return null;
  const { status, zlvAmountWei } = result;
  if (status === 'WaitingForMyself') return <Unsettled />;
  return (
    <GameResult
      type={duel.id}
      status={status}
      prizeWei={zlvAmountWei}
      force={fromHistory}
      onRetry={status === 'Lost' ? () => replace(duel.routes.create) : undefined}
    >
      {status !== 'WaitingForOpponent' && status !== 'Refund' && <Details duel={duel} game={result} />}
    </GameResult>
  );
}

function Details({ duel, game }: { duel: Duel; game: PlayedDuel }) {
  const { t } = useTexts();
  const { rules } = useDuelRules(duel);
  const { own, opponent } = duel.pointsOf(game);
  const write = (points: number) => (rules?.roundsCount ? `${points} / ${rules.roundsCount}` : String(points));
  const isDraw = game.status === 'Draw';
  return (
    <>
      <PlayVSBlock
        own={{ label: t('general.KEYS.yourPoints'), title: write(own), hasWon: isDraw || own > opponent }}
        opponent={{
          label: t('general.KEYS.opponentsPoints'),
          title: write(opponent),
          hasWon: isDraw || opponent > own,
          player: duel.opponentOf(game),
        }}
        alert={t(duel.warning)}
      />
      {duel.describeResult(game)}
    </>
  );
}

/** Nothing leads here; whoever gets here finds the way out. */
function Unsettled() {
  const { t } = useTexts();
  const { goBack } = useNavigation();
  return (
    <Page style={{ justifyContent: 'center' }}>
      <EmptyList
        withAnimation="cry"
        big
        emptyTitle={t('HomeScreen.NftRoyal.emptyScreen.title')}
        emptyText={t('HomeScreen.NftRoyal.emptyScreen.text')}
        emptyButtonText={t('general.BUTTONS.exploreMoreGames')}
        onPressButton={goBack}
      />
    </Page>
  );
}
