import type { WalletData } from '@/providers/WalletProvider/types';

/** The words of a wallet that was made from a phrase. */
export const phraseOf = (data: WalletData | null) =>
  data && 'mnemonic' in data.wallet ? data.wallet.mnemonic?.phrase : undefined;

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

/** Asks for some words of a phrase, each among other ones. */
export const questionsOf = (phrase: string, decoys: string[]): Question[] => {
  const words = phrase.split(/\s+/);
  return POSITIONS.map(position => {
    const answer = words[position - 1]!;
    const choices = [...new Set([answer, ...decoys])].slice(0, CHOICES);
    return { position, answer, choices: shuffled(choices) };
  });
};
