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

/** A round has started since they were loaded, or the next one hadn't opened yet. */
export function areOutdated(rounds: readonly Pick<TokentellerGame, 'status' | 'endDate'>[]) {
  const open = rounds.filter(({ status }) => status === 'Pending');
  return rounds.length > 0 && (!open.length || open.some(({ endDate }) => Date.parse(endDate) <= now()));
}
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
    if (items && areOutdated(items) && !choice.isReloading) choice.reload();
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
