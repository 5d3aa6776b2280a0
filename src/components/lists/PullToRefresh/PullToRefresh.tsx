import { useContext } from 'react';
import { useTexts } from '@/i18n/useTexts';
import { isDesktop } from '@/utils/env';
import { DesktopList } from './DesktopList';
import { ListTop } from './ListTop';
import { PhoneList } from './PhoneList';
import type { PullToRefreshProps } from './types';

const WHOLE_SCREEN = [' '];

/** The scrolling part of a screen: a list that can be reloaded and has further pages, or one block as tall as it likes. */
export function PullToRefresh<Item = string>({
  renderItem = () => null,
  renderData = WHOLE_SCREEN as unknown as Item[],
  textLoading,
  textPulling,
  textReleasing,
  ...props
}: PullToRefreshProps<Item>) {
  const { t } = useTexts();
  const top = useContext(ListTop);
  const list = { ...props, top, renderItem, items: renderData ?? [] };
  if (isDesktop) return <DesktopList {...list} />;
  return (
    <PhoneList
      {...list}
      textLoading={textLoading ?? t('pullToRefresh.loading')}
      textPulling={textPulling ?? t('pullToRefresh.pulling')}
      textReleasing={textReleasing ?? t('pullToRefresh.releasing')}
    />
  );
}
