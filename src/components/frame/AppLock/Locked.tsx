import { type ReactNode, useState } from 'react';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnOpen } from '@/hooks/useOnOpen';
import { ROUTES } from '@/navigation/routes';
import { lockVisit } from './lockVisit';
import { useLocalAuthentication } from './useLocalAuthentication';

/** Shows a screen only to who passed the lock, also when a link or a reload leads straight to it. */
export function Locked({ children }: { children: ReactNode }) {
  const { canGoBack, goBack, navigate } = useNavigation();
  const [wasPassed] = useState(lockVisit.isPassed);
  const { isAuth, localAuth, renderPassCodeCheck } = useLocalAuthentication(() =>
    canGoBack() ? goBack() : navigate(ROUTES.MAIN),
  );

  useOnOpen(() => {
    if (!wasPassed) void localAuth();
  });

  return wasPassed || isAuth ? children : renderPassCodeCheck();
}
