import { ParticipantsPage } from '@/components/games/ParticipantsStats/ParticipantsPage';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { LuckyStrikeParticipantItem, RoundStats, useParticipants } from './components/Participants';

/** Everybody who plays in a round. */
export function LuckyStrikeAllParticipantsScreen({ route }: ScreenProps<typeof ROUTES.LUCKY_STRIKE_ALL_PARTICIPANTS>) {
  const { round, ...participants } = useParticipants(route.params.id);
  return (
    <ParticipantsPage
      source={participants}
      stats={round && <RoundStats round={round} />}
      renderItem={({ item }) => <LuckyStrikeParticipantItem item={item} prize={round?.zlvAmountWei ?? '0'} />}
    />
  );
}
