import { ApolloProvider } from '@apollo/client/react';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { serve } from '@/api/testing';
import { areOutdated, useLiveFigures } from './useRounds';

jest.mock('@/platform/secureStore');

const client = serve(() => ({ tokentellerGameCoefficients: { gameId: 'a', upCoefficient: 1.8547, userCount: 9 } }));
const wrapper = ({ children }: PropsWithChildren) => <ApolloProvider client={client}>{children}</ApolloProvider>;

test.each([
  ['a', 'Pending', 1.8547],
  ['a', 'Closed', 2],
  ['b', 'Pending', 2],
] as const)('round %s, %s, pays %d times the stake', async (id, status, upCoefficient) => {
  const { result } = await renderHook(() => useLiveFigures(), { wrapper });
  const round = { id, status, upCoefficient: 2 };
  await waitFor(() =>
    expect(result.current.withLive({ ...round, id: 'a', status: 'Pending' })).toMatchObject({ userCount: 9 }),
  );
  expect(result.current.withLive(round)).toMatchObject({ id, upCoefficient });
});

const round = (status: 'Pending' | 'Closed', minutes: number) => ({
  status,
  endDate: new Date(Date.now() + minutes * 60_000).toISOString(),
});
test.each([
  ['while one can be joined and another runs', false, [round('Pending', 1), round('Closed', 1)]],
  ['while a result is awaited', false, [round('Pending', 1), round('Closed', -1)]],
  ['when one of two has started', true, [round('Pending', 5), round('Pending', -1)]],
  ['as long as none can be joined', true, [round('Closed', 1)]],
  ['without any', false, []],
])('the rounds are asked for again %s: %p', (_, isAsked, rounds) => {
  expect(areOutdated(rounds)).toBe(isAsked);
});
