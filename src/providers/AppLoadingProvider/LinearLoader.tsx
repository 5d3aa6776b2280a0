import { useEffect, useEffectEvent, useState } from 'react';
import { useTexts } from '@/i18n/useTexts';
import { LoadingBar } from './LoadingBar';

const FINISH = 100;
/** Waits here until it is told to hurry. */
const STOP = 80;
const INTERVAL = 200;
const FAST_INTERVAL = 5;
const MIN_TIME = 100;

type Props = {
  /** Hurries to the finish. */
  fasterLoad: boolean;
  /** Takes the place of the count. */
  notice?: string;
  onLoadingLineStop: () => void;
};

/** Counts slowly while nobody knows how long it takes. */
export function LinearLoader({ fasterLoad, notice, onLoadingLineStop }: Props) {
  const { t } = useTexts();
  const [count, setCount] = useState(0);
  const isWaiting = !fasterLoad && count >= STOP;
  const isFinished = count >= FINISH;

  const finish = useEffectEvent(onLoadingLineStop);
  useEffect(() => {
    if (isFinished) finish();
    if (isWaiting || isFinished) return;
    // The app is starting meanwhile: several fast steps are drawn as one.
    const interval = fasterLoad ? FAST_INTERVAL : INTERVAL;
    const steps = Math.max(1, Math.round(MIN_TIME / interval));
    const timer = setInterval(() => setCount(before => Math.min(before + steps, FINISH)), interval * steps);
    return () => clearInterval(timer);
  }, [isWaiting, isFinished, fasterLoad]);

  return <LoadingBar text={notice ?? `${t('general.loading')} ${count}%`} percent={count} />;
}
