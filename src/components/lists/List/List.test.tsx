import type { TypedDocumentNode } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { parse } from 'graphql';
import { Text } from 'react-native';
import { serve } from '@/api/testing';
import { usePagedList } from '@/providers/loaders/usePagedList';
import { List } from './List';

jest.mock('@/platform/secureStore');
jest.mock('@/utils/env', () => ({ ...jest.requireActual<object>('@/utils/env'), isDesktop: true }));
jest.mock('@/providers/AppStateProvider/AppStateProvider', () => ({ useAppState: () => ({ isConnected: true }) }));

type Page = { items: { id: string }[]; meta: { currentPage: number; totalPages: number } };
const GET_GAMES: TypedDocumentNode<{ games: Page }, { status: string; paginationInput: { page?: number } }> = parse(`
  query Games($status: String, $paginationInput: PaginationInput) {
    games(status: $status, paginationInput: $paginationInput)
  }
`);

function History({ status }: { status: string }) {
  const games = usePagedList(GET_GAMES, { status, paginationInput: {} }, data => data.games, { onError: () => {} });
  return (
    <List source={games} renderItem={({ item }) => <Text>{item.id}</Text>} EmptyComponent={<Text>No games</Text>} />
  );
}

let isServerUp: boolean;
let answers: Record<string, string[]>;
let silence: Promise<void> | undefined;

async function open() {
  const client = serve(async ({ variables: { status, paginationInput } }) => {
    await silence;
    if (!isServerUp) throw new Error('down');
    const { page = 1 } = paginationInput;
    const items = answers[`${status} ${page}`]!.map(id => ({ id }));
    return {
      games: { items, meta: { currentPage: page, totalPages: answers[`${status} ${page + 1}`] ? page + 1 : page } },
    };
  });
  const draw = (status: string) => (
    <ApolloProvider client={client}>
      <History status={status} />
    </ApolloProvider>
  );
  const view = await render(draw('won'));
  return { choose: (status: string) => view.rerender(draw(status)) };
}

const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));
/** All that the player reads. */
const texts = () => screen.queryAllByText(/./).map(({ props }) => props.children);

test('a list says in every state what became of it, and lets a player without a touch screen try again', async () => {
  answers = { 'won 1': ['a', 'b'], 'won 2': ['c'], 'lost 1': [] };
  const failed = ['Oops!', 'Something goes wrong :(', 'Try Again'];
  isServerUp = false;
  const { choose } = await open();
  expect(texts()).toEqual(failed);

  isServerUp = true;
  await press('Try Again');
  expect(texts()).toEqual(['a', 'b', 'Load More']);

  isServerUp = false;
  await press('Load More');
  expect(texts()).toEqual(['a', 'b', 'Something goes wrong :(', 'Try Again']);
  isServerUp = true;
  await press('Try Again');
  expect(texts()).toEqual(['a', 'b', 'c']);

  isServerUp = false;
  await choose('lost');
  expect(texts()).toEqual(failed);
  isServerUp = true;
  await press('Try Again');
  expect(texts()).toEqual(['No games']);
});

test('the rows of another filter give way to the loader', async () => {
  answers = { 'won 1': ['a'] };
  isServerUp = true;
  const { choose } = await open();
  expect(texts()).toEqual(['a']);
  silence = new Promise(() => {});
  await choose('lost');
  expect(texts()).toEqual(['Loading..']);
});
