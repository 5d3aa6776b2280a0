import { useState } from 'react';
import { useOnOpen } from '@/hooks/useOnOpen';
import { walkSensors } from '@/platform/walkSensors';

const checkGlobalPermission = 5000;

/** Watches whether positions can still be found; `onProblem` is called once. */
export function useLocationProblem(onProblem: () => void) {
  const [isLocationProblem, setIsLocationProblem] = useState(false);
  useOnOpen(() => {
    const timer = setInterval(async () => {
      if (await walkSensors.hasPositions().catch(() => true)) return;
      clearInterval(timer);
      onProblem();
      setIsLocationProblem(true);
    }, checkGlobalPermission);
    return () => clearInterval(timer);
  });
  return isLocationProblem;
}
