import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { serve } from '@/api/testing';
import { useHomeMainScreen } from './useHomeMainScreen';

const mockLoad = jest.fn(async () => undefined);
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/hooks/tasks/useGetPlayTasks', () => ({ useGetPlayTasks: () => ({ refetchPlayTasks: mockLoad }) }));
jest.mock('./useUnfinishedGames', () => ({ useUnfinishedGames: () => ({ refreshUnfinishedGames: mockLoad }) }));
jest.mock('./useGameStates', () => ({ useGameStates: () => ({}) }));

test('a reload locks the games until theirs has answered, however long the others take', async () => {
  let answer = (_: object) => {};
  let isFirst = true;
  const client = serve(({ operationName }) => {
    if (isFirst) return { games: [], userAchievements: [], recentlyUserAchievements: [] };
    return new Promise(resolve => {
      if (operationName === 'MysteryGames') answer = resolve;
    });
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  const { result } = await renderHook(() => useHomeMainScreen(), { wrapper });
  expect(result.current.games).toEqual([]);
  isFirst = false;
  await act(async () => void result.current.handleRefresh());
  expect(result.current).toMatchObject({ isRefresh: true, areGamesLocked: true });
  await act(async () => answer({ games: [] }));
  expect(result.current).toMatchObject({ isRefresh: true, areGamesLocked: false });
});
