import { renderHook, waitFor } from '@testing-library/react-native';
import { serve } from '@/api/testing';
import type { Charge } from '@/providers/WalletProvider/charges/charges';
import type { LookTools } from '@/providers/WalletProvider/charges/holdings';
import { WalletError } from '@/providers/WalletProvider/WalletError';
import { endDelivered } from './boxPurchases';
import { useBoxPurchase } from './useBoxPurchase';

const mockWallet = {
  boxes: [] as bigint[],
  opened: [] as object[],
  paid: [] as string[],
  /** Without it, the app is closed before the answer comes. */
  failure: undefined as Error | undefined,
  answers: true,
};

jest.mock('@/platform/secureStore');
const mockClient = serve(() => ({ lootboxRewards: [] }));
jest.mock('@apollo/client/react', () => ({ useApolloClient: () => mockClient }));
jest.mock('@/utils/delays', () => ({ ...jest.requireActual('@/utils/delays'), waitForNavigation: async () => {} }));
jest.mock('@/hooks/useNavigation', () => ({
  useNavigation: () => ({ popToTop() {}, navigate: (_: string, params: object) => mockWallet.opened.push(params) }),
}));
jest.mock('@/providers/StorePurchaseProvider/StorePurchaseProvider', () => ({ useStorePurchase: () => ({}) }));
jest.mock('@/providers/StorePurchaseProvider/useStoreDelivery', () => ({ useStoreDelivery: () => {} }));
jest.mock('@/providers/WalletProvider/WalletProvider', () => ({
  useWallet: () => ({ walletData: { wallet: { address: '0x1' } }, getUserMysteryBoxes: async () => mockWallet.boxes }),
}));
/** It has forgotten an earlier charge, as it does once the answer is there. */
jest.mock('@/hooks/useCharge', () => ({
  useCharge:
    () =>
    async ({ holdings, since, send }: Charge<unknown>) => {
      const wallet = { walletData: { wallet: { address: '0x1' } }, getUserMysteryBoxes: async () => mockWallet.boxes };
      const now = await holdings.look({ client: mockClient, wallet } as LookTools);
      return now > since! || send();
    },
}));
jest.mock('@/hooks/usePayment', () => ({
  usePayment:
    () =>
    async ({ holdings: { id } }: Pick<Charge<unknown>, 'holdings'>) => {
      mockWallet.paid.push(id);
      if (!mockWallet.answers) return new Promise(() => {});
      if (mockWallet.failure) throw mockWallet.failure;
      return { transactionResult: null };
    },
}));

const payment = { token: 'VZLVP', amountWei: '60' };

async function buy(count: number) {
  const { result } = await renderHook(() => useBoxPurchase(count));
  return result.current.buy(payment);
}

/** Higher in each test: the newest box that was ever seen counts. */
let newest = 0n;

const lost = new WalletError('CHARGE_PENDING');

test.each([
  ['has brought boxes that nobody has seen: they are shown, not bought again', lost, 3, false, 1, 3],
  ['was cut off by a restart, and has brought boxes: they are shown', undefined, 3, false, 1, 3],
  ['has brought boxes that the player has seen: more are bought', lost, 3, true, 2, 1],
  ['has brought nothing: what is chosen now is bought', lost, 0, false, 2, 1],
])('an unanswered charge %s', async (_, failure, arrived, isSeen, payments, amount) => {
  newest += 100n;
  Object.assign(mockWallet, { boxes: [newest], opened: [], paid: [], failure, answers: !!failure });
  const first = buy(3);
  if (failure) await expect(first).rejects.toThrow('CHARGE_PENDING');
  else await waitFor(() => expect(mockWallet.paid).toHaveLength(1));

  Object.assign(mockWallet, { failure: undefined, answers: true });
  for (let box = 1; box <= arrived; box++) mockWallet.boxes.push(newest + BigInt(box));
  if (isSeen) await endDelivered('0x1', mockWallet.boxes);
  await buy(1);
  expect(mockWallet.paid).toHaveLength(payments);
  expect(mockWallet.opened).toMatchObject([{ amount }]);
});
