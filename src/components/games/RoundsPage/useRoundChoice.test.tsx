import { act, renderHook } from '@testing-library/react-native';
import { toastGameExpired } from '@/components/games/toasts';
import { toastErrorUnknown } from '@/providers/errors/toasts';
import { useRoundChoice } from './useRoundChoice';

const mockMoves = { isFocused: jest.fn(), setParams: jest.fn() };
jest.mock('@/hooks/useNavigation', () => ({ useNavigation: () => mockMoves }));
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/components/games/toasts');
jest.mock('@/providers/errors/toasts');

const old = [{ id: 'over' }];
const latest = [{ id: 'new' }];

beforeEach(() => jest.clearAllMocks());

test.each([
  ['that has just begun opens', 'new', latest, true, 'new', 0, 0],
  ['that is over says so, though the old list has it', 'over', latest, true, undefined, 1, 0],
  ['says nothing of its end when the rounds cannot be had', 'new', undefined, true, undefined, 0, 1],
  ['opens nothing on a screen that was left', 'new', latest, false, undefined, 0, 0],
])('a round from another screen %s', async (_, game, answer, isHere, chosen, expired, unknown) => {
  mockMoves.isFocused.mockReturnValue(isHere);
  const visit = async () => answer;
  const { result } = await renderHook(() =>
    useRoundChoice<{ id: string }>({ items: old, isFailed: false, visit, reload: visit }, game),
  );
  await act(async () => {});
  expect(result.current.chosen?.round.id).toBe(chosen);
  expect(result.current.isReloading).toBe(false);
  expect(toastGameExpired).toHaveBeenCalledTimes(expired);
  expect(toastErrorUnknown).toHaveBeenCalledTimes(unknown);
  expect(mockMoves.setParams).toHaveBeenCalledWith({ game: undefined });
});
