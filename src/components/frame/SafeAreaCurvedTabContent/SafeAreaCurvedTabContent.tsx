import type { ReactNode } from 'react';
import { Page } from '@/components/frame/Page/Page';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';

/** The frame of a screen in the main tab bar, which lies over the lower edge of its tabs. */
export function SafeAreaCurvedTabContent({ children }: { children?: ReactNode }) {
  const { safeBottom } = useDimensions(); // never 0 in the browser
  return <Page style={{ paddingBottom: safeBottom ? 75 : 55 }}>{children}</Page>;
}
