import { useEffect, useState } from 'react';
import { useTexts } from '@/i18n/useTexts';
import { LoadingBar } from './LoadingBar';

const FINISH = 100;
/** Per step of the bar, in milliseconds. */
const INTERVAL = 5;
/** The app is starting meanwhile: several steps are drawn as one. */
const STEPS = 20;

type Props = {
  /** Milliseconds since the page has begun, and the bar with it. */
  startedAgo: number;
  /** Takes the place of the count. */
  notice?: string;
};

export function LinearLoader({ startedAgo, notice }: Props) {
  const { t } = useTexts();
  const [count, setCount] = useState(Math.min(Math.round(startedAgo / INTERVAL), FINISH));

  useEffect(() => {
    if (count >= FINISH) return;
    const timer = setTimeout(() => setCount(Math.min(count + STEPS, FINISH)), STEPS * INTERVAL);
    return () => clearTimeout(timer);
  }, [count]);

  return <LoadingBar text={notice ?? `${t('general.loading')} ${count}%`} percent={count} />;
}
