import { type ReactElement, type ReactNode, useState } from 'react';
import { FlatList, type ScrollViewProps, type StyleProp, type ViewStyle, type ViewToken } from 'react-native';
import { useSteadyItems } from './useSteadyItems';

export type RowsProps<Item> = Omit<ScrollViewProps, 'children'> & {
  items: readonly Item[];
  isSteady?: boolean;
  renderItem: (info: { item: Item; index: number }) => ReactNode;
  numOfColumns: number;
  columnWrapperStyle?: StyleProp<ViewStyle>;
  header: ReactElement;
  /** In place of the rows, when there are none. */
  empty: ReactElement | null | undefined;
  footer: ReactElement | null | undefined;
  /** Stands below the list as long as the player waits for more of it. */
  awaited?: ReactNode;
  onEndReached?: () => unknown;
};

/** A scrolling list of any length: only the rows near the screen are drawn. */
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
  onScroll,
  ...scroll
}: RowsProps<Item>) {
  const [sight] = useState(() => {
    const seen = { place: 0 };
    // The list takes no other function later.
    const follow = ({ viewableItems: [first] }: { viewableItems: ViewToken[] }) => {
      seen.place = first?.index ?? 0;
    };
    return { seen, follow };
  });
  const { items, showAll } = useSteadyItems(all, isSteady, () => sight.seen.place);
  return (
    <>
      <FlatList
        scrollEventThrottle={16}
        {...scroll}
        onScroll={event => {
          if (event.nativeEvent.contentOffset.y <= 0) showAll();
          onScroll?.(event);
        }}
        onViewableItemsChanged={sight.follow}
        key={numOfColumns}
        data={items}
        renderItem={({ item, index }) => <>{renderItem({ item, index })}</>}
        numColumns={numOfColumns}
        columnWrapperStyle={numOfColumns > 1 ? columnWrapperStyle : undefined}
        onEndReachedThreshold={0.1}
        removeClippedSubviews={false}
        ListHeaderComponent={header}
        ListEmptyComponent={empty}
        ListFooterComponent={footer}
      />
      {awaited}
    </>
  );
}
