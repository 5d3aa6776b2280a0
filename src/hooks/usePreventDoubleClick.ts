import { useState } from 'react';
import { wait } from '@/utils/delays';
import { useHaptic } from './useHaptic';

/** A press handler and the `disabled` flag to bind to the same control: it rests for a while after each press. */
export function usePreventDoubleClick(handler?: () => void, delay = 1000, haptic = true) {
  const [disabled, setDisabled] = useState(false);
  const { triggerHeavy } = useHaptic();
  return {
    disabled,
    onClick: () => {
      setDisabled(true);
      void wait(delay).then(() => setDisabled(false));
      if (haptic) void triggerHeavy();
      handler?.();
    },
  };
}
