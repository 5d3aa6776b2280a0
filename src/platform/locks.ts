const held = new Map<string, Promise<unknown>>();

/**
 * Runs one piece of work at a time under a name, in all of the app's windows. Without `isPatient`, a name in use
 * answers undefined at once.
 */
export async function withLock<Result>(
  name: string,
  work: () => Promise<Result>,
  isPatient = false,
): Promise<Result | undefined> {
  while (held.has(name)) {
    if (!isPatient) return undefined;
    await held.get(name);
  }
  const running = work();
  held.set(
    name,
    running.catch(() => {}).then(() => held.delete(name)),
  );
  return running;
}
