import { type Drawn, nextRows } from './nextRows';

const place = { height: 800, count: 500, heights: [], isAtRest: false };
const start: Drawn = { first: 0, last: 4, above: 0, typical: 200 };

/** Lets the list stand still until nothing more is drawn; answers each step. */
function rest(drawn: Drawn, top: number) {
  const steps = [drawn];
  for (;;) {
    const next = nextRows(steps.at(-1)!, { ...place, top, isAtRest: true });
    if (next === steps.at(-1)) return steps;
    steps.push(next);
  }
}

test('while the list moves, only rows near the screen are drawn, and none that are already there', () => {
  const near = nextRows(start, { ...place, top: 0 });
  expect(near).toMatchObject({ first: 0, last: 6 });
  expect(nextRows(near, { ...place, top: 0 })).toBe(near);
  expect(nextRows(near, { ...place, top: 400 })).toMatchObject({ first: 0, last: 8 });
  expect(nextRows(near, { ...place, top: 50_000 })).toMatchObject({ first: 248, last: 256, above: 49_600 });
});

test('a list at rest draws a few rows at a time on both sides of the screen, and gives up those far away', () => {
  const steps = rest(start, 50_000);
  for (const [index, { first, last }] of steps.entries()) {
    const before = steps[index - 1] ?? start;
    if (index > 1) expect(Math.abs(last - before.last) + Math.abs(first - before.first)).toBeLessThanOrEqual(4);
  }
  expect(steps.at(-1)).toMatchObject({ first: 198, last: 306 });
  expect(rest(steps.at(-1)!, 58_000).at(-1)).toMatchObject({ first: 238, last: 346 });
});

test('the room above has the height that its rows had', () => {
  const heights = Array.from({ length: 300 }, (_, row) => (row % 2 ? 100 : 300));
  const { first, above } = nextRows(start, { ...place, heights, top: 50_000 });
  expect(above).toBe(heights.slice(0, first).reduce((sum, height) => sum + height, 0));
});
