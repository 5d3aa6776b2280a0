import { AppState } from 'react-native';
import { messageTypes } from './bridge';

/** So long a page that loads or plays may say nothing: a running game reports all that the pet meets. */
const PATIENCE = 25_000;
/** After these it waits for the player. */
const RESTS = ['onReady', 'fruit-pause', 'loose', 'win', 'error'];

/** Tells when a game has fallen silent, unless that is because nobody sees it. */
export function watchSilence(onSilence: () => void) {
  let isAwaited = true;
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    clearTimeout(timer);
    if (isAwaited && AppState.currentState !== 'background') timer = setTimeout(onSilence, PATIENCE);
  };
  const changes = AppState.addEventListener('change', wait);
  wait();

  return {
    /** The page has told something. */
    heard(message: string) {
      if (RESTS.includes(message)) isAwaited = false;
      wait();
    },
    /** The page was told something. */
    told(message: string) {
      if (message !== messageTypes.play) return;
      isAwaited = true;
      wait();
    },
    end() {
      changes.remove();
      clearTimeout(timer);
    },
  };
}
