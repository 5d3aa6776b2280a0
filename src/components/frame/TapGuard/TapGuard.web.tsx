import type { MouseEvent, ReactNode } from 'react';
import { useSecondTap } from './useSecondTap';

export function TapGuard({ children }: { children: ReactNode }) {
  const isSecondTap = useSecondTap();
  const onClick = (event: MouseEvent) => {
    const isByKey = event.detail === 0;
    if (!isByKey && isSecondTap(event.clientX, event.clientY)) event.stopPropagation();
  };
  return (
    <div style={{ display: 'contents' }} onClickCapture={onClick}>
      {children}
    </div>
  );
}

({}) as typeof import('./TapGuard.web') satisfies typeof import('./TapGuard');
