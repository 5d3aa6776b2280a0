import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { RUN } from '@/components/controls/Bar/Bar';
import { useSeen } from '@/hooks/useSeen';
import { stepsBetween } from './steps';

type Props = { children: string | number; style?: StyleProp<TextStyle> };

/** Tells how much of the run is over, until that is all. */
function onEachFrame(tell: (done: number) => void) {
  const start = performance.now();
  const draw = () => {
    const done = Math.min((performance.now() - start) / RUN, 1);
    if (done < 1) frame = requestAnimationFrame(draw);
    tell(done);
  };
  let frame = requestAnimationFrame(draw);
  return () => cancelAnimationFrame(frame);
}

/** A figure that runs from its old value to the new one. Screen readers hear none of those in between. */
export function Figure({ children, style }: Props) {
  const value = useSeen(String(children));
  const isStill = useReducedMotion();
  const [shown, setShown] = useState(value);
  const findSteps = useEffectEvent(() => (isStill ? undefined : stepsBetween(shown, value)));

  useEffect(() => {
    const steps = findSteps();
    if (!steps) return setShown(value);
    return onEachFrame(done => setShown(done < 1 ? steps(done * done * (3 - 2 * done)) : value));
  }, [value]);

  return (
    <Text aria-hidden={shown !== String(children) || undefined} style={style}>
      {shown}
    </Text>
  );
}
