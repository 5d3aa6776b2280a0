import { type RefObject, useEffect } from 'react';
import type { ScrollView } from 'react-native';

const MIN_MOVE = 5;
const SETTLE_TIME = 500;

/** The browser scrolls by touch and by wheel; this lets a mouse drag the slides too. */
export function useMouseDrag(scroller: RefObject<ScrollView | null>, page: number, snaps: boolean): void {
  useEffect(() => {
    const node = scroller.current?.getScrollableNode() as HTMLElement | undefined;
    if (!node) return;
    let from: { x: number; left: number } | undefined;

    const begin = (event: PointerEvent) => {
      if (event.pointerType === 'mouse' && event.button === 0) from = { x: event.clientX, left: node.scrollLeft };
    };
    const move = (event: PointerEvent) => {
      if (!from) return;
      const moved = event.clientX - from.x;
      if (!node.hasPointerCapture(event.pointerId)) {
        if (Math.abs(moved) < MIN_MOVE) return;
        node.setPointerCapture(event.pointerId); // from now on, what lies below isn't pressed
        node.style.scrollSnapType = 'none';
      }
      node.scrollLeft = from.left - moved;
    };
    const end = () => {
      if (from && snaps && node.style.scrollSnapType) {
        const pages = (node.scrollLeft - from.left) / page;
        const turned = Math.abs(pages) > 0.1 ? Math.sign(pages) * Math.max(1, Math.round(Math.abs(pages))) : 0;
        scroller.current?.scrollTo({ x: (Math.round(from.left / page) + turned) * page, animated: true });
        setTimeout(() => (node.style.scrollSnapType = ''), SETTLE_TIME);
      }
      from = undefined;
    };

    const leave = new AbortController();
    const options = { signal: leave.signal };
    node.addEventListener('pointerdown', begin, options);
    node.addEventListener('pointermove', move, options);
    node.addEventListener('pointerup', end, options);
    node.addEventListener('pointercancel', end, options);
    window.addEventListener('pointerup', () => (from = undefined), options);
    return () => leave.abort();
  }, [scroller, page, snaps]);
}

({}) as typeof import('./useMouseDrag.web') satisfies typeof import('./useMouseDrag');
