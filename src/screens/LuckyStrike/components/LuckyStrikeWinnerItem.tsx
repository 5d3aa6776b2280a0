import type { GET_LUCKY_STRIKE_GAMES_WINNER } from '@/api/documents/rounds';
import type { ResultOf } from '@/api/graphql';
import { GameRow } from '@/components/games/GameRow/GameRow';
import { scale, verticalScale } from '@/theme/scaling';

type Winner = ResultOf<typeof GET_LUCKY_STRIKE_GAMES_WINNER>['luckyStrikeGamesWinner']['items'][number];

/** Who has won a round, and how much. */
export function LuckyStrikeWinnerItem({ item }: { item: Winner }) {
  return (
    <GameRow
      player={{ name: item.username, imageUrl: item.avatarUrl }}
      text={`${item.title} · #${item.number}`}
      amountWei={item.zlvAmountWei}
      containerStyle={{ marginHorizontal: scale(20), marginTop: verticalScale(12) }}
    />
  );
}
