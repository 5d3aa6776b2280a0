import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { useUpdateBanner } from './useUpdateBanner';

const mockPlayer = { user: { id: 'ann' }, isNewUser: false };
const mockApp = { isUpdateRequired: false };
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/providers/UserProvider/UserProvider', () => ({ useUser: () => mockPlayer }));
jest.mock('@/providers/AppStateProvider/AppStateProvider', () => ({ useAppState: () => mockApp }));
jest.mock('@/providers/AppLoadingProvider/AppLoadingProvider', () => ({
  useAppLoading: () => ({ isSplashAnimationComplete: true }),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['who knows an older version', '0.9.0 (1)', {}, {}, true, '1.0.0 (1)'],
  ['who has never seen the banner', null, {}, {}, true, '1.0.0 (1)'],
  ['who has seen it', '1.0.0 (1)', {}, {}, false, '1.0.0 (1)'],
  ['who is new', null, { isNewUser: true }, {}, false, '1.0.0 (1)'],
  ['who has to update', '0.9.0 (1)', {}, { isUpdateRequired: true }, false, '0.9.0 (1)'],
])('the new version, to a player %s', async (_, mark, player, app, isTold, left) => {
  Object.assign(mockPlayer, { isNewUser: false }, player);
  Object.assign(mockApp, { isUpdateRequired: false }, app);
  await AsyncStorage.clear();
  if (mark) await AsyncStorage.setItem('updateBanner-ann', mark);
  const { result } = await renderHook(() => useUpdateBanner());
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(result.current.isVisible).toBe(isTold);
  expect(await AsyncStorage.getItem('updateBanner-ann')).toBe(left);
});
