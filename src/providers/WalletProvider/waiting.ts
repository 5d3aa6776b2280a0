import { useSyncExternalStore } from 'react';
import { BehaviorSubject, Subject } from 'rxjs';

/** How many payments and charges are waited for by whoever ordered them. */
const waiting = new BehaviorSubject(0);

/** The screen that stood busy over a payment shows how it has ended. */
export const endShown = new Subject<void>();

export const isPaying = () => waiting.value > 0;

/** Every payment and every charge goes through here: busy dialogs follow from it. */
export async function waitFor<Result>(payment: Promise<Result>): Promise<Result> {
  waiting.next(waiting.value + 1);
  try {
    return await payment;
  } finally {
    waiting.next(waiting.value - 1);
  }
}

function subscribe(listener: () => void) {
  const subscription = waiting.subscribe(listener);
  return () => subscription.unsubscribe();
}

export const useIsPaying = () => useSyncExternalStore(subscribe, isPaying);
