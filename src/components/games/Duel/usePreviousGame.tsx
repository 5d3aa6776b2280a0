import { useApolloClient } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { fetchRecord } from '@/api/requests';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { usePurchases } from '@/providers/WalletProvider/WalletProvider';
import { waitForNavigation } from '@/utils/delays';
import type { Duel } from './duel';
import { useDuel } from './useDuel';
import { useDuelRules } from './useDuelRules';

/** A player is in one game at a time: whoever wants another is led back into the first. */
export function usePreviousGame(duel: Duel) {
  const { t } = useTexts();
  const client = useApolloClient();
  const { isFocused } = useNavigation();
  const { charges } = usePurchases();
  const { game, hold, play } = useDuel(duel);
  const { rules } = useDuelRules(duel, { isActive: false });
  const dialog = useVisibleHook();
  /** What the player waits for; none after they have cancelled that. */
  const asked = useRef<() => void>(undefined);
  const [isAsking, setIsAsking] = useState(false);

  function ask(go?: () => void) {
    asked.current = go;
    setIsAsking(go !== undefined);
  }
  const isAwaited = (go: () => void) => isFocused() && asked.current === go;
  async function lead(go: () => void) {
    const { query, read } = duel.pending;
    const [previous] = read(await fetchRecord(client, query, {}));
    if (!isAwaited(go)) return;
    if (!previous) return go();
    hold(previous);
    const stake = duel.stakes();
    void charges?.acknowledge(({ id }) => id === stake.id); // the dialog tells of it
    await waitForNavigation();
    if (isAwaited(go)) dialog.open();
  }

  return {
    isAsking,
    /** Goes on, unless a game waits for the player's turn. */
    async unlessPlaying(go: () => void) {
      ask(go);
      await lead(go).catch(failure => errorsHandler(failure, isAwaited(go)));
      if (asked.current === go) ask();
    },
    renderPreviousGameModal: () => (
      <>
        <ModalLoader isVisible={isAsking} setIsVisible={() => ask()} />
        <CustomModal
          isVisible={dialog.isVisible}
          icon={<ImageZolvard type="attention" />}
          titleText={t('HomeScreen.PreviousGameModal.title')}
          infoText={t('HomeScreen.PreviousGameModal.text', { days: rules?.days ?? 7 })}
          firstButtonText={t('HomeScreen.PreviousGameModal.button1')}
          onFirstButtonClick={() => {
            dialog.close();
            if (game) play(game);
          }}
          secondButtonText={t('general.cancel')}
          onSecondButtonClick={dialog.close}
        />
      </>
    ),
  };
}
