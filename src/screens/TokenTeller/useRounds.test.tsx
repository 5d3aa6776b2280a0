import { ApolloProvider } from '@apollo/client/react';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { serve } from '@/api/testing';
import { useLiveFigures } from './useRounds';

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
