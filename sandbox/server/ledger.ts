import { randomUUID } from 'node:crypto';
import { recordsOf, wei } from './records';
import { refusal } from './refusal';
import { type Context, type Player, signedIn, type State, timestamp } from './state';
import type { Api } from './types';

export type Entry = {
  id: string;
  type: string;
  amount: bigint;
  /** Doesn't count as spendable yet. */
  locked: boolean;
  /** The part of a locked amount that does. */
  unlocked?: bigint;
  createdAt: string;
};

/** What is to have moved a balance, in coins; below zero if it has left it. */
export type EntrySeed = {
  type: string;
  amount: number;
  /** Makes it a locked reward, of which this much is free by now. */
  unlocked?: number;
  createdAt?: string;
};

type Balance = 'rewards' | 'gaming';

const entry = (
  player: Player,
  type: string,
  amount: number,
  { unlocked, createdAt = player.createdAt }: Partial<EntrySeed> = {},
): Entry => ({
  id: randomUUID(),
  type,
  amount: BigInt(wei(amount)),
  locked: unlocked !== undefined,
  unlocked: unlocked === undefined ? undefined : BigInt(wei(unlocked)),
  createdAt,
});

/** What moved the two balances that the server keeps for a player, newest first. A new player has something to spend. */
export const ledgerOf = recordsOf((player: Player): Record<Balance, Entry[]> => ({
  rewards: [entry(player, 'MintBonus', 500)],
  gaming: [entry(player, 'Deposit', 1000)],
}));

/** Forgets what was, and starts with this many coins, or with this history, newest first. */
export function setBalance(player: Player, balance: Balance, content: number | EntrySeed[]) {
  const type = balance === 'rewards' ? 'GameIterationReward' : 'Deposit';
  const seeds = typeof content === 'number' ? [{ type, amount: content }] : content;
  ledgerOf(player)[balance] = seeds.map(seed => entry(player, seed.type, seed.amount, seed));
}

const sum = (amounts: bigint[]) => amounts.reduce((total, amount) => total + amount, 0n);

export function balanceOf(player: Player, balance: Balance) {
  const entries = ledgerOf(player)[balance];
  const total = sum(entries.map(({ amount }) => amount));
  const locked = sum(entries.map(({ amount, locked, unlocked = 0n }) => (locked ? amount - unlocked : 0n)));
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
export const enterGaming = (context: Context, type: Api<'ZlvWalletTransactionType'>, amount: bigint) =>
  enter(context.state, signedIn(context), 'gaming', type, amount);
