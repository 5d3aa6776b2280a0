import type { TextKey } from '@/i18n/i18n';
import { REGEX_PATTERNS } from '@/utils/regexPatterns';

export const MAX_LENGTH = 20;
const MIN_LENGTH = 2;

const { startSpace, doubleSpaces, numbers, specialCharacters, allowedCharacter } = REGEX_PATTERNS.petName;

/** What is never taken into the field, in the order in which it is told. */
const refusals: [TextKey, (name: string) => boolean][] = [
  ['mintNamePhoto.errors.maxLength', name => name.length > MAX_LENGTH],
  ['mintNamePhoto.errors.startSpace', name => startSpace.test(name)],
  ['mintNamePhoto.errors.doubleSpaces', name => doubleSpaces.test(name)],
  ['mintNamePhoto.errors.numbers', name => numbers.test(name)],
  ['mintNamePhoto.errors.specialCharacters', name => specialCharacters.test(name)],
  ['mintNamePhoto.errors.latinCharacters', name => !allowedCharacter.test(name)],
];

export const refusalOf = (name: string) => refusals.find(([, isRefused]) => isRefused(name))?.[0];

/** A name that grows letter by letter is short at first. A blank at its end isn't stored. */
export const isTooShort = (name: string | null | undefined) => !name || name.trim().length < MIN_LENGTH;
