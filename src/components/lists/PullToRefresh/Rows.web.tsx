import { type CSSProperties, memo, type RefObject, useEffect, useEffectEvent, useRef } from 'react';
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
  onEndReached,
  ...scroll
}: RowsProps<Item>) {
  const scroller = useRef<ScrollView>(null);
  const frame = useRef<HTMLDivElement>(null);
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
              {numOfColumns === 1 ? cells : <View style={[{ flexDirection: 'row' }, columnWrapperStyle]}>{cells}</View>}
            </div>
          );
        })}
      </div>
      {items.length === 0 && empty}
      {footer}
      {onEndReached && items.length > 0 && <End key={items.length} scroller={scroller} onReached={onEndReached} />}
    </ScrollView>
  );
}

type CellProps = Parameters<RowsProps<unknown>['renderItem']>[0] & Pick<RowsProps<unknown>, 'renderItem'>;

/** Draws nothing anew when others come or go. */
const Cell = memo(function Cell({ renderItem, item, index }: CellProps) {
  return renderItem({ item, index });
});

/** Tells when the end of the list is a tenth of the screen away. */
function End({ scroller, onReached }: { scroller: RefObject<ScrollView | null>; onReached: () => unknown }) {
  const mark = useRef<HTMLDivElement>(null);
  const tell = useEffectEvent((entries: IntersectionObserverEntry[]) => {
    if (entries.some(({ isIntersecting }) => isIntersecting)) onReached();
  });
  useEffect(() => {
    const observer = new IntersectionObserver(entries => tell(entries), {
      root: scroller.current?.getScrollableNode(),
      rootMargin: '10% 0px',
    });
    observer.observe(mark.current!);
    return () => observer.disconnect();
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
