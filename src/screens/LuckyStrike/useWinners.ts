import { GET_LUCKY_STRIKE_GAMES_WINNER } from '@/api/documents/rounds';
import type { LoaderOptions } from '@/providers/loaders/useLoader';
import { usePagedList } from '@/providers/loaders/usePagedList';

/** Who has won the last rounds. The server names none of them: each goes by how many there were until then. */
export const useWinners = (limit: number, options?: LoaderOptions) =>
  usePagedList(
    GET_LUCKY_STRIKE_GAMES_WINNER,
    { paginationInput: { limit } },
    ({ luckyStrikeGamesWinner: { items, meta } }) => {
      const last = meta.totalItems - (meta.currentPage - 1) * meta.itemsPerPage;
      return { meta, items: items.map((winner, index) => ({ ...winner, id: last - index })) };
    },
    options,
  );
