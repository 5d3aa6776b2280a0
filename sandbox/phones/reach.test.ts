import { looks } from './answers';
import { findUnreachable } from './reach';
import type { Box, Node } from './views';

type View = [name: string, x: number, y: number, width: number, height: number];

const low: View = ['Button', 0, 850, 360, 50];
const page: View = ['View', 0, 0, 360, 900];

/** Each view stands in the one before it, on an Android of 360 x 640 points, 48 of which lie under its own buttons. */
test.each<[where: string, shown: string | undefined, ...views: View[]]>([
  ['low on the screen', '360 x 0', ['View', 0, 0, 360, 640], ['Button', 0, 600, 360, 40]],
  ['at the end of a page that scrolls', undefined, ['ScrollView', 0, 0, 360, 592], page, low],
  ['at the end of one that goes on under the bar', '360 x 2', ['ScrollView', 0, 0, 360, 640], page, low],
  [
    'in a list without height',
    '360 x 0',
    ['ScrollView', 0, 99, 360, 0],
    ['View', 0, 99, 360, 80],
    ['Button', 0, 99, 360, 80],
  ],
  [
    'at the end of a strip that is low on a page',
    undefined,
    ['ScrollView', 0, 0, 360, 592],
    page,
    ['HorizontalScrollView', 0, 800, 360, 80],
    ['View', 0, 800, 700, 80],
    ['Button', 620, 800, 80, 80],
  ],
])('a finger and a button %s', (_where, shown, ...views) => {
  const places = new Map<number, Box>();
  const path: Node[] = [];
  for (const [tag, [name, x, y, width, height]] of views.entries()) {
    places.set(tag, { x, y, width, height });
    path.push({ tag, name, props: { onClick: name === 'Button' }, handle: undefined, children: [] });
    if (tag) path[tag - 1]!.children.push(path[tag]!);
  }
  const problem = findUnreachable([path], places, looks.android);
  if (shown) expect(problem).toContain(`only ${shown} show`);
  else expect(problem).toBeUndefined();
});
