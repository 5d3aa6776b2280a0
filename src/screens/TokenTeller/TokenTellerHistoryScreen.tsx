import { useApolloClient } from '@apollo/client/react';
import Lost from '@assets/scenes/game-token-teller-lost.svg';
import Waiting from '@assets/scenes/game-token-teller-waiting-for-results.svg';
import Won from '@assets/scenes/game-token-teller-won.svg';
import { GET_TOKEN_TELLER_GAMES_HISTORY } from '@/api/documents/rounds';
import { MYSTERY_GAMES } from '@/api/enums';
import { GamesHistory } from '@/components/games/GamesHistory/GamesHistory';
import { RoundsPage } from '@/components/games/RoundsPage/RoundsPage';
import { useIsInFront } from '@/hooks/useIsInFront';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { PAGE_SIZE, usePagedList } from '@/providers/loaders/usePagedList';
import { Round } from './components/Round';
import { fetchResult } from './positions';
import { useRounds } from './useRounds';

const pictures = { Won, Lost, WaitingForResults: Waiting, Refund: Waiting };
type Status = keyof typeof pictures;

/** The rounds in which the player has staked. */
export function TokenTellerHistoryScreen() {
  const { t } = useTexts();
  const client = useApolloClient();
  const { navigate } = useNavigation();
  const { rounds, choice, refresh } = useRounds();
  const history = usePagedList(
    GET_TOKEN_TELLER_GAMES_HISTORY,
    { paginationInput: { limit: PAGE_SIZE } },
    data => data.tokentellerGamesHistory,
    { isActive: useIsInFront() },
  );

  async function findResult(id: string) {
    const game = await fetchResult(client, id);
    return game ? () => navigate(ROUTES.TOKEN_TELLER_GAME_HISTORY, { id, game, force: true }) : undefined;
  }

  return (
    <RoundsPage
      type={MYSTERY_GAMES.tokenteller}
      current="history"
      button={t('HomeScreen.Tokenteller.predictPrice')}
      choice={choice}
      cards={rounds.items?.map(round => (
        <Round
          key={round.id}
          round={round}
          choice={choice}
          isInSheet
          onStake={() => {
            choice.sheet.close();
            navigate(ROUTES.TOKEN_TELLER_MAIN, { game: round.id });
          }}
        />
      ))}
    >
      <GamesHistory
        source={history}
        disabled={history.isRefreshing}
        onRefresh={refresh}
        describe={({ status, zlvAmountWei, createdAt }) => {
          const Picture = pictures[status as Status];
          return {
            picture: <Picture width={40} height={40} />,
            title: t(`HomeScreen.Tokenteller.TokenTellerHistoryItem.${status as Status}`),
            amountWei: zlvAmountWei,
            status,
            date: createdAt,
          };
        }}
        open={({ id, status }) =>
          status === 'WaitingForResults'
            ? () => navigate(ROUTES.TOKEN_TELLER_WAITING_FOR_RESULT, { id })
            : findResult(id)
        }
      />
    </RoundsPage>
  );
}
