import { act, renderHook } from '@testing-library/react-native';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { StorePurchaseProvider, useStorePurchase } from './StorePurchaseProvider';
import { useStoreDelivery } from './useStoreDelivery';

/** The store, as the purchase service sees it. */
const mockStore = {
  works: true,
  customer: undefined as string | undefined,
  failure: undefined as { code?: string } | undefined,
  purchases: [] as object[],
};

jest.mock('react-native-purchases', () => ({
  LOG_LEVEL: {},
  PRODUCT_CATEGORY: {},
  PURCHASE_TYPE: {},
  PURCHASES_ERROR_CODE: { PURCHASE_CANCELLED_ERROR: '1', NETWORK_ERROR: '10' },
  __esModule: true,
  default: {
    setLogLevel: async () => {},
    configure: ({ appUserID }: { appUserID?: string }) => (mockStore.customer = appUserID),
    isConfigured: async () => mockStore.works,
    setAttributes: async () => {},
    getProducts: async (ids: string[]) => {
      if (mockStore.failure) throw mockStore.failure;
      return ids.map(identifier => ({ identifier, priceString: '$9.99' }));
    },
    async purchaseProduct(productId: string) {
      if (mockStore.failure) throw mockStore.failure;
      mockStore.purchases.push({ productId, customer: mockStore.customer });
    },
  },
}));
jest.mock('@/utils/env', () => ({
  ...jest.requireActual('@/utils/env'),
  settings: { purchasesKey: 'key' },
  isRunningInDevClient: false,
}));
jest.mock('@/providers/UserProvider/UserProvider');

const quiet = { isStoreLoading: false, isStoreError: false, storeErrorCode: '' };

async function open() {
  const view = await renderHook(() => ({ ...useStorePurchase(), buyAndWait: useStoreDelivery() }), {
    wrapper: StorePurchaseProvider,
  });
  const run = async <Value,>(action: (store: typeof view.result.current) => Promise<Value>) => {
    let value: Value | undefined;
    await act(async () => void (value = await action(view.result.current)));
    return value;
  };
  return { ...view, run };
}

beforeEach(() => {
  jest.mocked(useUser).mockReturnValue({ user: { id: 'ann' } } as ReturnType<typeof useUser>);
  Object.assign(mockStore, { works: true, customer: undefined, failure: undefined, purchases: [] });
});

test('each purchase is made for its customer, and the loader stays until the item is there', async () => {
  const { result, run } = await open();
  expect(await run(store => store.reconfigureStoreWithItemId('pet'))).toBe(true);
  expect(await run(store => store.purchasePet('common', 'pet'))).toBe(true);
  expect(result.current).toMatchObject({ ...quiet, isStoreLoading: true, storeLoadingType: 'PURCHASE' });
  expect(await run(store => store.purchaseMysterybox('box'))).toBe(true);
  expect(mockStore.purchases).toEqual([
    { productId: 'common', customer: 'ann|pet' },
    { productId: 'box', customer: 'ann' },
  ]);
});

test.each([
  ['cancelled', { failure: { code: '1' } }, quiet],
  ['failed', { failure: { code: '10' } }, { ...quiet, isStoreError: true, storeErrorCode: 'NETWORK_ERROR' }],
  ['failed without a known code', { failure: {} }, { ...quiet, isStoreError: true }],
  ['refused', { works: false }, { ...quiet, isStoreError: true, storeErrorCode: 'CONFIGURE_STORE' }],
])('a purchase that is %s', async (_, store, state) => {
  const { result, run } = await open();
  Object.assign(mockStore, store);
  expect(await run(({ purchaseMysterybox }) => purchaseMysterybox('box'))).toBe(false);
  expect(result.current).toMatchObject({ ...state, storeErrorType: state.isStoreError ? 'PURCHASE' : 'NONE' });
  await act(async () => result.current.hideModal());
  expect(result.current).toMatchObject({ ...quiet, storeErrorType: 'NONE' });
});

test('prices that cannot be had are no failed purchase', async () => {
  mockStore.works = false;
  const { result, run } = await open();
  expect(await run(store => store.getMintPrices(['common']))).toEqual([{ identifier: 'common', priceString: '$9.99' }]);
  expect(result.current.petMintProducts).toHaveLength(1);
  mockStore.failure = { code: '10' };
  expect(await run(store => store.getMintPrices(['common']))).toEqual([]);
  expect(result.current).toMatchObject({ ...quiet, petMintProducts: [] });
});

test('what was paid but never showed up is waited for again, not bought again', async () => {
  jest.useFakeTimers();
  const { result, run } = await open();
  const delivered = new Set<string>();
  const buy = (purpose: string) =>
    run(async ({ buyAndWait, purchasePet }) => {
      const done = buyAndWait(
        purpose,
        async () => ((await purchasePet('common', purpose)) ? purpose : undefined),
        async petId => delivered.has(petId),
      );
      await jest.advanceTimersByTimeAsync(60_000);
      return done;
    });
  expect(await buy('pet')).toBe(false);
  expect(result.current).toMatchObject({ isStoreError: true, storeErrorType: 'FINALIZE', isStoreLoading: false });
  delivered.add('pet').add('other');
  expect(await buy('other')).toBe(true);
  expect(await buy('pet')).toBe(true);
  expect(mockStore.purchases).toHaveLength(2);
  expect(await buy('pet')).toBe(true);
  expect(mockStore.purchases).toHaveLength(3);
  jest.useRealTimers();
});
