/** What a page has asked another service for. */
export type OutsideRequest = {
  account: string;
  /** Who has asked, when it was a player of the game. */
  playerId?: string;
  /** Where the answer comes back to. */
  redirectUri: string;
};

/** Phones get the answer in the app itself; only a page comes back. */
export const signInReturn = {
  expect: (_request: OutsideRequest): string => '',
  read() {},
  take: (_account: string, _playerId?: string): { token: string; redirectUri: string } | undefined => undefined,
  /** The session that a phone has handed to this page, once. Anybody can write such an address: ask before it's used. */
  takeHanded: (): { session: string; page: string } | undefined => undefined,
  openPage(_path: string) {},
  /** The player had left that page for another service, and comes back to it. */
  isReturnTo: (_path: string): boolean => false,
  /** A player who signs out isn't signed in again by what a session has left over. */
  forget() {},
};
