import { storeReview } from '@/platform/storeReview';
import { askForReview } from './askForReview';

jest.mock('@/platform/storeReview', () => ({ storeReview: { canAsk: jest.fn(), ask: jest.fn() } }));
jest.useFakeTimers();

test('each player is asked once, after a while, where the store can ask', async () => {
  const { canAsk, ask } = jest.mocked(storeReview);
  const leave = async (player: string) => {
    const asking = askForReview(player);
    await jest.advanceTimersByTimeAsync(4900);
    expect(ask).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(100);
    await asking;
    return ask.mock.calls.splice(0).length;
  };
  canAsk.mockResolvedValue(false);
  expect(await leave('ann')).toBe(0);
  canAsk.mockResolvedValue(true);
  expect([await leave('ann'), await leave('ann'), await leave('bob')]).toEqual([1, 0, 1]);
});
