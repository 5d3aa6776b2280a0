import { act, render, screen } from '@testing-library/react-native';
import { touched } from '@/utils/touches';
import { Animation } from './Animation';

let mockIsMoving: boolean;
jest.mock('./Player', () => ({
  Player({ isPlaying }: { isPlaying: boolean }) {
    mockIsMoving = isPlaying;
    return null;
  },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

test('a film that takes turns rests when nobody has touched the page for 8 seconds, unless the game is at work', async () => {
  const takeTurns = async (isBusy: boolean) => {
    for (const isPlaying of [false, true, false, true]) {
      await screen.rerender(<Animation animation="cry" isPlaying={isPlaying} isBusy={isBusy} />);
      await pass(3000);
    }
    return mockIsMoving;
  };
  await render(<Animation animation="cry" />);
  await pass(100);
  expect(mockIsMoving).toBe(true);
  expect(await takeTurns(false)).toBe(false);
  await act(async () => touched.next());
  expect(mockIsMoving).toBe(true);
  expect(await takeTurns(true)).toBe(true);
});
