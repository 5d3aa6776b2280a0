/** Phones get the answer in the app itself; only a page comes back. */
export const signInReturn = {
  expect: (_account: string): string => '',
  read() {},
  take: (_account: string): string | undefined => undefined,
  /** A player who signs out isn't signed in again by what a session has left over. */
  forget() {},
};
