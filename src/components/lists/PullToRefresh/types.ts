import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type PullToRefreshProps<Item> = {
  renderItem?: (info: { item: Item; index: number }) => ReactNode;
  /** Without a list, `renderItem` draws the whole content of the screen, once. */
  renderData?: readonly Item[] | null;
  /** New items don't move the one that is being read. */
  isSteady?: boolean;
  onRefresh?: () => unknown;
  refreshing?: boolean;
  canRefresh?: boolean;
  textLoading?: string;
  textPulling?: string;
  textReleasing?: string;
  /** Lets a tap through to the control that it hits while the keyboard shows. */
  keyboardDismiss?: boolean;
  HeaderComponent?: ReactElement | null;
  FooterComponent?: ReactElement | null;
  /** Stands in place of the items when there are none. */
  EmptyComponent?: ReactElement | null;
  /** On a desktop, the empty state takes the footer's place too. */
  shouldUseEmptyComponentInFooter?: boolean;
  /** The first page is on its way, or one for another filter. */
  contentLoading?: boolean;
  /** Keeps the room of what is awaited, in place of the usual sign. */
  AwaitedComponent?: ReactElement;
  /** A further page is on its way. */
  loadMore?: boolean;
  /** There is a further page; a desktop then offers to load it. */
  canLoadMore?: boolean;
  onReachEnd?: () => unknown;
  numOfColumns?: number;
  columnWrapperStyle?: StyleProp<ViewStyle>;
  /** Pushes the items out of sight. */
  moveItemFromScreen?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** How much of its lower end something covers: on a desktop, what takes the focus comes out from under it. */
  coveredHeight?: number;
};

export type ListProps<Item> = Omit<PullToRefreshProps<Item>, 'renderData' | 'renderItem'> & {
  /** See `ListTop`. */
  top: ReactNode;
  items: readonly Item[];
  renderItem: NonNullable<PullToRefreshProps<Item>['renderItem']>;
};
