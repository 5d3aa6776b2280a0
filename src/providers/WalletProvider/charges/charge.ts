import type { Confirmed, PaymentOption } from '@/utils/prices';
import type { Gain, Held, Holdings } from './holdings';

type Price = Pick<PaymentOption, 'token' | 'amountWei'>;

/** Something that the server sells for a balance that it holds. */
export type Charge<Answer, Item = void> = {
  /** Names what is bought, and says where it shows. */
  holdings: Holdings<Item>;
  /** What the player reads when it ends unseen; what has no title shows by itself. */
  title?: string;
  /** What is bought shows by itself all the same: only that nothing was is told. */
  showsItself?: boolean;
  /** By how much a number grows; 1 if absent. */
  gain?: bigint;
  /**
   * For what nobody wants twice: all that has come since then is it, whichever press has brought it. Without this, an
   * earlier purchase is never the answer to a new press: the player is told of it, and decides anew.
   */
  since?: Held<unknown>;
  /** What the player has confirmed, and what it costs now; null when the request itself names the amount. */
  price: { confirmed: Confirmed; ask: () => Promise<Price | undefined> } | null;
  /** Asks the server, which takes the money and answers. */
  send: () => Promise<Answer>;
  /** What takes the place of a lost answer. */
  answerWith: (gain: Gain<Item>) => Answer;
  /** The request only prepares a payment on the chain: what can't be found hasn't cost anything. */
  isPreparation?: boolean;
  /** What hasn't been done after so many ms won't be; two minutes if absent. */
  workMs?: number;
  /** Whoever waits does so until it's known how it ended. */
  isPatient?: boolean;
  /** Only the screen that reveals it may tell of it. */
  isSecret?: boolean;
};
