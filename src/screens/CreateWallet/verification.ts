/** The places in the phrase that are asked for, counted from 1. */
const POSITIONS = [3, 5, 7, 12] as const;
const CHOICES = 3;

export type Question = { position: number; answer: string; choices: string[] };

function shuffled<Item>(items: Item[]): Item[] {
  const mixed = [...items];
  for (let last = mixed.length - 1; last > 0; last--) {
    const other = Math.floor(Math.random() * (last + 1));
    [mixed[last], mixed[other]] = [mixed[other]!, mixed[last]!];
  }
  return mixed;
}

/** Asks for some words of a phrase, each among other ones, which never stand in two rows: they would give it away. */
export const questionsOf = (phrase: string, decoys: string[]): Question[] => {
  const words = phrase.split(/\s+/);
  const others = [...new Set(decoys)].filter(word => !words.includes(word));
  return POSITIONS.map(position => {
    const answer = words[position - 1]!;
    return { position, answer, choices: shuffled([answer, ...others.splice(0, CHOICES - 1)]) };
  });
};
