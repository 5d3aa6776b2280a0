import { type CSSProperties, memo, type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { RowsProps } from './Rows';
import { useDrawnRows } from './useDrawnRows';
import { keyOf, useSteadyItems } from './useSteadyItems';

/** The browser scrolls by itself, over rows that were drawn while it had nothing else to do. */
export function Rows<Item>({
  items: all,
  isSteady = false,
  renderItem,
  numOfColumns,
  columnWrapperStyle,
  header,
  empty,
  footer,
  awaited,
  onEndReached,
  ...scroll
}: RowsProps<Item>) {
  const scroller = useRef<ScrollView>(null);
  const frame = useRef<HTMLDivElement>(null);
  const [isAtEnd, setIsAtEnd] = useState(false);
  const { items, showAll } = useSteadyItems(all, isSteady, () => {
    const view = scroller.current?.getScrollableNode() as HTMLElement;
    if (view.scrollTop <= 0) return 0;
    const { top } = view.getBoundingClientRect();
    const rows = [...frame.current!.children] as HTMLElement[];
    return Number(rows.find(row => row.getBoundingClientRect().bottom > top)?.dataset.start ?? 0);
  });
  const { first, last, above, below } = useDrawnRows({
    scroller,
    frame,
    count: Math.ceil(items.length / numOfColumns),
    onTop: showAll,
  });
  return (
    <>
      <ScrollView ref={scroller} {...scroll}>
        {header}
        <div ref={frame} style={{ ...list, paddingTop: above, paddingBottom: below }}>
          {Array.from({ length: last - first }, (_, index) => {
            const start = (first + index) * numOfColumns;
            const cells = items
              .slice(start, start + numOfColumns)
              .map((item, column) => (
                <Cell
                  key={column}
                  item={item}
                  index={start + column}
                  renderItem={renderItem as CellProps['renderItem']}
                />
              ));
            return (
              <div key={keyOf(items[start]) ?? start} data-start={start} style={items.length === 1 ? cell : row}>
                {numOfColumns === 1 ? (
                  cells
                ) : (
                  <View style={[{ flexDirection: 'row' }, columnWrapperStyle]}>{cells}</View>
                )}
              </div>
            );
          })}
        </div>
        {items.length === 0 && empty}
        {footer}
        {onEndReached && items.length > 0 && (
          <End key={items.length} scroller={scroller} onSight={setIsAtEnd} onReached={onEndReached} />
        )}
      </ScrollView>
      {isAtEnd && awaited}
    </>
  );
}

type CellProps = Parameters<RowsProps<unknown>['renderItem']>[0] & Pick<RowsProps<unknown>, 'renderItem'>;

/** Draws nothing anew when others come or go. */
const Cell = memo(function Cell({ renderItem, item, index }: CellProps) {
  return renderItem({ item, index });
});

type EndProps = {
  scroller: RefObject<ScrollView | null>;
  /** Whether it is a tenth of the screen away. */
  onSight: (isAtEnd: boolean) => void;
  /** For a player who reads on, it is still two screens away: then nobody waits for a further page. */
  onReached: () => unknown;
};

/** Tells when the end of the list comes near. */
function End({ scroller, onSight, onReached }: EndProps) {
  const mark = useRef<HTMLDivElement>(null);
  const see = useEffectEvent(onSight);
  const reach = useEffectEvent(onReached);
  useEffect(() => {
    const root = scroller.current?.getScrollableNode() as HTMLElement;
    const watch = (percent: number, tell: (isNear: boolean) => void) => {
      const follow = (entries: IntersectionObserverEntry[]) => tell(entries.at(-1)!.isIntersecting);
      const observer = new IntersectionObserver(follow, { root, rootMargin: `${percent}% 0px` });
      observer.observe(mark.current!);
      return observer;
    };
    const observers = [
      watch(10, isNear => see(isNear)),
      watch(root.scrollTop > 0 ? 200 : 10, isNear => isNear && reach()),
    ];
    return () => observers.forEach(observer => observer.disconnect());
  }, [scroller]);
  return <div ref={mark} />;
}

/** What a view is in the browser. */
const cell: CSSProperties = { display: 'flex', flexDirection: 'column', flexShrink: 0, position: 'relative' };
/** A block: the rows of a flexible box would all be laid out again when one comes. */
const list: CSSProperties = { flexShrink: 0, position: 'relative' };
/** One of many is laid out and painted apart from the others; a whole screen may reach beyond itself. */
const row: CSSProperties = { ...cell, contain: 'layout paint style' };

({}) as typeof import('./Rows.web') satisfies typeof import('./Rows');
