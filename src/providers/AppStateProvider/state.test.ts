import type { User } from '@/api/types';
import { getState, State } from './state';

jest.useFakeTimers();

const HOUR = 3_600_000;
const aged = (milliseconds: number) => ({ createdAt: new Date(Date.now() - milliseconds).toISOString() }) as User;

const signedIn = {
  sessionToken: 'token',
  user: aged(2 * HOUR),
  isUserLoaded: true,
  isConfigLoaded: true,
  isWalletLoaded: true,
  walletData: {},
  isWalletExpected: false,
  petsCount: 0,
  isMintForceSuccessScreen: false,
  isFirstStart: false,
};
const signedOut = { sessionToken: null!, user: undefined!, walletData: null!, isWalletLoaded: false };

test.each<[string, Partial<typeof signedIn>, State]>([
  ['a new player without pets', {}, State.loggedInNoPet],
  ['a player of three hours', { user: aged(3 * HOUR) }, State.loggedInNoPet],
  ['one who is a moment older', { user: aged(3 * HOUR + 1) }, State.loggedInWallet],
  ['a player of unknown age', { user: {} as User }, State.loggedInWallet],
  ['a player with pets', { petsCount: 1 }, State.loggedInWallet],
  ['a mint whose success shows', { petsCount: 1, isMintForceSuccessScreen: true }, State.loggedInNoPet],
  ['a device without the key', { walletData: null! }, State.loggedInNoWallet],
  ['a wallet that still loads', { walletData: null!, isWalletLoaded: false }, State.loading],
  [
    'a wallet whose keys are there',
    { petsCount: 1, walletData: null!, isWalletLoaded: false, isWalletExpected: true },
    State.loggedInWallet,
  ],
  ['a token whose player the server has not told', { user: undefined!, walletData: null! }, State.loading],
  ['a configuration that is missing', { isConfigLoaded: false }, State.loading],
  ['nobody', signedOut, State.notLoggedIn],
  ['nobody on a new device', { ...signedOut, isFirstStart: true }, State.notLoggedInOnboarding],
])('%s', (_, progress, state) => expect(getState({ ...signedIn, ...progress })).toBe(state));
