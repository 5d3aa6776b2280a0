import { useEffect, useEffectEvent } from 'react';
import { GET_TOKEN_TELLER_GAME_COEFFICIENTS } from '@/api/documents/rounds';
import { GET_ZLV_AVAILABLE_BALANCE } from '@/api/documents/wallet';
import type { TokentellerGame } from '@/api/types';
import { useRoundChoice } from '@/components/games/RoundsPage/useRoundChoice';
import { useIsInFront } from '@/hooks/useIsInFront';
import { every } from '@/providers/loaders/every';
import { INTERVAL } from '@/providers/loaders/usePoll';
import { useRecord } from '@/providers/loaders/useRecord';
import { useTokenTellerRounds } from '@/providers/MysteryGamesProvider/rounds';
import { now } from '@/utils/clock';

/** Gives a round that can be joined its figures of this moment: they move with every stake. */
export function useLiveFigures() {
  const { data, reload } = useRecord(
    GET_TOKEN_TELLER_GAME_COEFFICIENTS,
    {},
    { isActive: useIsInFront(), pollInterval: INTERVAL },
  );
  const live = data?.tokentellerGameCoefficients;
  return {
    reload,
    withLive: <Round extends Pick<TokentellerGame, 'id' | 'status'>>(round: Round) =>
      live?.gameId === round.id && round.status !== 'Closed' ? { ...round, ...live } : round,
  };
}

type Phase = Pick<TokentellerGame, 'status' | 'endDate'>;
const isOpen = ({ status, endDate }: Phase) => status === 'Pending' && Date.parse(endDate) > now();
/** A round has started since they were loaded, or the next one hadn't opened yet. */
export const areOutdated = (rounds: readonly Phase[]) =>
  rounds.length > 0 && (!rounds.some(isOpen) || rounds.some(round => round.status === 'Pending' && !isOpen(round)));
/** Between two looks at that. */
const PAUSE = 2000;

/** The rounds that both tabs offer. `game` is one that another screen hands over. */
export function useRounds(game?: string) {
  const isActive = useIsInFront();
  const { withLive, reload } = useLiveFigures();
  const balance = useRecord(GET_ZLV_AVAILABLE_BALANCE, {}, { isActive: false });
  const { items, ...loader } = useTokenTellerRounds({ isActive });
  const rounds = { ...loader, items: items?.map(withLive) };
  const choice = useRoundChoice(rounds, game);

  const follow = useEffectEvent(() => {
    if (!items || !areOutdated(items) || choice.isReloading) return;
    if (items.some(isOpen)) void loader.visit(); // nobody has to wait who joins another one
    else choice.reload();
  });
  useEffect(() => (isActive ? every(PAUSE, () => follow()) : undefined), [isActive]);

  return {
    rounds,
    choice: {
      ...choice,
      sheet: {
        ...choice.sheet,
        open() {
          choice.sheet.open();
          void loader.visit();
        },
      },
    },
    /** What else the tabs show. */
    refresh() {
      void reload();
      void balance.reload();
    },
  };
}
