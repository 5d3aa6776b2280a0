import type { Look } from './answers';
import { type Box, innerOf, isField, isLayer, type Node, type Places, textOf } from './views';

const FINGER = 24; // points that it needs
const axes = [
  { start: 'x', size: 'width' },
  { start: 'y', size: 'height' },
] as const;

const isScroller = ({ name }: Node) => /ScrollView$/.test(name);
const isControl = (node: Node) => (node.props.onClick && node.props.accessible !== false) || isField(node);

/** How much of a view, which comes with those around it, shows to a player who scrolls there. */
function shownOf(path: Node[], places: Places, window: Box, { start, size }: (typeof axes)[number]) {
  const endOf = (box: Box) => box[start] + box[size];
  const boxOf = ({ tag }: Node) => places.get(tag)!;
  const box = boxOf(path.at(-1)!);
  let [from, to, way] = [box[start], endOf(box), 0];
  const cut = (edges: Box) => {
    const shift = Math.min(Math.max(to - endOf(edges), 0), way);
    way -= shift;
    from = Math.max(from - shift, edges[start]);
    to = Math.min(to - shift, endOf(edges));
  };
  for (const node of path.slice(path.findLastIndex(isLayer) + 1, -1).toReversed()) {
    const edges = boxOf(node);
    if (isScroller(node)) {
      // An iPhone lets such a list scroll until its end has left the system's bar.
      const isLifted = node.props.contentInsetAdjustmentBehavior === 'automatic';
      const end = Math.min(endOf(edges), isLifted ? endOf(window) : Infinity);
      way += Math.max(0, ...innerOf(node).map(inner => endOf(boxOf(inner)) - end));
    }
    if (isScroller(node) || node.props.overflow === 'hidden') cut(edges);
  }
  cut(window);
  return Math.max(0, to - from);
}

/**
 * Tells which control no finger reaches: it has no room, or lies beyond an edge or under the system's bars, where no
 * scrolling brings it out.
 */
export function findUnreachable(paths: Node[][], places: Places, { width, height, top, bottom }: Look) {
  const window = { x: 0, y: top, width, height: height - top - bottom };
  for (const path of paths) {
    const node = path.at(-1)!;
    const box = places.get(node.tag);
    if (!box || !isControl(node)) continue;
    const shown = axes.map(axis => shownOf(path, places, window, axis));
    if (axes.every(({ size }, axis) => shown[axis]! >= Math.min(box[size] / 2, FINGER) && box[size])) continue;
    const name = node.props.accessibilityLabel ?? textOf(node);
    const screen = String(path.findLast(({ props }) => props.screenId)?.props.screenId).split('-')[0];
    const [x, y, ...size] = [box.x, box.y, box.width, box.height].map(Math.round);
    return (
      `No finger reaches "${name}" on ${screen}: of its ${size.join(' x ')} points at ${x}, ${y} only ` +
      `${shown.map(Math.round).join(' x ')} show. The system covers all above ${top} and below ${height - bottom}.`
    );
  }
}
