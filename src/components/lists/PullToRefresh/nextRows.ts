/** Rows from `first` until before `last`, below a room of `above` points for the others. */
export type Drawn = { first: number; last: number; above: number; /** The height of a row. */ typical: number };

type Place = {
  /** Where the screen begins within the list, and how high it is. */
  top: number;
  height: number;
  count: number;
  /** Of the rows that have been drawn once. */
  heights: readonly (number | undefined)[];
  isAtRest: boolean;
};

/** How many rows are drawn beyond the screen, both ways, and how many of them at a time. */
const AHEAD = 50;
const STEP = 4;

/** What is drawn next: at once what comes near the screen, and at rest some of what lies further ahead. */
export function nextRows(drawn: Drawn, { top, height, count, heights, isAtRest }: Place): Drawn {
  const known = heights.slice(drawn.first, drawn.last).filter(value => value !== undefined);
  const typical = known.length ? known.reduce((sum, value) => sum + value, 0) / known.length : drawn.typical;
  const heightOf = (row: number) => heights[row] ?? typical;
  const near = height / 2;

  let from = 0;
  let y = 0;
  for (; from < count - 1 && y + heightOf(from) <= top - near; from++) y += heightOf(from);
  let to = from;
  for (; to < count && y < top + height + near; to++) y += heightOf(to);

  let first = from;
  let last = to;
  if (from <= drawn.last && to >= drawn.first) {
    first = Math.min(from, drawn.first);
    last = Math.min(Math.max(to, drawn.last), count);
  }
  if (isAtRest) {
    const lowest = Math.min(to + AHEAD, count);
    const highest = Math.max(from - AHEAD, 0);
    if (last < lowest) last = Math.min(last + STEP, lowest);
    else if (first > highest) first = Math.max(first - STEP, highest);
    else if (first < highest) first = Math.min(first + STEP, highest);
    else if (last > lowest) last = Math.max(last - STEP, lowest);
  }
  let above = 0;
  for (let row = 0; row < first; row++) above += heightOf(row);
  const next = { first, last, above, typical };
  return Object.entries(next).every(([key, value]) => drawn[key as keyof Drawn] === value) ? drawn : next;
}
