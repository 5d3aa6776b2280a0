import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { ErrorReporting } from '@/platform/errorReporting';
import { loadFonts } from '@/theme/fonts';
import { wait } from '@/utils/delays';

const PATIENCE = 3000;

type AppLoadingContextValue = {
  /** Texts can be drawn: the fonts are there, or can't be had. */
  isAppReady: boolean;
  /** The splash has gone: from now on, prompts may open by themselves. */
  isSplashAnimationComplete: boolean;
};

const AppLoadingContext = createContext<AppLoadingContextValue | undefined>(undefined);

export function useAppLoading(): AppLoadingContextValue {
  const value = useContext(AppLoadingContext);
  if (!value) throw new Error('useAppLoading must be within AppLoadingProvider');
  return value;
}

const report = (failure: unknown) => {
  Console.error('[LOADING]', failure);
  ErrorReporting.report(failure);
};

export function AppLoadingProvider({ children }: { children: ReactNode }) {
  const [isAppReady, setIsAppReady] = useState(false);

  useEffect(() => {
    // The app starts without a font that fails, or takes too long.
    Promise.race([loadFonts(), wait(PATIENCE)])
      .catch(report)
      .then(() => setIsAppReady(true));
  }, []);

  return (
    <AppLoadingContext value={{ isAppReady, isSplashAnimationComplete: isAppReady }}>
      {isAppReady && children}
    </AppLoadingContext>
  );
}
