import { MYSTERY_GAMES, type ValueOf } from '@/api/enums';

export type GameId = ValueOf<typeof MYSTERY_GAMES>;

/** The games against other players in the order in which they are offered, each with its colour in both themes. */
export const allGamesData: { id: GameId; color: string }[] = [
  { id: MYSTERY_GAMES.mysteryLikes, color: '#8099FF' },
  { id: MYSTERY_GAMES.nftEvolution, color: '#D5A881' },
  { id: MYSTERY_GAMES.nftRoyal, color: '#A1BF69' },
  { id: MYSTERY_GAMES.luckyStrike, color: '#F08975' },
  { id: MYSTERY_GAMES.quantumSpin, color: '#9683FC' },
  { id: MYSTERY_GAMES.tokenteller, color: '#6BC79B' },
];
