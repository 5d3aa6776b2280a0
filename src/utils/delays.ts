import { isIOS } from './env';

export const wait = (milliseconds = 1500) => new Promise<void>(resolve => setTimeout(resolve, milliseconds));

/** What was asked for, or nothing when it takes longer. */
export function within<Value>(milliseconds: number, asked: Promise<Value>): Promise<Value | undefined> {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<undefined>(resolve => {
    timer = setTimeout(() => resolve(undefined), milliseconds);
  });
  return Promise.race([asked, end]).finally(() => clearTimeout(timer));
}

// Pauses between two steps of the interface, mostly for a sheet, a dialog or the keyboard to close.
export const waitForNavigation = () => wait(500);
export const waitForModal = () => wait(1000);
export const waitForToast = () => wait(isIOS ? 0 : 1000);
export const waitWallet = () => wait(800);
export const waitForDeepLink = () => wait(1000);
export const waitForClick = () => wait(600);
export const waitForShare = () => wait(600);
export const waitForNotification = () => wait(1500);
