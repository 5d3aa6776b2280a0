import * as SplashScreen from 'expo-splash-screen';
import { createContext, type ReactNode, useContext, useEffect, useLayoutEffect, useState } from 'react';
import { ErrorReporting } from '@/platform/errorReporting';
import { loadFonts } from '@/theme/fonts';
import { wait } from '@/utils/delays';
import { isWeb } from '@/utils/env';
import { inTurn } from '@/utils/inTurn';
import { SplashState } from './SplashState';

const PATIENCE = 3000;

type AppLoadingContextValue = {
  /** Texts can be drawn: the fonts are there, or can't be had. */
  isAppReady: boolean;
  isSplashReady: boolean;
  isSplashScreenHidden: boolean;
  /** The splash has gone: from now on, prompts may open by themselves. */
  isSplashAnimationComplete: boolean;
};

export const AppLoadingContext = createContext<AppLoadingContextValue | undefined>(undefined);

export function useAppLoading(): AppLoadingContextValue {
  const value = useContext(AppLoadingContext);
  if (!value) throw new Error('useAppLoading must be within AppLoadingProvider');
  return value;
}

SplashScreen.preventAutoHideAsync().catch(error => Console.error('[LOADING] The native splash goes by itself:', error));

const report = (failure: unknown) => {
  Console.error('[LOADING]', failure);
  ErrorReporting.report(failure);
};

export function AppLoadingProvider({ children }: { children: ReactNode }) {
  const [isAppReady, setIsAppReady] = useState(isWeb); // a browser draws a text anew when its font comes
  const [isSplashReady, setIsSplashReady] = useState(false);
  const [isSplashScreenHidden, setIsSplashScreenHidden] = useState(false);
  const [isSplashAnimationComplete, setIsSplashAnimationComplete] = useState(false);

  // Before anything is laid out: a browser would do that again.
  useLayoutEffect(() => {
    // The app starts without a font that fails, or takes too long.
    Promise.race([loadFonts(), wait(PATIENCE)])
      .catch(report)
      .then(() => setIsAppReady(true));
  }, []);

  useEffect(() => {
    if (!isAppReady || !isSplashReady) return;
    SplashScreen.hideAsync()
      .catch(report)
      .then(() => setIsSplashScreenHidden(true));
  }, [isAppReady, isSplashReady]);

  useEffect(() => {
    if (!isSplashAnimationComplete) return;
    // A large piece: the screens that the player may open come before it.
    const timer = setTimeout(() => void inTurn(async () => ErrorReporting.afterStart()), PATIENCE);
    return () => clearTimeout(timer);
  }, [isSplashAnimationComplete]);

  return (
    <AppLoadingContext value={{ isAppReady, isSplashReady, isSplashScreenHidden, isSplashAnimationComplete }}>
      {isAppReady && children}
      {!isSplashAnimationComplete && (
        <SplashState
          isSplashScreenHidden={isSplashScreenHidden}
          setIsSplashReady={setIsSplashReady}
          setIsSplashAnimationComplete={setIsSplashAnimationComplete}
        />
      )}
    </AppLoadingContext>
  );
}
