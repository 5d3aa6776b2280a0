/** The browser's own locks end with the tab that holds them. */
export const withLock = async <Result>(name: string, work: () => Promise<Result>, isPatient = false) =>
  navigator.locks.request(name, { ifAvailable: !isPatient }, lock => (lock ? work() : undefined));

({ withLock }) satisfies typeof import('./locks');
