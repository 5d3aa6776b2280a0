/*
 * Checks that the decoys give no answer away by appearing twice or by being words of the phrase.
 */
import { questionsOf } from './verification';

const wordsFrom = (first: number, count: number) => Array.from({ length: count }, (_, index) => `word${first + index}`);

test('no choice tells by its number which word is right', () => {
  const phrase = wordsFrom(1, 12);
  // The decoys include words 3, 10, 11 and 12 of the phrase and word20 twice; 19 usable ones
  // remain for the 8 places.
  const questions = questionsOf(phrase.join(' '), ['word3', ...wordsFrom(10, 22), 'word20']);
  expect(questions.map(({ answer }) => answer)).toEqual(['word3', 'word5', 'word7', 'word12']);
  const choices = questions.flatMap(question => question.choices);
  expect(choices).toHaveLength(12);
  expect(new Set(choices).size).toBe(12);
  for (const { answer, choices: row } of questions) expect(row).toContain(answer);
});
