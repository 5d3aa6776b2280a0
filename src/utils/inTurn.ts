import { idle, within } from './delays';

/** How long something may keep the others waiting, in ms. */
const PATIENCE = 10_000;

let last: Promise<unknown> = Promise.resolve();
let wish: Promise<unknown> = Promise.resolve();

/**
 * Fetches what nobody waits for yet: one thing after the other, when nothing else is at work, and nothing while a
 * player's wish is on its way.
 */
export function inTurn<Value>(fetch: () => Promise<Value>): Promise<Value> {
  const fetched = last
    .then(() => idle(PATIENCE))
    .then(() => wish)
    .then(fetch);
  last = within(
    PATIENCE,
    fetched.catch(() => {}),
  );
  return fetched;
}

/** Leaves the line to what a player waits for. */
export function goesFirst(awaited: Promise<unknown>) {
  wish = within(PATIENCE, Promise.allSettled([wish, awaited]));
}
