import type { ApolloClient } from '@apollo/client';
import type { WalletContextValue } from '../types';

export type LookTools = { client: ApolloClient; wallet: Pick<WalletContextValue, 'getUserMysteryBoxes'> };

/** What a player has of a kind: one number that only grows, or things that have ids. */
export type Held<Item> = bigint | readonly (Item & { id: string })[];

/** Where it shows what a balance has bought. */
export type Holdings<Item> = {
  /** Names the purchase, too: "tickets 17". */
  id: string;
  look: (tools: LookTools) => Promise<Held<Item>>;
};

type Look<Of, Item> = (tools: LookTools, of: Of) => Promise<bigint> | Promise<readonly (Item & { id: string })[]>;

/**
 * Says where to look for what is bought: past the cache, and only at what is the player's own.
 *
 *     const tickets = defineHoldings('tickets', async ({ client }, gameId: string) => {
 *       const { luckyStrikeUserTickets } = await fetchRecord(client, GET_LUCKY_STRIKE_USER_TICKETS, { gameId });
 *       return BigInt(luckyStrikeUserTickets.length);
 *     });
 *     const spins = defineHoldings('spins', async ({ client }) => (await fetchRecord(…)).quantumSpinGameHistory.items);
 *
 * `tickets(game.id)` and `spins()` are then the holdings of one purchase, and its name.
 */
export const defineHoldings =
  <Of extends string | void = void, Item = void>(name: string, look: Look<Of, Item>) =>
  (of: Of): Holdings<Item> => ({
    id: of === undefined ? name : `${name} ${of}`,
    look: tools => look(tools, of),
  });

/** What has come to the holdings: the new thing, or true for a number that has grown by at least the amount. */
export function findGain<Item>(
  now: Held<Item>,
  before: Held<unknown> | string,
  amount = 1n,
): (Item & { id: string }) | true | undefined {
  if (typeof now === 'bigint') return now - BigInt(String(before)) >= amount || undefined;
  const known = before as readonly { id: string }[];
  return now.find(({ id }) => !known.some(other => other.id === id));
}
