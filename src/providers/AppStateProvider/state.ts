import type { User } from '@/api/types';
import { now } from '@/utils/clock';

/** Decides which group of screens shows. */
export const State = {
  loading: 0,
  notLoggedIn: 1,
  loggedInNoWallet: 2,
  loggedInNoPet: 3,
  loggedInWallet: 4,
  notLoggedInOnboarding: 5,
} as const;
export type State = (typeof State)[keyof typeof State];

/** A player without pets is led to the first mint for so long, in milliseconds. */
const timespanNoPet = 10_800_000;

type Progress = {
  sessionToken: string | null;
  user: User | undefined;
  isUserLoaded: boolean;
  isConfigLoaded: boolean;
  isWalletLoaded: boolean;
  walletData: object | null;
  /** Its keys are enough to open the app. */
  isWalletExpected: boolean;
  petsCount: number;
  isMintForceSuccessScreen: boolean;
  /** Unknown until storage has answered. */
  isFirstStart: boolean | undefined;
};

export function getState(progress: Progress): State {
  const { sessionToken, user, isUserLoaded, isConfigLoaded, isWalletLoaded, isFirstStart } = progress;
  const hasWallet = !!progress.walletData || progress.isWalletExpected;
  if (!isUserLoaded || !isConfigLoaded || isFirstStart === undefined) return State.loading;
  if (user && hasWallet) {
    const isNew = progress.petsCount === 0 && now() - Date.parse(user.createdAt) <= timespanNoPet;
    if (progress.isMintForceSuccessScreen || isNew) return State.loggedInNoPet;
  }
  if (!sessionToken) return isFirstStart ? State.notLoggedInOnboarding : State.notLoggedIn;
  // Signed in, but the server hasn't told yet as whom.
  if (!user) return State.loading;
  if (hasWallet) return State.loggedInWallet;
  return isWalletLoaded ? State.loggedInNoWallet : State.loading;
}
