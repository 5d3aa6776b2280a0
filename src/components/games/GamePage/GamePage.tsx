import type { ComponentProps, ReactNode } from 'react';
import { Page } from '@/components/frame/Page/Page';
import { ListTop } from '@/components/lists/PullToRefresh/ListTop';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';

type Props = Pick<ComponentProps<typeof Page>, 'style'> & {
  /** Its `GamesNavigation`, with the tabs. */
  header: ReactNode;
  /** A `List`, or another `PullToRefresh`. */
  children: ReactNode;
};

/** The frame of a game's main screens. In a low window the header would leave no room: it scrolls away with the list. */
export function GamePage({ header, children, style }: Props) {
  const { isLowWindow } = useDimensions();
  return (
    <Page style={style}>
      {!isLowWindow && header}
      <ListTop value={isLowWindow ? header : null}>{children}</ListTop>
    </Page>
  );
}
