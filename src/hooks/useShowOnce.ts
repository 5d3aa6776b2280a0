import AsyncStorage from '@react-native-async-storage/async-storage';
import { useEffect, useState } from 'react';
import { useAppLoading } from '@/providers/AppLoadingProvider/AppLoadingProvider';
import { useModal } from '@/providers/ModalProvider/ModalProvider';
import { wait } from '@/utils/delays';

type Options = {
  /** What is stored once the prompt was shown; with another value than before, it's due once more. */
  mark?: string;
  /** Such as that the prompt's screen is in front: it isn't due until this holds. */
  when?: boolean;
  /** Holds the prompt back while a dialog shows. */
  waitsForDialogs?: boolean;
};

let line = Promise.resolve();

/** Of several prompts that come due together one goes first; the others then see whether it shows a dialog. */
function waitInLine(goAhead: () => void) {
  let isWaiting = true;
  line = line.then(async () => {
    if (!isWaiting) return;
    goAhead();
    await wait(50);
  });
  return () => {
    isWaiting = false;
  };
}

/** The moment for what opens by itself: the splash has gone, no dialog shows, and no other prompt goes first. */
export function usePromptTurn(isWanted: boolean, waitsForDialogs = true): boolean {
  const { isSplashAnimationComplete } = useAppLoading();
  const { isVisible: isDialogOpen } = useModal();
  const isFree = isWanted && isSplashAnimationComplete && !(waitsForDialogs && isDialogOpen);
  const [isItsTurn, setIsItsTurn] = useState(false);
  useEffect(() => {
    if (!isFree) return;
    const leave = waitInLine(() => setIsItsTurn(true));
    return () => {
      leave();
      setIsItsTurn(false);
    };
  }, [isFree]);
  return isFree && isItsTurn;
}

/**
 * The gate of every prompt that opens by itself, once: it's due when the splash has gone, no dialog shows, and the
 * device holds no mark under the key. Without a key, as long as the player isn't known, it's never due. It's the moment
 * to open a dialog, not what keeps it open: the prompt's own dialog ends it like any other.
 */
export function useShowOnce(
  key: string | undefined,
  { mark = 'shown', when = true, waitsForDialogs = true }: Options = {},
) {
  const [held, setHeld] = useState<{ key: string; mark: string | null }>();

  useEffect(() => {
    if (!key) return;
    let isCurrent = true;
    AsyncStorage.getItem(key).then(
      // A mark made meanwhile counts more than what was stored before it.
      stored => isCurrent && setHeld(before => (before?.key === key ? before : { key, mark: stored })),
      failure => Console.error('[useShowOnce]', failure),
    );
    return () => {
      isCurrent = false;
    };
  }, [key]);

  const isUnseen = held !== undefined && held.key === key && held.mark !== mark;
  return {
    isDue: usePromptTurn(isUnseen && when, waitsForDialogs),
    markAsShown: () => {
      if (!key) return;
      setHeld({ key, mark });
      AsyncStorage.setItem(key, mark).catch(failure => Console.error('[useShowOnce]', failure));
    },
  };
}
