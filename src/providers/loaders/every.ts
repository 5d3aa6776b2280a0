import { AppState } from 'react-native';

/** Calls in intervals while the app can be seen, and when it shows again after a longer time. */
export function every(interval: number, call: () => void): () => void {
  let last = Date.now();
  const callIfSeen = () => {
    if (AppState.currentState === 'background') return;
    last = Date.now();
    call();
  };
  const timer = setInterval(callIfSeen, interval);
  const changes = AppState.addEventListener('change', () => {
    if (Date.now() - last >= interval) callIfSeen();
  });
  return () => {
    clearInterval(timer);
    changes.remove();
  };
}
