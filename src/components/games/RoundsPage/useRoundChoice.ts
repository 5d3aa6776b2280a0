import { useRef, useState } from 'react';
import { toastGameExpired } from '@/components/games/toasts';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useOpenModalScreen } from '@/hooks/useOpenModalScreen';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { toastErrorUnknown } from '@/providers/errors/toasts';
import { noteEndedRound } from '@/providers/MysteryGamesProvider/rounds';
import { useOnEndedPayment } from '@/providers/WalletProvider/endedPayments';

type Rounds<Round> = {
  items?: readonly Round[];
  isFailed: boolean;
  visit: () => Promise<readonly Round[] | undefined>;
  reload: () => Promise<readonly Round[] | undefined>;
};

export type RoundChoice<Round extends { id: string }> = ReturnType<typeof useRoundChoice<Round>>;

/**
 * The open rounds of a game, and the one that the player wants to stake in: pressed on this screen, or handed over by
 * another one, which names it in the parameter `game`. `RoundsPage` draws it.
 */
export function useRoundChoice<Round extends { id: string }>(
  { items, isFailed, visit, reload }: Rounds<Round>,
  game: string | undefined,
) {
  const { isFocused, setParams } = useNavigation();
  const sheet = useVisibleHook();
  const { handleOpenModalScreen } = useOpenModalScreen({ modalClose: sheet.close, modalOpen: sheet.open });
  const [isReloading, setIsReloading] = useState(true);
  const [chosen, setChosen] = useState<{ round: Round; turn: number }>();

  useOnEndedPayment(visit); // in one of them

  const requests = useRef(0);
  async function waitFor(request: typeof visit) {
    const turn = ++requests.current;
    setIsReloading(true);
    const latest = await request();
    if (turn === requests.current) setIsReloading(false);
    return latest;
  }

  function choose(round: Round) {
    sheet.close();
    setChosen(last => ({ round, turn: (last?.turn ?? 0) + 1 }));
  }

  useOnFocus(() => {
    if (game) setParams({ game: undefined });
    void waitFor(visit).then(latest => {
      if (!game || !isFocused()) return;
      const round = latest?.find(({ id }) => id === game);
      if (round) choose(round);
      else if (latest) void toastGameExpired();
      else toastErrorUnknown();
    });
  });

  return {
    items,
    isFailed,
    /** Nothing can be chosen meanwhile. */
    isReloading,
    /** For a round that has ended. */
    reload() {
      noteEndedRound();
      void waitFor(reload);
    },
    choose,
    /** As it stands now. `turn` tells one choice from the next, also of the same round. */
    chosen: chosen && { ...chosen, round: items?.find(({ id }) => id === chosen.round.id) ?? chosen.round },
    sheet: { ...sheet, /** For another screen: it's open again on the return. */ leaveFor: handleOpenModalScreen },
  };
}
