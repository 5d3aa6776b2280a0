import type { ReactNode } from 'react';
import { FullWindowOverlay } from 'react-native-screens';

/** Native modal screens would cover a toast. */
export const AboveAll = ({ children }: { children: ReactNode }) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>
);

({}) as typeof import('./AboveAll.ios') satisfies typeof import('./AboveAll');
