/*
 * Runs the rewards hook against a fake server whose answers the tests release by hand, so that
 * they choose the order in which requests end. Opening the hook gives a few helpers that call its
 * methods, settle a request by its index and read what is shown. Indexes follow the order of
 * sending, so a step that sends one request more or fewer shifts the later ones.
 */
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { serve } from '@/api/testing';
import { toastErrorUnknown } from '@/providers/errors/toasts';
import { useWalletRewards } from './useWalletRewards';

jest.mock('@/providers/errors/toasts');

/**
 * Requests stay here after their answer, which keeps the indexes stable and lets a test compare
 * all inputs at its end.
 */
let requests: { input: object; resolve: (data: object) => void; reject: (failure: Error) => void }[];

const item = (id: string) => ({ __typename: 'VirtualWalletTransaction', id, type: 'Claim', childTransactions: [] });
const page = (currentPage: number, totalPages: number, ...ids: string[]) => ({
  transactionHistory: { items: ids.map(item), meta: { currentPage, totalPages } },
});

async function open() {
  requests = [];
  const client = serve(
    ({ variables }) =>
      new Promise((resolve, reject) => requests.push({ input: variables.paginationInput, resolve, reject })),
  );
  const wrapper = ({ children }: PropsWithChildren) => <ApolloProvider client={client}>{children}</ApolloProvider>;
  const { result } = await renderHook(() => useWalletRewards(), { wrapper });
  return {
    // The action's promise is dropped, not awaited: it may end only with an answer that the test
    // gives later, and waiting here would hang.
    run: (action: (rewards: typeof result.current) => unknown) => act(async () => void action(result.current)),
    answer: (index: number, data: object) => act(async () => requests[index]!.resolve(data)),
    fail: (index: number) => act(async () => requests[index]!.reject(new Error('offline'))),
    ids: () => result.current.transactionHistory?.map(({ id }) => id).join(''),
    rewards: () => result.current,
  };
}

test('the history follows its filter, and late answers to a former one are dropped', async () => {
  const { run, answer, ids, rewards } = await open();
  await run(({ getTransactionHistory }) => getTransactionHistory(true));
  expect(rewards()).toMatchObject({ transactionHistoryLoading: true, pullToRefreshLoading: false });
  await answer(0, page(1, 2, 'a', 'b'));
  await run(({ getTransactionHistoryLoadMore }) => getTransactionHistoryLoadMore());
  // Page 2 brings 'b' again, yet the list ends as 'abc': an item already held isn't added twice.
  // It is also the last of 2 pages, so the next call sends nothing.
  await answer(1, page(2, 2, 'b', 'c'));
  await run(({ getTransactionHistoryLoadMore }) => getTransactionHistoryLoadMore());
  expect(ids()).toBe('abc');

  // 'ALL' is the filter already, so without force this returns early and takes no index.
  await run(({ getTransactionHistoryFilter }) => getTransactionHistoryFilter('ALL'));
  await run(({ getTransactionHistoryFilter }) => getTransactionHistoryFilter('Claim'));
  expect(rewards()).toMatchObject({ filter: 'Claim', filterLoading: true });
  await run(({ getTransactionHistoryFilter }) => getTransactionHistoryFilter('MintBonus'));
  // Index 3 asked for 'MintBonus' and index 2 for 'Claim'. The older one ends last, and its 'x'
  // must not replace 'm'.
  await answer(3, page(1, 1, 'm'));
  await answer(2, page(1, 1, 'x'));
  expect(ids()).toBe('m');
  await run(({ getTransactionHistoryFilter }) => getTransactionHistoryFilter('MintBonus', true));
  expect(requests.map(({ input }) => input)).toEqual([
    { types: null },
    { types: null, page: 2 },
    { types: ['Claim'] },
    { types: ['MintBonus'] },
    { types: ['MintBonus'] },
  ]);
});

test('a failure keeps what is shown; only the history speaks of it', async () => {
  const { run, answer, fail, ids, rewards } = await open();
  await run(({ getTransactionHistory }) => getTransactionHistory(true));
  await answer(0, page(1, 1, 'a'));
  await run(({ getUserBalance }) => getUserBalance(true));
  expect(rewards()).toMatchObject({ userBalanceLoading: true, pullToRefreshLoading: false });
  await fail(1);
  expect(rewards()).toMatchObject({ userBalanceLoading: false });
  expect(toastErrorUnknown).not.toHaveBeenCalled();

  await run(({ getTransactionHistory }) => getTransactionHistory(false));
  expect(rewards()).toMatchObject({ transactionHistoryLoading: false, pullToRefreshLoading: true });
  // Index 2 is the refresh of the history, after its first load at 0 and the balance at 1.
  await fail(2);
  expect(rewards()).toMatchObject({ pullToRefreshLoading: false });
  expect(toastErrorUnknown).toHaveBeenCalledTimes(1);
  expect(ids()).toBe('a');
});
