import { useEffect, useState } from 'react';
import { useTexts } from '@/i18n/useTexts';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { useKeys } from '@/providers/WalletProvider/WalletProvider';
import { useApollo } from '@/providers/ZlvApolloProvider/ZlvApolloProvider';
import { SplashScene } from './SplashScene';

const FADE_TIME = 500;
/** What the server needs longer for, it can't be reached for. */
const PATIENCE = 8000;

type Props = {
  isSplashScreenHidden: boolean;
  setIsSplashReady: (value: boolean) => void;
  setIsSplashAnimationComplete: (value: boolean) => void;
};

/** Lies over the app until the first screen is known; touches go through it. */
export function SplashState({ isSplashScreenHidden, setIsSplashReady, setIsSplashAnimationComplete }: Props) {
  const { t } = useTexts();
  const { isUpdateRequired, isFullMaintenance, isGlobalApolloError } = useApollo();
  const { isLoaded: isConfigLoaded } = useConfig();
  const { user, isLoaded: isPlayerLoaded } = useUser();
  const { isLoaded: isWalletLoaded, isWalletExpected } = useKeys();
  const [areLayersLoaded, setAreLayersLoaded] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);

  const isAppLoaded = isConfigLoaded && isPlayerLoaded && (isWalletLoaded || isWalletExpected || !user);
  if (isSplashScreenHidden && areLayersLoaded && isAppLoaded && !isLeaving) setIsLeaving(true);

  const isExplained = isUpdateRequired || isFullMaintenance || isGlobalApolloError !== null; // by a dialog
  const isWaiting = !isAppLoaded && !isExplained;
  const [isStuck, setIsStuck] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsStuck(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setIsStuck(false);
    };
  }, [isWaiting]);

  const notice = isStuck ? t('AppState.NoNetworkConnectionState.reconnecting') : undefined;

  useEffect(() => {
    if (!isLeaving) return;
    Console.log('[LOADING] The splash fades out');
    const timer = setTimeout(() => {
      Console.log('[LOADING] The splash has gone');
      setIsSplashAnimationComplete(true);
    }, FADE_TIME);
    return () => clearTimeout(timer);
  }, [isLeaving, setIsSplashAnimationComplete]);

  return (
    <SplashScene
      notice={notice}
      isNativeHidden={isSplashScreenHidden}
      isAppLoaded={isAppLoaded}
      isLeaving={isLeaving}
      fadeTime={FADE_TIME}
      onPicture={() => {
        Console.log('[LOADING] The splash picture shows');
        setIsSplashReady(true);
      }}
      onLayers={() => setAreLayersLoaded(true)}
    />
  );
}
