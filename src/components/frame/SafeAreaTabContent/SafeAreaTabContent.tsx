import type { ReactNode } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

/** Keeps clear of the left and right edges only: bars above and below see to theirs. */
export function SafeAreaTabContent({ children }: { children?: ReactNode }) {
  return (
    <SafeAreaView edges={['left', 'right']} style={{ flex: 1 }}>
      {children}
    </SafeAreaView>
  );
}
