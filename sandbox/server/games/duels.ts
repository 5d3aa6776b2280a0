import { enterGaming } from '../ledger';
import { many, wei } from '../records';
import { refusal } from '../refusal';
import { type Context, type State, timestamp } from '../state';
import type { Api } from '../types';

export type OrderedPaging = { paginationInput: Api<'MysteryLikesAvailableGamePaginationInput'> };

export type Offer = {
  id: string;
  zlvAmountWei: string;
  createdAt: string;
};

export function ordered<Game extends Offer>(games: Game[], order: Api<'ActiveGamesOrder'> | null | undefined) {
  const byAmount = (a: Game, b: Game) => Number(a.zlvAmountWei) - Number(b.zlvAmountWei);
  const byTime = (a: Game, b: Game) => a.createdAt.localeCompare(b.createdAt);
  const sorted = games.toSorted(order === 'Highest' || order === 'Lowest' ? byAmount : byTime);
  return order === 'Lowest' || order === 'Oldest' ? sorted : sorted.toReversed();
}

export const offers = (state: State, game: string) =>
  many(14, (index): Offer => ({
    id: `${game}-${index}`,
    zlvAmountWei: wei(10 * (index + 1)),
    createdAt: timestamp(state),
  }));

export const total = (games: Offer[]) =>
  String(games.reduce((sum, { zlvAmountWei }) => sum + BigInt(zlvAmountWei), 0n));

/** Takes an open game off the list: who joins it later comes too late. */
export function take<Game extends Offer>(games: Game[], id: string, code: string) {
  const index = games.findIndex(game => game.id === id);
  if (index < 0) throw refusal(code);
  return games.splice(index, 1)[0]!;
}

/** Pays a duel out: twice the stake for a win, the stake for a draw. */
export function payOut(context: Context, game: string, { zlvAmountWei }: Offer, status: Api<'DuelStatus'>) {
  if (status !== 'Won' && status !== 'Draw') return;
  const amount = BigInt(zlvAmountWei) * (status === 'Won' ? 2n : 1n);
  const type = `${game}${status === 'Won' ? 'Win' : 'Draw'}`;
  enterGaming(context, type, amount);
}
