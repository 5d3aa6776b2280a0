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
    const timer = setInterval(
      () => setCount(before => Math.min(before + 1, finishCount)),
      fasterLoad ? fasterInterval : ordinaryInterval,
    );
    return () => clearInterval(timer);
  }, [isWaiting, isFinished, fasterLoad]);

  return <LoadingBar text={`${t('general.loading')} ${count}%`} percent={count} />;
}
