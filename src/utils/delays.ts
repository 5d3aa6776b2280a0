import { isIOS } from './env';

export const wait = (milliseconds = 1500) => new Promise<void>(resolve => setTimeout(resolve, milliseconds));

/** Until nothing else is at work, or for so many ms. */
export const idle = (milliseconds: number) =>
  new Promise<unknown>(resolve => {
    if (typeof requestIdleCallback === 'function') requestIdleCallback(resolve, { timeout: milliseconds });
    else setTimeout(resolve, 50); // Safari
  });

/** What was asked for, or nothing when it takes longer. */
export function within<Value>(milliseconds: number, asked: Promise<Value>): Promise<Value | undefined> {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<undefined>(resolve => {
    timer = setTimeout(() => resolve(undefined), milliseconds);
  });
  return Promise.race([asked, end]).finally(() => clearTimeout(timer));
}

/** Does the same for each item, a few at a time; the first failure ends it. */
export async function mapByFew<Item, Result>(
  items: Item[],
  work: (item: Item) => Promise<Result>,
  few = 6,
): Promise<Result[]> {
  const results: Result[] = [];
  let next = 0;
  async function goOn() {
    while (next < items.length) {
      const index = next++;
      results[index] = await work(items[index]!);
    }
  }
  try {
    await Promise.all(Array.from({ length: few }, goOn));
  } finally {
    next = items.length;
  }
  return results;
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
