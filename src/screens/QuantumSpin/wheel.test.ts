import { stopAngle } from './wheel';

test.each([
  [6, 2, 3450],
  [1, 0, 3420],
  [8, 7, 3262.5],
])('of %i segments, number %i stops under the pin after %f degrees', (count, index, angle) => {
  expect(stopAngle(index, count)).toBe(angle);
});
