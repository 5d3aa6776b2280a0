import { isWeb } from './env';

/** Between two looks at the clock, a phone in the pocket sleeps no longer. A browser doesn't sleep while it is seen. */
const SLEEP = isWeb ? 0 : 300_000;

/**
 * Tells how many milliseconds have passed, also when the device's clock is set meanwhile. The one that can't be set may
 * rest while the phone sleeps.
 */
export function createSteadyClock(): () => number {
  let passed = 0;
  let [date, steady] = [Date.now(), performance.now()];
  return () => {
    const [newDate, newSteady] = [Date.now(), performance.now()];
    const awake = newSteady - steady;
    const asleep = newDate - date - awake;
    passed += asleep > 0 && asleep <= SLEEP ? awake + asleep : awake;
    [date, steady] = [newDate, newSteady];
    return passed;
  };
}
