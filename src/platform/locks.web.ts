/** The browser's own locks end with the tab that holds them. */
export async function withLock<Result>(name: string, work: () => Promise<Result>, onBusy?: () => void) {
  let isFree = true;
  const result = await navigator.locks.request(name, { ifAvailable: true }, lock => {
    isFree = lock !== null;
    return lock ? work() : undefined;
  });
  if (isFree || !onBusy) return result;
  onBusy();
  return navigator.locks.request(name, work);
}

({ withLock }) satisfies typeof import('./locks');
