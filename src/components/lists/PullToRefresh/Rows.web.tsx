import { type CSSProperties, Fragment, memo, type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import type { RowsProps } from './Rows';
import { useDrawnRows } from './useDrawnRows';

/** The browser scrolls by itself, over rows that were drawn while it had nothing else to do. */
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
  const { frame, first, last, above, below } = useDrawnRows(scroller, Math.ceil(items.length / numOfColumns));
  return (
    <ScrollView ref={scroller} {...scroll}>
      {header}
      <div ref={frame} style={{ ...cell, paddingTop: above, paddingBottom: below }}>
        {Array.from({ length: last - first }, (_, index) => {
          const start = (first + index) * numOfColumns;
          return (
            <Row
              key={keyOf(items[start]) ?? start}
              items={items}
              start={start}
              renderItem={renderItem as RowsProps<unknown>['renderItem']}
              numOfColumns={numOfColumns}
              columnWrapperStyle={columnWrapperStyle}
            />
          );
        })}
      </div>
      {items.length === 0 && empty}
      {footer}
      {onEndReached && items.length > 0 && <End key={items.length} scroller={scroller} onReached={onEndReached} />}
    </ScrollView>
  );
}

const keyOf = (item: unknown) => (item as { id?: string } | undefined)?.id;

type RowProps = Pick<RowsProps<unknown>, 'items' | 'renderItem' | 'numOfColumns' | 'columnWrapperStyle'> & {
  /** The place of its first item. */
  start: number;
};

/** Draws nothing anew when others come or go. */
const Row = memo(function Row({ items, start, renderItem, numOfColumns, columnWrapperStyle }: RowProps) {
  return (
    <div style={items.length === 1 ? cell : row}>
      {numOfColumns === 1 ? (
        renderItem({ item: items[start], index: start })
      ) : (
        <View style={[{ flexDirection: 'row' }, columnWrapperStyle]}>
          {items.slice(start, start + numOfColumns).map((item, column) => (
            <Fragment key={column}>{renderItem({ item, index: start + column })}</Fragment>
          ))}
        </View>
      )}
    </div>
  );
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
/** One of many is laid out and painted apart from the others; a whole screen may reach beyond itself. */
const row: CSSProperties = { ...cell, contain: 'layout paint style' };

({}) as typeof import('./Rows.web') satisfies typeof import('./Rows');
