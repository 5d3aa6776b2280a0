import { useState } from 'react';
import { MYSTERY_GAMES_CONTINUE_BANNER_RENDER_TYPE } from '@/api/enums';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useBegun } from '@/providers/MysteryGamesProvider/begun';
import { gameOf } from '@/providers/MysteryGamesProvider/games';
import type { DuelId } from './MysteryGamesContinueIcon';

const { MLG, ROYAL, BOTH } = MYSTERY_GAMES_CONTINUE_BANNER_RENDER_TYPE;

/** Offers to go on with the duels that wait for the player's turn. `settledVisit` is the one that found them. */
export function useContinueGames(settledVisit: object | undefined) {
  const { openAbove } = useNavigation();
  const [likes] = useBegun('mysteryLikesPendingGame');
  const [royal] = useBegun('nftRoyalCurrentGame');
  const choice = useVisibleHook();
  /** The player has gone on from here: only the next visit tells what is left. */
  const [left, setLeft] = useState<object>();

  const duel = likes ? (royal ? BOTH : MLG) : royal && ROYAL;
  return {
    renderType: left && left === settledVisit ? undefined : duel,
    choice,
    async goOn(id: DuelId) {
      const { main, round } = gameOf(id);
      choice.close();
      if (round && (await openAbove(main, round))) setLeft(settledVisit);
    },
  };
}
