import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { LinearLoader } from './LinearLoader';
import type { SplashSceneProps } from './SplashScene';

/** When the page's own animation ends, in milliseconds after its start. */
const LAYERS_END = 2000;

const sinceStart = () => {
  const [page] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return performance.now() - (page?.responseEnd ?? 0);
};

const findScene = () => document.getElementById('splash')!;

/** The page itself shows and moves the pictures, see public/index.html: it has begun long before this. */
export function SplashScene({ isAppLoaded, isLeaving, notice, onPicture, onLayers }: SplashSceneProps) {
  const [startedAgo] = useState(sinceStart);
  const start = useEffectEvent(() => {
    onPicture();
    // A timer rather than the end of the animation, which a hidden page puts off.
    const timer = setTimeout(onLayers, Math.max(0, LAYERS_END - startedAgo));
    return () => {
      clearTimeout(timer);
      findScene().remove();
    };
  });
  useEffect(() => start(), []);
  const look = useEffectEvent(() => {
    if (sinceStart() >= LAYERS_END) onLayers();
  });
  useLayoutEffect(() => look(), [isAppLoaded]); // the app's start can hold the timer up
  useEffect(() => {
    if (isLeaving) findScene().style.opacity = '0';
  }, [isLeaving]);
  useEffect(() => findScene().setAttribute('aria-hidden', String(!notice)), [notice]);

  return createPortal(<LinearLoader startedAgo={startedAgo} notice={notice} />, findScene());
}

({}) as typeof import('./SplashScene.web') satisfies typeof import('./SplashScene');
