const NUMBER = /\d+(?:\.(\d+))?/;

/**
 * What stands between two figures that count the same, like "35" and "80" or "1.2K" and "2.5K", and is never longer than
 * they are; nothing for any others. For the eye only.
 */
export function stepsBetween(from: string, to: string): ((done: number) => string) | undefined {
  const [first, last] = [NUMBER.exec(from), NUMBER.exec(to)];
  if (!first || !last || from === to || from.replace(NUMBER, '') !== to.replace(NUMBER, '')) return undefined;
  const decimals = Math.min(first[1]?.length ?? 0, last[1]?.length ?? 0);
  const [start, end] = [Number(first[0]), Number(last[0])];
  return done => to.replace(NUMBER, (start + (end - start) * done).toFixed(decimals));
}
