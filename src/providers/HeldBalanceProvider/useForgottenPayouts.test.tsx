/*
 * Runs the hook over a mocked wallet and a served balance, with fake timers in place of waiting.
 * The tests change `mockWallet` and `server` while the hook is mounted, let time pass with
 * `seconds`, and read what it has found as strings such as "gaming 5". Both are set back before
 * each test.
 */
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { serve } from '@/api/testing';
import { tellStored } from '@/platform/windows';
import { PAYOUTS } from './payouts';
import { useForgottenPayouts } from './useForgottenPayouts';

const quiet = { isPayoutDone: async () => false, waitForPayments: async () => false, mayCome: async () => false };
/**
 * A copy, so that what a test puts in its place leaves `quiet` whole for the next `beforeEach`.
 */
const mockWallet = { ...quiet };
jest.mock('@/providers/WalletProvider/WalletProvider', () => ({
  // `fee` and `charges` must be truthy, or the hook doesn't load at all.
  useOperations: () => ({
    fee: {},
    // Looked up at each call, so that a test can change the answer after the hook was rendered.
    isPayoutDone: () => mockWallet.isPayoutDone(),
    waitForPayments: () => mockWallet.waitForPayments(),
  }),
  usePurchases: () => ({ charges: { mayCome: () => mockWallet.mayCome() } }),
}));

const withdrawal = {
  paymentOption: { token: 'ZLV', tokenAddress: '0x1', amountWei: '5' },
  signedTransaction: { contractAddress: '0x2', execTransactionValuesStringified: '["0x3","5","1",7,"0","0x4"]' },
};
const server = { withdrawal: null as typeof withdrawal | null };

jest.spyOn(console, 'log').mockImplementation(() => {});
beforeEach(() => {
  jest.useFakeTimers();
  Object.assign(mockWallet, quiet);
  server.withdrawal = null;
});
afterEach(() => jest.useRealTimers());
const seconds = (count: number) => act(() => jest.advanceTimersByTimeAsync(count * 1000));

async function open() {
  const balance = { total: '10', available: '10', locked: '0' };
  // Whatever isn't asked as `ZlvBalance` gets no pending claim, so only the gaming balance can
  // hold a payout here.
  const client = serve(({ operationName }) =>
    operationName === 'ZlvBalance'
      ? { zlvBalance: balance, zlvPendingWithdraw: server.withdrawal }
      : { userBalance: balance, pendingBalanceClaim: null },
  );
  const wrapper = ({ children }: PropsWithChildren) => <ApolloProvider client={client}>{children}</ApolloProvider>;
  const { result } = await renderHook(() => useForgottenPayouts(), { wrapper });
  await seconds(0.1);
  return () => result.current.map(({ kind, amountWei }) => `${kind} ${amountWei}`);
}

test('a payout that another window is paying out is no forgotten one, unless that window is closed', async () => {
  const found = await open();
  let endPayment = (_wasBusy: boolean) => {};
  const payment = () => new Promise<boolean>(resolve => (endPayment = resolve));
  for (const isFetched of [true, false]) {
    mockWallet.waitForPayments = payment;
    server.withdrawal = withdrawal;
    tellStored(PAYOUTS);
    await seconds(1);
    expect(found()).toEqual([]);
    if (isFetched) server.withdrawal = null;
    // Put back before the payment ends: `true` makes the hook look again and then ask once more,
    // and that second ask must get `false` to end its loop.
    mockWallet.waitForPayments = quiet.waitForPayments;
    endPayment(true);
    await seconds(1);
    expect(found()).toEqual(isFetched ? [] : ['gaming 5']);
  }
});

test('an order that the server still works on after its window was closed is found in the end', async () => {
  mockWallet.mayCome = async () => true;
  const found = await open();
  expect(found()).toEqual([]);
  server.withdrawal = withdrawal;
  // No window tells anything here, so only the poll that `mayCome` keeps going can find it.
  await seconds(11);
  expect(found()).toEqual(['gaming 5']);
});

test('nothing is told before the chain has said that it waits', async () => {
  server.withdrawal = withdrawal;
  // The refusal fails the whole load, so the list stays empty and the poll tries again.
  mockWallet.isPayoutDone = () => Promise.reject(new Error('No answer'));
  const found = await open();
  await seconds(11);
  expect(found()).toEqual([]);
  mockWallet.isPayoutDone = quiet.isPayoutDone;
  await seconds(11);
  expect(found()).toEqual(['gaming 5']);
});
