import { useEffect, useEffectEvent } from 'react';
import { GET_LUCKY_STRIKE_GAME_HISTORY } from '@/api/documents/rounds';
import { MYSTERY_GAMES } from '@/api/enums';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { Page } from '@/components/frame/Page/Page';
import { GameResult, outcomeColors } from '@/components/games/GameResult/GameResult';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { toastErrorUnknown } from '@/providers/errors/toasts';
import { useRecord } from '@/providers/loaders/useRecord';
import { LuckyStrikeGameHistoryInfo } from './components/LuckyStrikeGameHistoryInfo';
import { SomeParticipants } from './components/SomeParticipants';
import { TicketsButton } from './components/TicketsButton';
import { useNextRound } from './useNextRound';

/** How a round has ended for the player. */
export function LuckyStrikeGameHistoryScreen({ route }: ScreenProps<typeof ROUTES.LUCKY_STRIKE_GAME_HISTORY>) {
  const { id, game, force } = route.params;
  const { getDeclination } = useTexts();
  const { goBack, push } = useNavigation();
  // A page that was loaded anew has only the id.
  const { data, isFailed, reload } = useRecord(GET_LUCKY_STRIKE_GAME_HISTORY, { gameId: id }, { isActive: !game });
  const result = game ?? data?.luckyStrikeGameHistory;
  const next = useNextRound(result?.duration);

  const isMissing = !result && data !== undefined;
  const leave = useEffectEvent(() => {
    goBack();
    toastErrorUnknown();
  });
  useEffect(() => {
    if (isMissing) leave();
  }, [isMissing]);

  if (!result) return <Page>{isFailed ? <LoadFailed fullPage onRetry={reload} /> : <LoadingComponent />}</Page>;
  const status = result.isUserWinner ? 'Won' : 'Lost';
  const count = result.userTicketNumbers.length;
  const tickets = `${count} ${getDeclination(count, 'Ticket')}`;
  const showTickets = () => push(ROUTES.LUCKY_STRIKE_USER_TICKETS, { id });
  return (
    <GameResult
      type={MYSTERY_GAMES.luckyStrike}
      status={status}
      prizeWei={result.zlvAmountWei}
      force={force}
      onRetry={result.isUserWinner ? undefined : next.open}
      loading={next.isLoading}
      coverComponent={
        <TicketsButton
          numbers={result.userTicketNumbers}
          title={tickets}
          color={outcomeColors[status]}
          disabled={next.isLoading}
          onPress={showTickets}
        />
      }
    >
      <LuckyStrikeGameHistoryInfo result={result} tickets={tickets} onPressTickets={showTickets} />
      <SomeParticipants gameId={id} />
    </GameResult>
  );
}
