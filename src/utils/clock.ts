/** What the server's clock shows more than this device's, which may be wrong by hours. */
let ahead = 0;
const listeners = new Set<() => void>();

/** The server's time in milliseconds, as far as its answers have told. Components take it from `useCountdown`. */
export const now = () => Date.now() + ahead;

/**
 * Answers how many ms have passed since this call, also while the device slept: one clock may rest then, and people set
 * the other. The longer time counts.
 */
export function startMeasuring() {
  const [time, running] = [now(), performance.now()];
  return () => Math.max(now() - time, performance.now() - running);
}

/** Learns from the `date` of an answer, in whole seconds: the server's clock showed it at some moment since `askedAt`. */
export function setClock(date: string | null, askedAt: number) {
  const told = Date.parse(date ?? '');
  if (Number.isNaN(told)) return;
  const [least, most] = [told - Date.now(), told + 1000 - askedAt];
  const known = Math.min(Math.max(ahead, least), most);
  if (known === ahead) return;
  ahead = known;
  for (const listener of listeners) listener();
}

export function onClockSet(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
