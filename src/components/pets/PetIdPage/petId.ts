import { REGEX_PATTERNS } from '@/utils/regexPatterns';

export const MAX_LENGTH = 20;

/** What may stand in the field for a pet's code. */
export const isPetId = (text: string) => text.length <= MAX_LENGTH && REGEX_PATTERNS.verifyId.regex.test(text);

/** The code in the link that a pet's card carries; nothing in any other text. */
export function petIdOfLink(text: string): string | undefined {
  const code = /\/download\/verify\/([^/?#\s]+)/.exec(text)?.[1];
  return code && isPetId(code) ? code.toUpperCase() : undefined;
}
