import { heightWithin, restingHeight } from './heights';

test.each([
  [800, '30%', 240],
  [800, '100%', 760],
  [800, 650, 650],
  [800, '700', 700],
  [500, 650, 475],
  [500, '30%', 240],
  [500, '96%', 475],
])('in a room of %i a sheet that asks for %p gets %i', (room, height, given) => {
  expect(heightWithin(room, height, 800)).toBeCloseTo(given);
});

test.each([
  ['higher than it was', 700, false, 700],
  ['above the room', 790, false, 760],
  ['lower', 600, false, 650],
  ['nearer to closed', 300, true, 0],
  ['just halfway', 325, true, 650],
])('a sheet let go %s rests where it should', (_, height, snaps, rest) => {
  expect(restingHeight(height, { room: 800, normal: 650, full: 650, snaps })).toBe(rest);
});
