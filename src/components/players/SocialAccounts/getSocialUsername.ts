import { REGEX_PATTERNS } from '@/utils/regexPatterns';

/** A Facebook profile without a name of its own is known by its number. */
const NUMBERED = /^(?:profile\.php\?(?:.*&)?id=|people\/[^/]+\/)(\d+)/;

/** An address that Facebook makes for each sharing: it names nobody. */
export const isShareLink = (text: string) => /facebook\.com\/share\//.test(text);

/** The account's name out of what was typed or pasted, also a profile's address; what can't be one leaves the name as it was. */
export function getSocialUsername(text: string, previous: string): string {
  if (isShareLink(text)) return previous;
  const [, path] = /\.com\/(.*)/s.exec(text) ?? [];
  if (path?.startsWith('people/') && !NUMBERED.test(path)) return previous;
  const name = path === undefined ? text : (NUMBERED.exec(path)?.[1] ?? path.replace(/[?/].*/s, ''));
  return REGEX_PATTERNS.verifySocialAdmin.regex.test(name) ? name.replace('@', '') : previous;
}
