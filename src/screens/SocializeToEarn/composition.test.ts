import { clampBetween, pictureRange, rangeBetween } from './composition';

test.each([
  ['as wide as the window can’t be moved aside', 390, 390, 1, [0, 0]],
  ['twice as wide covers it all the same', 390, 390, 2, [-195, 195]],
  ['lower than the window stays inside', 844, 292.5, 1, [-275.75, 275.75]],
  ['higher than the window covers it', 844, 292.5, 3, [-16.75, 16.75]],
])('a photo %s', (_, room, size, scale, [least, most]) => {
  const range = pictureRange(room, size, scale);
  expect([-1000, 1000].map(value => clampBetween(value, range) + 0)).toEqual([least, most]);
});

test('the card stays between the edges, and where it was when it doesn’t fit', () => {
  expect(rangeBetween([0, 390], 20, 350)).toEqual([-20, 20]);
  expect(rangeBetween([50, 700], 500, 176)).toEqual([-450, 24]);
  expect(rangeBetween([50, 200], 100, 176)).toEqual([0, 0]);
});
