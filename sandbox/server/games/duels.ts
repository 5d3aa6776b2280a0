import { enter, enterGaming } from '../ledger';
import { many, wei } from '../records';
import { refusal } from '../refusal';
import { type Context, now, type Player, type State } from '../state';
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

/** How the entries of a duel begin. */
type DuelEntry = 'MysteryLikesGame' | 'NftRoyaleGame';

const HOUR = 3_600_000;
const LIFETIME_DAYS = 7;

export const offers = (state: State, game: string) =>
  many(14, (index): Offer => ({
    id: `${game}-${index}`,
    zlvAmountWei: wei(10 * (index + 1)),
    createdAt: new Date(now(state) - index * 11 * HOUR).toISOString(),
  }));

/** Gives the stake of a game back that nobody has joined in time. */
export function expire(state: State, player: Player, type: DuelEntry, game: Offer & { isRefunded?: boolean }) {
  const isOver = now(state) - Date.parse(game.createdAt) > LIFETIME_DAYS * 24 * HOUR;
  if (game.isRefunded || !isOver) return;
  game.isRefunded = true;
  enter(state, player, 'gaming', `${type}Refund`, BigInt(game.zlvAmountWei));
}

export const total = (games: Offer[]) =>
  String(games.reduce((sum, { zlvAmountWei }) => sum + BigInt(zlvAmountWei), 0n));

/** Takes an open game off the list: who joins it later comes too late. */
export function take<Game extends Offer>(games: Game[], id: string, code: string) {
  const index = games.findIndex(game => game.id === id);
  if (index < 0) throw refusal(code);
  return games.splice(index, 1)[0]!;
}

/** What a duel is about for the player: what was paid for a win, else the stake. */
export const amountOf = ({ zlvAmountWei }: Offer, status: Api<'DuelStatus'>) =>
  String(BigInt(zlvAmountWei) * (status === 'Won' ? 2n : 1n));

/** Pays a duel out: twice the stake for a win, the stake for a draw. */
export function payOut(context: Context, game: DuelEntry, offer: Offer, status: Api<'DuelStatus'>) {
  if (status !== 'Won' && status !== 'Draw') return;
  const type = `${game}${status === 'Won' ? 'Win' : 'Draw'}` as const;
  enterGaming(context, type, BigInt(amountOf(offer, status)));
}
