export const PHRASE_LENGTH = 12;
export const EMPTY_PHRASE: string[] = Array.from({ length: PHRASE_LENGTH }, () => '');

/** What a change of one field means: a word, the step to the next field, or a whole phrase that was pasted. */
export function readEntry(text: string): { word: string } | { phrase: string[] } | 'next' {
  // One blank ends a word; the keyboard adds it.
  if (text.split(' ').length === 2) return 'next';
  const words = text.trim().split(/\s+/);
  return words.length > 1 ? { phrase: words } : { word: text };
}

export const spread = (words: string[]) => EMPTY_PHRASE.map((_, index) => words[index] ?? '');
