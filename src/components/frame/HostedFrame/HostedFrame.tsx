import { useState } from 'react';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { HostedPage, type HostedPageProps } from '@/platform/hostedPage';

type Props = Pick<HostedPageProps, 'uri' | 'title' | 'isFixed'> & {
  /** Its place has room for a line only. */
  isSmall?: boolean;
};

/** A page of another site that the player only looks at, and can load again when it fails. */
export function HostedFrame({ isSmall = false, ...page }: Props) {
  const [isFailed, setIsFailed] = useState(false);
  if (isFailed) return <LoadFailed isSmall={isSmall} fullPage={!isSmall} onRetry={() => setIsFailed(false)} />;
  return <HostedPage {...page} onError={() => setIsFailed(true)} />;
}
