import { calculateInputRange, calculateServerBox, calculateTranslation, fitInto } from './placement';

const square = (side: number) => ({ width: side, height: side });
const sizes = (side: number, picture = square(side)) => ({ square: square(side), picture });

test.each([
  [300, 0.7, [-108, 108]],
  [300, 1, [-90, 90]],
  [300, 1.5, [-60, 60]],
  [300, 3, [0, 0]],
  [335, 0.7, [-120, 121]],
  [0, 1, [0, 0]],
])('in a square of %i at scale %f the picture moves within %j', (side, scale, range) => {
  expect(calculateInputRange({ container: side, size: side }, scale)).toEqual(range);
});

test('the server gets the place that the player sees, in pixels of the background', () => {
  const dragged = { x: 500, y: -61 };
  expect(calculateTranslation(dragged, 1.5, sizes(300))).toEqual({ x: 60, y: -60 });
  const box = { left: -51, top: -461, width: 1536, height: 1536 };
  expect(calculateServerBox(dragged, 1.5, sizes(300), square(1024))).toEqual(box);
  // Of a wide background the middle shows.
  expect(calculateServerBox(dragged, 1.5, sizes(300), { width: 2048, height: 1024 })).toEqual({ ...box, left: 461 });
});

test('a picture that is not square stands whole in the middle and keeps its proportions', () => {
  const picture = fitInto(square(300), { width: 400, height: 200 });
  expect(picture).toEqual({ width: 300, height: 150 });
  const box = calculateServerBox({ x: 0, y: 0 }, 1, sizes(300, picture), square(600));
  expect(box).toEqual({ left: 0, top: 150, width: 600, height: 300 });
});
