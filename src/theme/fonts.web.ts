/*
 * Offers the browser the same family names as fonts.ts, but from variable fonts split by script.
 * loadFonts writes one rule for each pair of script and weight, 4 * 6 = 24, and adds them to the
 * page as one style sheet.
 */
import cyrillic from '@fontsource-variable/nunito/files/nunito-cyrillic-wght-normal.woff2';
import latinExtended from '@fontsource-variable/nunito/files/nunito-latin-ext-wght-normal.woff2';
import latin from '@fontsource-variable/nunito/files/nunito-latin-wght-normal.woff2';
import vietnamese from '@fontsource-variable/nunito/files/nunito-vietnamese-wght-normal.woff2';
import { Asset } from 'expo-asset';

/**
 * The keys complete the family names that font.ts asks for, such as Nunito-Bold.
 */
const WEIGHTS = { Regular: 400, Medium: 500, SemiBold: 600, Bold: 700, ExtraBold: 800, Black: 900 };

/** One file holds all weights of a script; the browser fetches those whose letters it meets. */
const SCRIPTS: [file: number, letters: string][] = [
  [vietnamese, 'U+102-103,U+110-111,U+128-129,U+168-169,U+1A0-1A1,U+1AF-1B0,U+300-301,U+303-304,U+1EA0-1EF9,U+20AB'],
  [latinExtended, 'U+100-2BA,U+2BD-2C5,U+2C7-2CC,U+2CE-2D7,U+2DD-2FF,U+1E00-1E9F,U+1EF2-1EFF,U+2020,U+20A0-20AB'],
  [cyrillic, 'U+301,U+400-45F,U+490-491,U+4B0-4B1,U+2116'],
  [latin, 'U+0-FF,U+131,U+152-153,U+2BB-2BC,U+2C6,U+2DA,U+2DC,U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212'],
];

/**
 * Resolves once the rules are in the page, without waiting for a font; until one arrives, "swap"
 * shows the text in a fallback.
 */
export async function loadFonts(): Promise<unknown> {
  const sheet = document.createElement('style');
  sheet.textContent = SCRIPTS.flatMap(([file, letters]) => {
    const { uri } = Asset.fromModule(file);
    return Object.entries(WEIGHTS).map(
      ([name, weight]) =>
        `@font-face{font-family:Nunito-${name};font-weight:${weight};src:url(${uri});unicode-range:${letters};font-display:swap}`,
    );
  }).join('');
  document.head.append(sheet);
  return sheet;
}

// Only for the type check, which fails if this module's exports stop matching those of fonts.ts.
({}) as typeof import('./fonts.web') satisfies typeof import('./fonts');
