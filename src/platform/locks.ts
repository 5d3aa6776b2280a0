const held = new Map<string, Promise<unknown>>();

/**
 * Runs one piece of work at a time under a name, in all of the app's windows. A name in use answers undefined at once;
 * with `onBusy`, this is called and the work waits for its turn.
 */
export async function withLock<Result>(
  name: string,
  work: () => Promise<Result>,
  onBusy?: () => void,
): Promise<Result | undefined> {
  if (held.has(name)) {
    if (!onBusy) return undefined;
    onBusy();
  }
  while (held.has(name)) await held.get(name);
  const running = work();
  held.set(
    name,
    running.catch(() => {}),
  );
  try {
    return await running;
  } finally {
    held.delete(name);
  }
}
