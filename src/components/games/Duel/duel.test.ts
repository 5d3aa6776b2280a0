import { openCharges } from '@/providers/WalletProvider/charges/charges';
import { defineDuel, type Duel } from './duel';

jest.mock('@/platform/secureStore');
const mockGames: { id: string }[] = [];
jest.mock('@/api/requests', () => ({ fetchRecord: async () => [...mockGames] }));

const duel = defineDuel({ id: 'MysteryLikes', pending: { read: (games: unknown) => games } } as unknown as Duel);

test('an own game that was never made isn’t told as made because another one was joined meanwhile', async () => {
  jest.useFakeTimers();
  const ends: unknown[] = [];
  const charges = openCharges({
    playerId: 'Ann',
    tools: () => ({}) as never,
    loadScreen: () => undefined,
    onEnded: ({ title, isBought }) => ends.push([title, isBought]),
  });
  const stake = (title: string, offerId: string | undefined, send: () => Promise<{ id: string }>) =>
    charges
      .buy({ holdings: duel.stakes(offerId), title, price: null, send, answerWith: game => game })
      .catch(({ code }) => code);
  void stake('Own game', undefined, () => Promise.reject(new TypeError('Failed to fetch')));
  await jest.advanceTimersByTimeAsync(1000);
  const joined = stake('Joined game', '7', async () => {
    mockGames.push({ id: '7' });
    return { id: '7' };
  });
  await jest.advanceTimersByTimeAsync(180_000);
  expect([await joined, ends]).toEqual(['PAYMENT_PENDING', [['Own game', false]]]);
  charges.stop();
  jest.useRealTimers();
});
