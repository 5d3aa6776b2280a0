import { useEffect, useEffectEvent } from 'react';
import { loadingStatusesConfig } from '@/components/frame/UnityWrapper/runnerGame';
import { useTexts } from '@/i18n/useTexts';
import { LoadingBar } from '@/providers/AppLoadingProvider/LoadingBar';
import { isWeb } from '@/utils/env';

type Props = {
  /** From 0 to 1. */
  progress: number;
  /** Called when the bar is full. */
  onLoadingLineStop: () => void;
};

/** How far the game has loaded, and with what it is busy. */
export function LinearLoaderProgress({ progress, onLoadingLineStop }: Props) {
  const { t } = useTexts();
  const { status } = loadingStatusesConfig.find(({ count }) => count >= progress) ?? loadingStatusesConfig[0];
  const percent = Math.round(progress * 100);

  const stop = useEffectEvent(onLoadingLineStop);
  useEffect(() => {
    if (progress === 1) stop();
  }, [progress]);

  return (
    <LoadingBar
      text={`${t(`playToEarn.loadingStatuses.${status}`)} ${percent}%`}
      percent={percent}
      duration={isWeb ? 0 : 100}
    />
  );
}
