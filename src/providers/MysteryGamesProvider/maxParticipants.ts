import type { LUCKY_STRIKE_GAME_DURATION, ValueOf } from '@/api/enums';

type Limit = { type: string; maxUsers?: number | null };

/** How many players fit into a round of Lucky Strike; 0 when that isn't known. */
export const maxParticipants = (
  gameTypes: readonly Limit[] | null | undefined,
  duration: ValueOf<typeof LUCKY_STRIKE_GAME_DURATION>,
): number => gameTypes?.find(({ type }) => type === duration)?.maxUsers ?? 0;
