import type { ReactElement, ReactNode } from 'react';
import { FlatList, type ScrollViewProps, type StyleProp, type ViewStyle } from 'react-native';

export type RowsProps<Item> = Omit<ScrollViewProps, 'children'> & {
  items: readonly Item[];
  renderItem: (info: { item: Item; index: number }) => ReactNode;
  numOfColumns: number;
  columnWrapperStyle?: StyleProp<ViewStyle>;
  header: ReactElement;
  /** In place of the rows, when there are none. */
  empty: ReactElement | null | undefined;
  footer: ReactElement | null | undefined;
  onEndReached?: () => unknown;
};

/** A scrolling list of any length: only the rows near the screen are drawn. */
export function Rows<Item>({
  items,
  renderItem,
  numOfColumns,
  columnWrapperStyle,
  header,
  empty,
  footer,
  ...scroll
}: RowsProps<Item>) {
  return (
    <FlatList
      {...scroll}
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
  );
}
