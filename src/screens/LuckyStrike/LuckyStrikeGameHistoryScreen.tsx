import { MYSTERY_GAMES } from '@/api/enums';
import { GameResult, outcomeColors } from '@/components/games/GameResult/GameResult';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { LuckyStrikeGameHistoryInfo } from './components/LuckyStrikeGameHistoryInfo';
import { SomeParticipants } from './components/SomeParticipants';
import { TicketsButton } from './components/TicketsButton';
import { useNextRound } from './useNextRound';

/** How a round has ended for the player. */
export function LuckyStrikeGameHistoryScreen({ route }: ScreenProps<typeof ROUTES.LUCKY_STRIKE_GAME_HISTORY>) {
  const { id, game, force } = route.params;
  const { getDeclination } = useTexts();
  const { push } = useNavigation();
  const next = useNextRound(game.duration);
  const status = game.isUserWinner ? 'Won' : 'Lost';
  const count = game.userTicketNumbers.length;
  const tickets = `${count} ${getDeclination(count, 'Ticket')}`;
  const showTickets = () => push(ROUTES.LUCKY_STRIKE_USER_TICKETS, { id });
  return (
    <GameResult
      type={MYSTERY_GAMES.luckyStrike}
      status={status}
      prizeWei={game.zlvAmountWei}
      force={force}
      onRetry={game.isUserWinner ? undefined : next.open}
      loading={next.isLoading}
      coverComponent={
        <TicketsButton
          numbers={game.userTicketNumbers}
          title={tickets}
          color={outcomeColors[status]}
          disabled={next.isLoading}
          onPress={showTickets}
        />
      }
    >
      <LuckyStrikeGameHistoryInfo result={game} tickets={tickets} onPressTickets={showTickets} />
      <SomeParticipants gameId={id} />
    </GameResult>
  );
}
