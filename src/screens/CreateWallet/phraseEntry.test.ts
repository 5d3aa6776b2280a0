/*
 * Pins how readEntry sorts text: exactly one blank moves on, while more blanks between words or a
 * line break make a phrase.
 */
import { readEntry } from './phraseEntry';

test.each([
  ['appl', { word: 'appl', isNext: false }],
  ['apple ', { word: 'apple', isNext: true }],
  [' ', { isNext: true }],
  ['apple banana', { isNext: true }],
  ['apple banana cherry ', { phrase: ['apple', 'banana', 'cherry'], isNext: false }],
  ['apple\nbanana', { phrase: ['apple', 'banana'], isNext: false }],
])('"%s" in a field of the phrase', (text, entry) => {
  expect(readEntry(text)).toEqual(entry);
});
