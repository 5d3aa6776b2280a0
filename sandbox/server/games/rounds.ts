import { now, type State } from '../state';

const minute = 60_000;

/** Rounds follow one another by the clock: the id holds the game and its end. */
export function roundAt(state: State, game: string, minutes: number, offset = 0) {
  const end = (Math.floor(now(state) / (minutes * minute)) + 1 + offset) * minutes * minute;
  return {
    id: `${game}-${end}`,
    endDate: new Date(end).toISOString(),
    createdAt: new Date(end - minutes * minute).toISOString(),
  };
}

export const endOf = (id: string) => Number(id.split('-')[1]);
