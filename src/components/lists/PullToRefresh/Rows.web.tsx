import {
  type CSSProperties,
  Fragment,
  type ReactNode,
  type RefObject,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { ScrollView, View } from 'react-native';
import type { RowsProps } from './Rows';

/** They are always drawn, and tell how high the others will be. */
const FIRST_ROWS = 10;

/** The browser scrolls by itself and tells which rows come near; one that is far away only keeps its height. */
export function Rows<Item>({
  items,
  renderItem,
  numOfColumns,
  columnWrapperStyle,
  header,
  empty,
  footer,
  onEndReached,
  ...scroll
}: RowsProps<Item>) {
  const scroller = useRef<ScrollView>(null);
  const watch = useWatch(scroller, '150% 0px');
  const drawRow = (row: number) => {
    if (numOfColumns === 1) return renderItem({ item: items[row]!, index: row });
    const first = row * numOfColumns;
    return (
      <View style={[{ flexDirection: 'row' }, columnWrapperStyle]}>
        {items.slice(first, first + numOfColumns).map((item, column) => (
          <Fragment key={column}>{renderItem({ item, index: first + column })}</Fragment>
        ))}
      </View>
    );
  };
  return (
    <ScrollView ref={scroller} {...scroll}>
      {header}
      {Array.from({ length: Math.ceil(items.length / numOfColumns) }, (_, row) => (
        <Row key={keyOf(items[row * numOfColumns]) ?? row} isFirst={row < FIRST_ROWS} watch={watch}>
          {() => drawRow(row)}
        </Row>
      ))}
      {items.length === 0 && empty}
      {footer}
      {onEndReached && items.length > 0 && <End key={items.length} scroller={scroller} onReached={onEndReached} />}
    </ScrollView>
  );
}

const keyOf = (item: unknown) => (item as { id?: string } | undefined)?.id;

type Tell = (entry: IntersectionObserverEntry) => unknown;
type Watch = (node: Element, tell: Tell) => () => void;

/** One observer for many elements. */
function useWatch(scroller: RefObject<ScrollView | null>, rootMargin: string): Watch {
  const observer = useRef<IntersectionObserver>(undefined);
  const listeners = useRef(new WeakMap<Element, Tell>());
  return (node, tell) => {
    if (!observer.current) {
      const tellAll: IntersectionObserverCallback = entries =>
        entries.forEach(entry => listeners.current.get(entry.target)?.(entry));
      observer.current = new IntersectionObserver(tellAll, { root: scroller.current?.getScrollableNode(), rootMargin });
    }
    listeners.current.set(node, tell);
    observer.current.observe(node);
    return () => observer.current?.unobserve(node);
  };
}

function Row({ isFirst, watch, children }: { isFirst: boolean; watch: Watch; children: () => ReactNode }) {
  const frame = useRef<HTMLDivElement>(null);
  const wasDrawn = useRef(isFirst);
  const [isNear, setIsNear] = useState(isFirst);
  const [height, setHeight] = useState<string>();
  const start = useEffectEvent(() =>
    watch(frame.current!, ({ isIntersecting, boundingClientRect }) => {
      if (boundingClientRect.width === 0) return; // the whole screen is out of sight
      const newHeight = `${boundingClientRect.height}px`;
      if (isFirst) return frame.current?.parentElement?.style.setProperty('--row-height', newHeight);
      if (isIntersecting) wasDrawn.current = true;
      else if (wasDrawn.current) setHeight(newHeight);
      setIsNear(isIntersecting);
    }),
  );
  useEffect(() => start(), [isFirst]);

  return (
    <div ref={frame} style={isNear || isFirst ? cell : { ...cell, height: height ?? 'var(--row-height, 100px)' }}>
      {(isNear || isFirst) && children()}
    </div>
  );
}

/** Tells when the end of the list is a tenth of the screen away. */
function End({ scroller, onReached }: { scroller: RefObject<ScrollView | null>; onReached: () => unknown }) {
  const mark = useRef<HTMLDivElement>(null);
  const watch = useWatch(scroller, '10% 0px');
  const start = useEffectEvent(() => watch(mark.current!, ({ isIntersecting }) => isIntersecting && onReached()));
  useEffect(() => start(), []);
  return <div ref={mark} />;
}

/** What a view is in the browser. */
const cell: CSSProperties = { display: 'flex', flexDirection: 'column', flexShrink: 0, position: 'relative' };

({}) as typeof import('./Rows.web') satisfies typeof import('./Rows');
