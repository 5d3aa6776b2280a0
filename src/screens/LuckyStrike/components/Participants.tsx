import { View } from 'react-native';
import { GET_LUCKY_STRIKE_GAME_PARTICIPANTS } from '@/api/documents/rounds';
import type { ResultOf } from '@/api/graphql';
import { GameRow } from '@/components/games/GameRow/GameRow';
import { ParticipantsStats } from '@/components/games/ParticipantsStats/ParticipantsStats';
import { useTexts } from '@/i18n/useTexts';
import { useRecord } from '@/providers/loaders/useRecord';
import { verticalScale } from '@/theme/scaling';

type Round = ResultOf<typeof GET_LUCKY_STRIKE_GAME_PARTICIPANTS>['luckyStrikeGameParticipants'];

/** Who plays in a round: the winner first. */
export function useParticipants(gameId: string) {
  const { data, ...loader } = useRecord(GET_LUCKY_STRIKE_GAME_PARTICIPANTS, { gameId });
  const round = data?.luckyStrikeGameParticipants;
  return {
    ...loader,
    round,
    items: round?.participants.toSorted((a, b) => Number(b.isWinner) - Number(a.isWinner)),
  };
}

export function RoundStats({ round }: { round: Round }) {
  return (
    <View style={{ marginBottom: verticalScale(4) }}>
      <ParticipantsStats poolWei={round.zlvAmountWei} count={`${round.userCount}/${round.maxUsers}`} />
    </View>
  );
}

type Props = {
  item: Round['participants'][number];
  /** The pool, which goes to the winner. */
  prize: string;
};

export function LuckyStrikeParticipantItem({ item, prize }: Props) {
  const { t, getDeclination } = useTexts();
  const { username, avatarUrl, ticketsCount, isWinner } = item;
  const tickets = `${ticketsCount} ${getDeclination(ticketsCount, 'Ticket')}`;
  return (
    <GameRow
      player={{ name: username, imageUrl: avatarUrl }}
      text={isWinner ? `${t('general.KEYS.winner')} · ${tickets}` : tickets}
      amountWei={isWinner ? prize : item.zlvAmountWei}
      status={isWinner ? 'Won' : undefined}
      containerStyle={{ marginTop: verticalScale(12) }}
    />
  );
}
