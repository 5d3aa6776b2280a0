import { act, renderHook } from '@testing-library/react-native';
import type { Charge } from '@/providers/WalletProvider/charges/charges';
import { WalletError } from '@/providers/WalletProvider/WalletError';
import { endDelivered } from './boxPurchases';
import { useBoxPurchase } from './useBoxPurchase';

const mockWallet = {
  boxes: [] as bigint[],
  opened: [] as object[],
  paid: [] as string[],
  failure: undefined as Error | undefined,
};

jest.mock('@apollo/client/react', () => ({ useApolloClient: () => ({}) }));
jest.mock('@/utils/delays', () => ({ ...jest.requireActual('@/utils/delays'), waitForNavigation: async () => {} }));
jest.mock('@/hooks/useNavigation', () => ({
  useNavigation: () => ({ popToTop() {}, navigate: (_: string, params: object) => mockWallet.opened.push(params) }),
}));
jest.mock('@/providers/StorePurchaseProvider/StorePurchaseProvider', () => ({ useStorePurchase: () => ({}) }));
jest.mock('@/providers/StorePurchaseProvider/useStoreDelivery', () => ({ useStoreDelivery: () => {} }));
jest.mock('@/providers/WalletProvider/WalletProvider', () => ({
  useWallet: () => ({ walletData: { wallet: { address: '0x1' } }, getUserMysteryBoxes: async () => mockWallet.boxes }),
}));
jest.mock('@/hooks/useCharge', () => ({
  useCharge:
    () =>
    async ({ id, look, find, send }: Charge<unknown, string>) =>
      find(await look(), id.split(' ')[1]!) ?? send(),
}));
jest.mock('@/hooks/usePayment', () => ({
  usePayment:
    () =>
    async ({ id }: { id: string }) => {
      mockWallet.paid.push(id);
      if (mockWallet.failure) throw mockWallet.failure;
      return { transactionResult: null };
    },
}));

const payment = { token: 'VZLVP', amountWei: '60' };

async function buy(count: number) {
  const { result } = await renderHook(() => useBoxPurchase(count));
  await act(async () => result.current.buy(payment));
}

/** Higher in each test: the newest box that was ever seen counts. */
let newest = 0n;

test.each([
  ['has brought boxes that nobody has seen: they are shown, not bought again', 3, false, 1, 3],
  ['has brought boxes that the player has seen: more are bought', 3, true, 2, 1],
  ['has brought nothing: what is chosen now is bought', 0, false, 2, 1],
])('an unanswered charge %s', async (_, arrived, isSeen, payments, amount) => {
  newest += 100n;
  Object.assign(mockWallet, { boxes: [newest], opened: [], paid: [], failure: new WalletError('CHARGE_PENDING') });
  await expect(buy(3)).rejects.toThrow('CHARGE_PENDING');

  mockWallet.failure = undefined;
  for (let box = 1; box <= arrived; box++) mockWallet.boxes.push(newest + BigInt(box));
  if (isSeen) endDelivered('0x1', mockWallet.boxes);
  await buy(1);
  expect(mockWallet.paid).toHaveLength(payments);
  expect(mockWallet.opened).toMatchObject([{ amount }]);
});
