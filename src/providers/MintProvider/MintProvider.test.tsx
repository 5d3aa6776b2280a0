/*
 * Mounts the provider as the web app would, over a mocked player, the player's pets and a server
 * of backgrounds, and checks what outlives a reload, a sign-out, a payment and a reset. `open` can
 * be called again while earlier pages are still mounted; they share one AsyncStorage, which is how
 * the tests play a reload. Storage and the server's state start afresh before each test.
 */
import { ApolloProvider } from '@apollo/client/react';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { serve } from '@/api/testing';
import type { DraftImage, Rank, User } from '@/api/types';
import { resetMint } from '@/providers/MintProvider/mintReset';
import { forgetPlayer } from '@/providers/SessionProvider/forgetPlayer';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { MintProvider, useMint } from './MintProvider';

jest.mock('@/platform/secureStore');
// Only the web build keeps and restores the pet; elsewhere storage isn't touched.
jest.mock('@/utils/env', () => ({ ...jest.requireActual('@/utils/env'), isWeb: true }));
jest.mock('@/providers/UserProvider/UserProvider', () => ({ useUser: jest.fn() }));
const mockPets: { image: { id: string } }[] = [];
jest.mock('@/providers/PlayProvider/PlayProvider', () => ({ usePlay: () => ({ pets: mockPets }) }));

const backgrounds = ['meadow', 'beach'].map(id => ({
  __typename: 'Background',
  id,
  en: id,
  ru: id,
  icon: id,
  original: id,
  ranks: [],
}));
const rank = (slug: string) => ({ id: slug, slug }) as Rank;
/**
 * The signature is a mark that the first test searches the storage for.
 */
const file = { id: '7', url: 'https://files/7', signedUploadUrl: 'https://files/7?signature=s3cret' } as DraftImage;
const photo = { file, position: null, uri: 'https://files/7' };

let isServerUp: boolean;
let asked: number;

async function open(player = 'Ann') {
  jest.mocked(useUser).mockReturnValue({ user: { id: player } as User } as never);
  // Counts before it fails, so `asked` includes the requests that got no answer.
  const client = serve(() => {
    asked++;
    if (!isServerUp) throw new Error('down');
    return { backgrounds };
  });
  const { result, unmount } = await renderHook(useMint, {
    wrapper: ({ children }: PropsWithChildren) => (
      <ApolloProvider client={client}>
        <MintProvider>{children}</MintProvider>
      </ApolloProvider>
    ),
  });
  return { mint: () => result.current, unmount };
}
/**
 * All keys and values as one string, so that a leftover is found under whatever key it lies.
 */
const stored = async () => JSON.stringify(await AsyncStorage.multiGet([...(await AsyncStorage.getAllKeys())]));

beforeEach(async () => {
  await AsyncStorage.clear();
  isServerUp = true;
  asked = 0;
});

test('the browser keeps the pet for its player until the flow is closed, but not the address of its upload', async () => {
  const { mint, unmount } = await open();
  await act(async () => {
    mint().setRank(rank('rare'));
    mint().setEditPhoto(photo);
    mint().setName('Biscuit');
    mint().setIsRetry(true);
  });
  expect(await stored()).not.toContain('s3cret');

  const kept = { rank: rank('rare'), name: 'Biscuit', editPhoto: { uri: photo.uri }, isRetry: false };
  // The first page isn't unmounted, since its unmount would clear the storage, while a real reload
  // runs no cleanup. `isRetry` comes back false because it has no key.
  const reloaded = await open();
  expect(reloaded.mint()).toMatchObject(kept);
  // The stored owner is Ann, so Bob's page starts empty, and then writes its own empty state over
  // hers.
  const other = await open('Bob');
  expect(other.mint()).toMatchObject({ rank: null, name: null, editPhoto: null });

  for (const page of [other, reloaded, { unmount }]) await page.unmount();
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});

test('a player who leaves after the page was closed on the flow leaves neither photo nor name', async () => {
  const { mint } = await open();
  await act(async () => mint().setName('Biscuit'));
  expect(await stored()).toContain('Biscuit');
  // The page stays mounted, so it isn't the cleanup of the flow that removes the name.
  await act(async () => forgetPlayer());
  expect(await stored()).not.toContain('Biscuit');
});

test('a pet that was paid while the page was gone is not made again', async () => {
  const { mint } = await open();
  await act(async () => {
    mint().setSavedPhoto(file);
    mint().setName('Biscuit');
  });
  expect((await open()).mint()).toMatchObject({ savedPhoto: { id: '7' }, name: 'Biscuit' });
  // The saved photo is now the image of a pet that the player has, so all that was kept is
  // dropped, the name with it.
  mockPets.push({ image: { id: '7' } });
  expect((await open()).mint()).toMatchObject({ savedPhoto: null, name: null });
});

// The rank "free" makes the first request, which fails; "rare" makes the second; "royal" makes
// none, as the backgrounds are there. That gives 2.
test('the first rank brings the backgrounds, and the next one asks again only if they failed to come', async () => {
  const { mint } = await open();
  expect(asked).toBe(0);
  isServerUp = false;
  await act(async () => mint().setRank(rank('free')));
  expect(mint()).toMatchObject({ backgrounds: [], background: null });
  isServerUp = true;
  await act(async () => mint().setRank(rank('rare')));
  await act(async () => mint().setRank(rank('royal')));
  expect(mint()).toMatchObject({ backgrounds, background: backgrounds[0] });
  expect(asked).toBe(2);
});

test('a new picture keeps the rank and the way; a reset from anywhere keeps nothing but the wish for new pictures', async () => {
  const { mint } = await open();
  const fill = () => {
    mint().setRank(rank('rare'));
    mint().setCurrentFlow('PHOTO');
    mint().setChangeRankCheckOut(true);
    mint().setIsRetry(true);
    mint().setEditPhoto(photo);
    mint().setName('Biscuit');
  };
  await act(async () => fill());
  // In an `act` of its own, after the backgrounds have come: their arrival selects the first one
  // and would replace this choice.
  await act(async () => mint().setBackground(backgrounds[1]!));
  await act(async () => mint().resetPet());
  // `isRetry` is in neither set of reset values, so both resets leave it true, and both go back to
  // the first background.
  const noPet = { editPhoto: null, name: null, background: backgrounds[0], isRetry: true };
  expect(mint()).toMatchObject({ ...noPet, rank: rank('rare'), currentFlow: 'PHOTO', changeRankCheckOut: true });
  await act(async () => fill());
  await act(async () => resetMint());
  expect(mint()).toMatchObject({ ...noPet, rank: null, currentFlow: null, changeRankCheckOut: false });
});
