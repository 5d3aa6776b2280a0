import type { Player, State } from '../state';
import { known, type World } from '../world';
import { arcade, arcadeControls } from './arcade';
import { drawStrikes, luckyStrike, luckyStrikeControls } from './luckyStrike';
import { endLikesGames, expireLikes, joinLikesGames, mysteryLikes, seedLikesGame } from './mysteryLikes';
import { breedingControls, nftEvolution } from './nftEvolution';
import { banFromRoyal, endRoyalGames, expireRoyal, joinRoyalGames, nftRoyal, seedRoyalGame } from './nftRoyal';
import { quantumSpin, spinControls } from './quantumSpin';
import { runTellers, tellerControls, tokenTeller } from './tokenTeller';

export const games = {
  ...arcade,
  ...mysteryLikes,
  ...nftEvolution,
  ...nftRoyal,
  ...luckyStrike,
  ...quantumSpin,
  ...tokenTeller,
};

export const gameControls = {
  ...arcadeControls,
  ...luckyStrikeControls,
  ...spinControls,
  ...tellerControls,
  ...breedingControls,
  /** Ends a player's duels, as playing them to the end does. */
  endDuels({ state }: World, { email }: { email: string }) {
    const player = known(state, email);
    endLikesGames(state, player);
    endRoyalGames(player);
  },
  /** Somebody joins the duels that a player has created, and plays at once. */
  joinDuels({ state }: World, { email }: { email: string }) {
    const context = { state, player: known(state, email) };
    joinLikesGames(context);
    joinRoyalGames(context);
  },
  /** Bans a player from NFT Royal, until an administrator lifts that. */
  banFromRoyal: ({ state }: World, { email }: { email: string }) => banFromRoyal(known(state, email), true),
};

/** Ends the games whose time is over, whoever asks for what: a prize is there at once. */
export function endRounds(state: State) {
  drawStrikes(state);
  runTellers(state);
  expireLikes(state);
  expireRoyal(state);
}

const seeds = { MysteriousLikes: seedLikesGame, NftRoyale: seedRoyalGame };
export type Duel = keyof typeof seeds;

/** Begins a duel that waits for the player's turn. */
export const seedDuel = (state: State, player: Player, duel: Duel) => seeds[duel](state, player);
