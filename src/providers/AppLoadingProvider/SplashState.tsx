import { useEffect, useState } from 'react';
import Animated from 'react-native-reanimated';
import { useTexts } from '@/i18n/useTexts';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { useWallet } from '@/providers/WalletProvider/WalletProvider';
import { stylesAbsoluteFullImage } from '@/theme/styles';
import { isWeb } from '@/utils/env';
import { ImageLoader } from './ImageLoader';
import { LinearLoader } from './LinearLoader';
import { LoadingBar } from './LoadingBar';
import { SplashPicture } from './SplashPicture';

const LAYER_TIME = 1500;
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
  const { isLoaded: isConfigLoaded } = useConfig();
  const { user, isLoaded: isPlayerLoaded } = useUser();
  const { isLoaded: isWalletLoaded } = useWallet();
  const [areLayersAllowed, setAreLayersAllowed] = useState(!isWeb);
  const [areLayersLoaded, setAreLayersLoaded] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);

  const isAppLoaded = isConfigLoaded && isPlayerLoaded && (isWalletLoaded || !user);
  if (isSplashScreenHidden && areLayersLoaded && isAppLoaded && !isLeaving) setIsLeaving(true);

  const [isStuck, setIsStuck] = useState(false);
  useEffect(() => {
    if (isAppLoaded) return;
    const timer = setTimeout(() => setIsStuck(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setIsStuck(false);
    };
  }, [isAppLoaded]);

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
    <Animated.View
      testID="splash"
      aria-hidden={!isStuck}
      style={[
        stylesAbsoluteFullImage(),
        isWeb && inWindow,
        {
          pointerEvents: 'none',
          opacity: isLeaving ? 0 : 1,
          transitionProperty: 'opacity',
          transitionDuration: FADE_TIME,
        },
      ]}
    >
      <SplashPicture
        name="splash"
        onLoad={() => {
          Console.log('[LOADING] The splash picture shows');
          setIsSplashReady(true);
        }}
      />
      {isSplashScreenHidden && areLayersAllowed && (
        <>
          <ImageLoader name="sheets" duration={LAYER_TIME} />
          <ImageLoader name="clouds" duration={LAYER_TIME} />
          <ImageLoader name="flakes" duration={LAYER_TIME} onLoadEnd={() => setAreLayersLoaded(true)} />
        </>
      )}
      {isWeb ? (
        <LinearLoader
          fasterLoad={isSplashScreenHidden}
          notice={notice}
          onLoadingLineStop={() => setAreLayersAllowed(true)}
        />
      ) : (
        notice && <LoadingBar text={notice} percent={100} />
      )}
    </Animated.View>
  );
}

/** The app is a column in a wide browser window; the splash fills the window. */
const inWindow = { position: 'fixed' as 'absolute' };
