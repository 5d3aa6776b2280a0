import { isIOS } from './env';
import { settle } from './settling';

let gone: Promise<unknown> = Promise.resolve();

/**
 * Asks a page of the phone's own that lies over the game, such as its photos. iPhones answer while it still closes. A
 * dialog that closes under it stays over the whole game: empty, unseen, and in the way of every press.
 */
export function fromSystemPage<Answer>(page: Promise<Answer>): Promise<Answer> {
  if (!isIOS) return page;
  const answer = page.finally(settle);
  gone = answer.catch(() => {});
  return answer;
}

/** For what leads the player elsewhere from outside of the game, and closes the dialogs there. */
export const systemPageGone = () => gone;
