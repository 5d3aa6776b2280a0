import { type RefObject, startTransition, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { type Drawn, nextRows } from './nextRows';

/** How long the list has to stand still before further rows are drawn, in ms. */
const REST = 100;
/** How many rows are drawn before anything is known of their heights. */
const START = 4;

type Options = {
  scroller: RefObject<ScrollView | null>;
  /** Holds the rows. */
  frame: RefObject<HTMLDivElement | null>;
  count: number;
  /** The player has come back to the top. */
  onTop: () => void;
};

/**
 * Which rows of a long list in the browser are drawn, and the room of the others. To draw a row takes longer than a
 * frame, so most are drawn ahead, a few at a time, while nothing moves.
 */
export function useDrawnRows({ scroller, frame, count, onTop }: Options) {
  const heights = useRef<number[]>([]);
  const [drawn, setDrawn] = useState<Drawn>({ first: 0, last: START, above: 0, typical: 100 });
  const isWithin = drawn.first < count;
  const first = isWithin ? drawn.first : 0;
  const last = Math.min(isWithin ? drawn.last : START, count);

  const follow = useEffectEvent((isAtRest: boolean) => {
    const list = frame.current;
    const view = scroller.current?.getScrollableNode() as HTMLElement | undefined;
    if (count === 0) heights.current = [];
    if (last - first === count && count <= START) return; // all are there: to measure them would hold up a screen that opens
    // Older browsers can't tell, and draw behind another screen, too.
    if (!list || !view || list.checkVisibility?.() === false) return;
    for (const [index, row] of [...list.children].entries()) {
      if (heights.current[first + index] === undefined)
        heights.current[first + index] = row.getBoundingClientRect().height;
    }
    const top = view.getBoundingClientRect().top - list.getBoundingClientRect().top;
    const next = nextRows(drawn, { top, height: view.clientHeight, count, heights: heights.current, isAtRest });
    if (next === drawn) return;
    if (isAtRest) startTransition(() => setDrawn(next));
    else setDrawn(next);
  });

  const movedAt = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const drawAhead = useEffectEvent(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => follow(true), movedAt.current + REST - performance.now());
  });

  const reachTop = useEffectEvent(onTop);
  useLayoutEffect(() => follow(false), [count]);
  useEffect(() => drawAhead(), [drawn, count]);
  useEffect(() => {
    const move = () => {
      movedAt.current = performance.now();
      follow(false);
      drawAhead();
      if (view.clientHeight && view.scrollTop <= 0) reachTop(); // a hidden one has no height, and no place
    };
    const view = scroller.current?.getScrollableNode() as HTMLElement;
    const sight = new IntersectionObserver(move); // of a screen that comes to the front, too
    sight.observe(frame.current!);
    view.addEventListener('scroll', move, { passive: true });
    return () => {
      clearTimeout(timer.current);
      sight.disconnect();
      view.removeEventListener('scroll', move);
    };
  }, [scroller, frame]);

  return { first, last, above: isWithin ? drawn.above : 0, below: (count - last) * drawn.typical };
}
