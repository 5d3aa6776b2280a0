import { useApolloClient } from '@apollo/client/react';
import { useIsFocused } from '@react-navigation/native';
import { fetchRecord } from '@/api/requests';
import { GamesHistory } from '@/components/games/GamesHistory/GamesHistory';
import { useNavigation } from '@/hooks/useNavigation';
import { textKey } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { toastError } from '@/providers/errors/toasts';
import { PAGE_SIZE, usePagedList } from '@/providers/loaders/usePagedList';
import type { Duel, PlayedDuel } from './duel';
import { DuelPage } from './DuelPage';
import { useDuel } from './useDuel';
import { usePreviousGame } from './usePreviousGame';

/** The player's own games, from the one that waits for their turn to those long past. */
export function DuelHistory({ duel }: { duel: Duel }) {
  const { t } = useTexts();
  const client = useApolloClient();
  const { navigate } = useNavigation();
  const { play, findResult } = useDuel(duel);
  const { isAsking, unlessPlaying, renderPreviousGameModal } = usePreviousGame(duel);
  const { history, pending } = duel;
  const games = usePagedList(history.query, { paginationInput: { limit: PAGE_SIZE } }, history.read, {
    isActive: useIsFocused(),
  });
  const create = () => unlessPlaying(() => navigate(duel.routes.offer));

  async function findRound(id: string) {
    const game = pending.read(await fetchRecord(client, pending.query, {})).find(other => other.id === id);
    return () => (game ? play(game) : toastError(t('general.errors.wrongGameStatus.text'), undefined, 'top'));
  }
  function open(game: PlayedDuel) {
    if (game.status !== 'WaitingForMyself') return findResult(game.id);
    return duel.isAskedBeforeRound ? findRound(game.id) : () => play(game);
  }

  function describe(game: PlayedDuel) {
    const { status, zlvAmountWei, createdAt } = game;
    const player = duel.opponentOf(game);
    const waiting = textKey(`HomeScreen.GameHistoryScreen.status.${status}`);
    const Picture = duel.pictures[status];
    return {
      player,
      title: player?.name || player?.address ? undefined : t(waiting ?? `HomeScreen.GamesBlock.games.${duel.id}.title`),
      picture: Picture && <Picture />,
      amountWei: zlvAmountWei,
      status,
      date: createdAt,
      isClosed: status === 'Refund',
    };
  }

  return (
    <DuelPage duel={duel} current="history" onCreate={create}>
      <GamesHistory
        source={games}
        describe={describe}
        open={open}
        empty={{
          emptyButtonText: t('general.BUTTONS.createNewGame'),
          onPressButton: create,
          loading: isAsking,
        }}
      />
      {renderPreviousGameModal()}
    </DuelPage>
  );
}
