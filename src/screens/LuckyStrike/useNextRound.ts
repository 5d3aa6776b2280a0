import { useState } from 'react';
import type { LuckyStrikeGame } from '@/api/types';
import { useNavigation } from '@/hooks/useNavigation';
import { ROUTES } from '@/navigation/routes';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useLuckyStrikeRounds } from '@/providers/MysteryGamesProvider/rounds';

/** Lets a player try again: in the open round of the same duration, if there is one. */
export function useNextRound(duration: LuckyStrikeGame['duration']) {
  const { isFocused, navigate } = useNavigation();
  const { reload } = useLuckyStrikeRounds({ isActive: false, onError: failure => errorsHandler(failure, true) });
  const [isLoading, setIsLoading] = useState(false);
  return {
    isLoading,
    async open() {
      setIsLoading(true);
      const rounds = await reload();
      setIsLoading(false);
      const next = rounds?.find(round => round.duration === duration);
      if (next && isFocused()) navigate(ROUTES.LUCKY_STRIKE_MAIN, { game: next.id });
    },
  };
}
