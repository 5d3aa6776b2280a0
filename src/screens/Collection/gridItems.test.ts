import type { Pet } from '@/api/types';
import { gridItems } from './gridItems';

const pet = (id: string, createdAt: string, lastTransferAt?: string) =>
  ({ id, createdAt, lastTransferAt, creatorAddress: '0x1' }) as Pet;

test('pets that came last stand first, those that came together keep their order', () => {
  const pets = [
    pet('old', '2023-01-01T00:00:00Z'),
    pet('a', '2024-05-01T00:00:00Z'),
    pet('b', '2024-05-01T00:00:00Z'),
    pet('c', '2024-05-01T00:00:00Z'),
    pet('moved', '2022-01-01T00:00:00Z', '2024-05-02T00:00:00Z'),
  ];
  const items = gridItems(pets, [{ id: 'draft', rank: 'rare' }]);
  expect(items.map(item => (typeof item === 'string' ? item : item.id))).toEqual([
    'draft',
    'moved',
    'a',
    'b',
    'c',
    'old',
  ]);
});

test.each([
  [0, []],
  [1, ['1', '2', '3']],
  [3, ['3']],
  [4, []],
])('%i pets leave the places %j', (count, places) => {
  const pets = Array.from({ length: count }, (_, index) => pet(String(index), '2024-05-01T00:00:00Z'));
  expect(gridItems(pets, []).slice(count)).toEqual(places);
});
