import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { serve } from '@/api/testing';
import { noteEndedPayment } from '@/providers/WalletProvider/endedPayments';
import { RewardsProvider, useHeldBalance } from './HeldBalanceProvider';

const mockWallet = { isPayoutDone: jest.fn(async (_to: string, nonce: string) => nonce === '7') };
jest.mock('@/providers/WalletProvider/WalletProvider', () => ({ useOperations: () => mockWallet }));

const payout = (nonce: string) => ({
  paymentOption: { token: 'ZLVP', tokenAddress: '0x1', amountWei: '5' },
  signedTransaction: { contractAddress: '0x2', execTransactionValuesStringified: `["0x3","5",${nonce},"0x4"]` },
});
const server = { balance: '10', payout: payout('7') };
let asked: (object | null)[];

async function open() {
  asked = [];
  const client = serve(({ operationName, variables }) => {
    asked.push(operationName === 'TransactionHistory' ? variables.paginationInput : operationName);
    if (operationName === 'UserBalance') {
      const { balance, payout } = server;
      return { userBalance: { total: balance, available: balance, locked: '0' }, pendingBalanceClaim: payout };
    }
    return { transactionHistory: { items: [], meta: { currentPage: 1, totalPages: 1 } } };
  });
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApolloProvider client={client}>
      <RewardsProvider>{children}</RewardsProvider>
    </ApolloProvider>
  );
  const { result } = await renderHook(() => useHeldBalance(), { wrapper });
  return { held: () => result.current };
}

test('a history is asked for once somebody wants to see it, and then of that type only', async () => {
  const { held } = await open();
  expect(asked).toEqual(['UserBalance']);
  await act(async () => held().setFilter('ReferralReward'));
  await act(async () => held().setFilter('ALL'));
  expect(asked.slice(1)).toEqual([{ types: ['ReferralReward'] }, { types: null }]);
});

test('a payout waits until the chain has executed it, whatever the server lists', async () => {
  const { held } = await open();
  expect([held().balance?.available, held().payout]).toEqual(['10', undefined]);
  server.payout = payout('123456789012345678901234567890');
  await act(() => held().reload());
  expect(held().payout).toEqual(server.payout);
  expect(mockWallet.isPayoutDone).toHaveBeenLastCalledWith('0x2', '123456789012345678901234567890');
});

test('a payout that a silent chain seemed to leave waiting is gone once the chain answers', async () => {
  jest.useFakeTimers();
  server.payout = payout('7');
  mockWallet.isPayoutDone.mockRejectedValueOnce(new Error('No answer'));
  const { held } = await open();
  expect(held().payout).toEqual(server.payout);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(held().payout).toBeUndefined();
  jest.useRealTimers();
});

test('the balance follows a payment of which the server hears later than the player', async () => {
  jest.useFakeTimers();
  const { held } = await open();
  noteEndedPayment();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(held().balance?.available).toBe('10');
  server.balance = '15';
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(held().balance?.available).toBe('15');
  jest.useRealTimers();
});
