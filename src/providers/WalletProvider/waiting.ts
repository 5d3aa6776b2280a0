import { useContext, useSyncExternalStore } from 'react';
import { BehaviorSubject, Subject } from 'rxjs';
import { OuterScreen } from '@/navigation/OuterScreen';
import { stayOnRelease } from '@/platform/newRelease';

/** The screens that wait for a payment or a charge, one entry for each; undefined for those of no screen. */
const waiting = new BehaviorSubject<readonly (string | undefined)[]>([]);
waiting.subscribe(screens => stayOnRelease(screens.length > 0));

/**
 * How many busy dialogs stand over a payment, or over what comes between its end and the success screen, and how many
 * games run that a notice would disturb.
 */
let showing = 0;
export const isShowing = () => showing > 0;

/** The screen that stood busy over a payment shows how it has ended. */
const shown = new Subject<string | undefined>();
export const onShown = (listener: (screen: string | undefined) => void) => shown.subscribe(listener);

/** Called when such a dialog or game opens; answers what to call when it closes. */
export function startShowing(screen: string | undefined) {
  showing++;
  return () => {
    showing--;
    if (!isPaying(screen)) shown.next(screen);
  };
}

/** Every payment and every charge goes through here: the busy dialogs of its screen follow from it. */
export async function waitFor<Result>(payment: Promise<Result>, screen: string | undefined): Promise<Result> {
  waiting.next([...waiting.value, screen]);
  try {
    return await payment;
  } finally {
    const place = waiting.value.indexOf(screen);
    waiting.next(waiting.value.filter((_, index) => index !== place));
  }
}

/** Nobody knows whom a payment of no screen keeps waiting: everybody, then. */
const isPaying = (screen: string | undefined) =>
  waiting.value.some(entry => entry === screen || entry === undefined || screen === undefined);

function subscribe(listener: () => void) {
  const subscription = waiting.subscribe(listener);
  return () => subscription.unsubscribe();
}

/** Whether the player waits on this screen for a payment or a charge. */
export function useIsPaying() {
  const screen = useContext(OuterScreen);
  return useSyncExternalStore(subscribe, () => isPaying(screen));
}
