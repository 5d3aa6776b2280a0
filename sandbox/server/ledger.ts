import { randomUUID } from 'node:crypto';
import { recordsOf, wei } from './records';
import { refusal } from './refusal';
import { type Context, type Player, signedIn, type State, timestamp } from './state';

type Entry = {
  id: string;
  type: string;
  amount: bigint;
  /** Doesn't count as spendable yet. */
  locked: boolean;
  createdAt: string;
};

type Balance = 'rewards' | 'gaming';

const entry = (player: Player, type: string, amount: number): Entry => ({
  id: randomUUID(),
  type,
  amount: BigInt(wei(amount)),
  locked: false,
  createdAt: player.createdAt,
});

/** What moved the two balances that the server keeps for a player, newest first. A new player has something to spend. */
export const ledgerOf = recordsOf((player: Player): Record<Balance, Entry[]> => ({
  rewards: [entry(player, 'MintBonus', 500)],
  gaming: [entry(player, 'Deposit', 1000)],
}));

/** Forgets what was, and starts with this many coins. */
export function setBalance(player: Player, balance: Balance, amount: number) {
  ledgerOf(player)[balance] = [entry(player, balance === 'rewards' ? 'GameIterationReward' : 'Deposit', amount)];
}

const sum = (entries: Entry[]) => entries.reduce((total, { amount }) => total + amount, 0n);

export function balanceOf(player: Player, balance: Balance) {
  const entries = ledgerOf(player)[balance];
  const [total, locked] = [sum(entries), sum(entries.filter(entry => entry.locked))];
  return { total: String(total), available: String(total - locked), locked: String(locked) };
}

/** Adds to a balance, or takes from it: what isn't there can't be spent. */
export function enter(state: State, player: Player, balance: Balance, type: string, amount: bigint, locked = false) {
  if (amount < 0n && BigInt(balanceOf(player, balance).available) + amount < 0n) {
    throw refusal('VIRTUAL_WALLET_INSUFFICIENT_FUNDS');
  }
  ledgerOf(player)[balance].unshift({ id: randomUUID(), type, amount, locked, createdAt: timestamp(state) });
}

/** What a game takes from the player who asks, or gives. */
export const enterGaming = (context: Context, type: string, amount: bigint) =>
  enter(context.state, signedIn(context), 'gaming', type, amount);
