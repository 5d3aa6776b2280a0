import type { Player, State } from '../state';
import { known, type World } from '../world';
import { arcade, arcadeControls } from './arcade';
import { luckyStrike } from './luckyStrike';
import { endLikesGames, mysteryLikes, seedLikesGame } from './mysteryLikes';
import { nftEvolution } from './nftEvolution';
import { endRoyalGames, nftRoyal, seedRoyalGame } from './nftRoyal';
import { quantumSpin } from './quantumSpin';
import { tokenTeller } from './tokenTeller';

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
  /** Ends a player's duels, as playing them to the end does. */
  endDuels({ state }: World, { email }: { email: string }) {
    const player = known(state, email);
    endLikesGames(state, player);
    endRoyalGames(player);
  },
};

const seeds = { MysteriousLikes: seedLikesGame, NftRoyale: seedRoyalGame };
export type Duel = keyof typeof seeds;

/** Begins a duel that waits for the player's turn. */
export const seedDuel = (state: State, player: Player, duel: Duel) => seeds[duel](state, player);
