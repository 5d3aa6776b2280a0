import { AppState } from 'react-native';
import { messageTypes } from './bridge';

/** So long a page may say nothing that is expected to speak. */
const PATIENCE = 25_000;
/** After these it waits for the player. */
const RESTS = ['onReady', 'fruit-pause', 'loose', 'win', 'error'];
/** A page that reports these does so all along the run. */
const MEETINGS = ['obstacle-avoided', 'obstacle-collided'];

/**
 * Tells when a game has fallen silent, unless that is because nobody sees it. While the pet runs, silence counts only if
 * the page reports what it meets: because it must, or because it has done so.
 */
export function watchSilence(onSilence: () => void, mustReport: boolean) {
  let phase: 'loading' | 'playing' | 'waiting' = 'loading';
  let reports = mustReport;
  let isCovered = false;
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    clearTimeout(timer);
    const isExpected = phase === 'loading' || (phase === 'playing' && reports);
    const isSeen = !isCovered && AppState.currentState !== 'background';
    if (isExpected && isSeen) timer = setTimeout(onSilence, PATIENCE);
  };
  const changes = AppState.addEventListener('change', wait);
  wait();

  return {
    /** The page has told something. */
    heard(message: string) {
      if (RESTS.includes(message)) phase = 'waiting';
      if (MEETINGS.includes(message)) reports = true;
      wait();
    },
    /** The page was told something. */
    told(message: string) {
      if (message !== messageTypes.play) return;
      phase = 'playing';
      wait();
    },
    /** Another screen has opened above the game, or has closed. */
    cover(value: boolean) {
      isCovered = value;
      wait();
    },
    end() {
      changes.remove();
      clearTimeout(timer);
    },
  };
}
