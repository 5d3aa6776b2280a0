import { Subject } from 'rxjs';

/** A phone has one window; in tests, several share these. */
const stored = new Subject<string>();

/** Tells the app's windows that something new is stored under this name. */
export const tellStored = (name: string) => stored.next(name);

/** Answers how to stop listening. */
export function onStored(name: string, listener: () => void) {
  const subscription = stored.subscribe(told => {
    if (told === name) listener();
  });
  return () => subscription.unsubscribe();
}
