import { useEffect, useState } from 'react';
import { useTexts } from '@/i18n/useTexts';
import { LoadingBar } from './LoadingBar';

type Props = {
  /** Hurries to the finish. */
  fasterLoad: boolean;
  onLoadingLineStop: () => void;
  onRestart?: () => void;
  finishCount?: number;
  stopCount?: number;
  ordinaryInterval?: number;
  fasterInterval?: number;
};

const MIN_TIME = 100;

/** Counts slowly while nobody knows how long it takes, and waits short of the finish until it is told to hurry. */
export function LinearLoader({
  fasterLoad,
  onLoadingLineStop,
  onRestart,
  finishCount = 100,
  stopCount = 80,
  ordinaryInterval = 200,
  fasterInterval = 5,
}: Props) {
  const { t } = useTexts();
  const [count, setCount] = useState(0);
  const isWaiting = !fasterLoad && count >= stopCount;
  const isFinished = count >= finishCount;

  useEffect(() => {
    if (isWaiting) onRestart?.();
    else if (isFinished) onLoadingLineStop();
    if (isWaiting || isFinished) return;
    // The app is starting meanwhile: several fast steps are drawn as one.
    const interval = fasterLoad ? fasterInterval : ordinaryInterval;
    const steps = Math.max(1, Math.round(MIN_TIME / interval));
    const timer = setInterval(() => setCount(before => Math.min(before + steps, finishCount)), interval * steps);
    return () => clearInterval(timer);
  }, [isWaiting, isFinished, fasterLoad]);

  return <LoadingBar text={`${t('general.loading')} ${count}%`} percent={count} />;
}
