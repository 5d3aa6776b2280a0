import Clouds from '@public/splash/clouds.svg';
import Flakes from '@public/splash/flakes.svg';
import Sheets from '@public/splash/sheets.svg';
import Splash from '@public/splash/splash.svg';
import SplashFull from '@public/splash/splashFull.svg';
import { useEffect, useEffectEvent } from 'react';

const pictures = { splash: Splash, splashFull: SplashFull, sheets: Sheets, clouds: Clouds, flakes: Flakes };

export type SplashPictureProps = {
  name: keyof typeof pictures;
  /** Called once the picture is there, or can't be had. */
  onLoad?: () => void;
};

/** Covers its frame. */
export function SplashPicture({ name, onLoad }: SplashPictureProps) {
  const Picture = pictures[name];
  const tell = useEffectEvent(() => onLoad?.());
  useEffect(() => tell(), [name]);
  return <Picture width="100%" height="100%" preserveAspectRatio="xMidYMid slice" />;
}
