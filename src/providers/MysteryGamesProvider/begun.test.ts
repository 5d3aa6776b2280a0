/*
 * Plays one hook through a reload and a change of players, with the real session state and a
 * mocked user. The steps build on each other, so their order matters.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { setSessionToken } from '@/api/session';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { forgetBegun, restoreBegun, useBegun } from './begun';

jest.mock('@/platform/secureStore');
jest.mock('@/utils/env', () => ({ ...jest.requireActual<object>('@/utils/env'), isWeb: true }));
jest.mock('@/providers/UserProvider/UserProvider', () => ({ useUser: jest.fn() }));
jest.mock('@/providers/SessionProvider/SessionProvider', () => {
  const { sessionState } = jest.requireActual('@/api/session');
  return { useSession: () => sessionState.value };
});

const open = () => renderHook(() => useBegun('mysteryLikesPendingGame'));
/**
 * A mounted hook sees the new player only after `rerender`.
 */
const signIn = async (id?: string) => {
  await setSessionToken(id ?? null);
  jest.mocked(useUser).mockReturnValue({ user: id && { id } } as never);
};

test('what a player has begun survives a reload, and nothing of it reaches the next one', async () => {
  await signIn('Ann');
  const { result, rerender } = await open();
  // This setter belongs to Ann's session, and is called after she has left.
  const [, setLate] = result.current;
  await act(async () => result.current[1]({ id: 'duel' }));
  expect(result.current[0]?.id).toBe('duel');

  const stored = await AsyncStorage.getItem('MysteryGamesProvider.begun');
  await act(async () => forgetBegun());
  // `forgetBegun` empties both memory and storage; putting the text back leaves what a reload
  // would: a full storage and an empty memory.
  await AsyncStorage.setItem('MysteryGamesProvider.begun', stored!);
  await act(restoreBegun); // the page was loaded again
  expect(result.current[0]?.id).toBe('duel');

  await signIn('Ben');
  await rerender({});
  expect(result.current[0]).toBeUndefined();
  await signIn();
  await act(async () => forgetBegun());
  // The session is no longer the one the setter was made in, so nothing is held or stored.
  await act(async () => setLate({ id: 'late' }));
  expect(await AsyncStorage.getItem('MysteryGamesProvider.begun')).toBeNull();
  await signIn('Ann');
  await rerender({});
  expect(result.current[0]).toBeUndefined();
});
