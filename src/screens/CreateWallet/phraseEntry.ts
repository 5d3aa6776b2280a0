export const PHRASE_LENGTH = 12;
export const EMPTY_PHRASE: string[] = Array.from({ length: PHRASE_LENGTH }, () => '');

type Entry = {
  word?: string;
  /** A whole one that was pasted. */
  phrase?: string[];
  isNext: boolean;
};

/** What a change of one field means. One blank leads to the next field: it ends a word, also one that a keyboard suggests. */
export function readEntry(text: string): Entry {
  const words = text.trim().split(/\s+/);
  const isNext = text.split(' ').length === 2;
  if (words.length > 1) return { phrase: isNext ? undefined : words, isNext };
  return { word: isNext ? words[0] || undefined : text, isNext };
}

export const spread = (words: string[]) => EMPTY_PHRASE.map((_, index) => words[index] ?? '');
