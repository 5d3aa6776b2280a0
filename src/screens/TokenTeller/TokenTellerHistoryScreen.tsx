import { useApolloClient } from '@apollo/client/react';
import Lost from '@assets/scenes/game-token-teller-lost.svg';
import Waiting from '@assets/scenes/game-token-teller-waiting-for-results.svg';
import Won from '@assets/scenes/game-token-teller-won.svg';
import type { FC } from 'react';
import type { SvgProps } from 'react-native-svg';
import { GET_TOKEN_TELLER_GAMES_HISTORY } from '@/api/documents/rounds';
import { MYSTERY_GAMES } from '@/api/enums';
import { GamesHistory } from '@/components/games/GamesHistory/GamesHistory';
import { RoundsPage } from '@/components/games/RoundsPage/RoundsPage';
import { useIsInFront } from '@/hooks/useIsInFront';
import { useNavigation } from '@/hooks/useNavigation';
import { textKey } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { PAGE_SIZE, usePagedList } from '@/providers/loaders/usePagedList';
import { useOnEndedRound } from '@/providers/MysteryGamesProvider/rounds';
import { Round } from './components/Round';
import { fetchResult } from './positions';
import { useRounds } from './useRounds';

const pictures: Record<string, FC<SvgProps>> = { Won, Lost };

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
  useOnEndedRound(history.visit);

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
          const Picture = pictures[status] ?? Waiting;
          const outcome = textKey(`HomeScreen.Tokenteller.TokenTellerHistoryItem.${status}`);
          return {
            picture: <Picture width={40} height={40} />,
            title: t(outcome ?? 'HomeScreen.GamesBlock.games.Tokenteller.title'),
            amountWei: zlvAmountWei,
            status,
            date: createdAt,
            isClosed: !outcome,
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
