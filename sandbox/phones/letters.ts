import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { isField, type Node, told } from './views';

const weights = ['400Regular', '500Medium', '600SemiBold', '700Bold', '800ExtraBold', '900Black'];
const UNITS = 1000; // of a font, in the size of its letters
/** How high a line is, in the size of its letters. */
const LINE = 1.364;

/** The files of the game's fonts, by their names. */
export const fonts = Object.fromEntries(
  weights.map(weight => [
    `Nunito-${weight.slice(3)}`,
    join(__dirname, `../../node_modules/@expo-google-fonts/nunito/${weight}/Nunito_${weight}.ttf`),
  ]),
);

/** Reads how wide each letter of a font is: `cmap` tells the place of its width in `hmtx`. */
function readWidths(font: string) {
  const data = readFileSync(fonts[font] ?? fonts['Nunito-Regular']!);
  const read = (place: number) => data.readUInt16BE(place);
  const find = (table: string) => data.readUInt32BE(data.indexOf(table) + 8);
  const map = find('cmap') + data.readUInt32BE(find('cmap') + 8);
  const size = read(map + 6); // of each list: where spans of letters end, where they start, their shifts and places
  const widths = new Map<number, number>();
  for (let span = map + 14; span < map + 14 + size; span += 2) {
    const [start, shift, place] = [1, 2, 3].map(list => span + 2 + list * size) as [number, number, number];
    for (let code = read(start); code <= read(span); code++) {
      const glyph = read(place) ? read(place + read(place) + 2 * (code - read(start))) : (code + read(shift)) & 0xffff;
      widths.set(code, read(find('hmtx') + 4 * Math.min(glyph, read(find('hhea') + 34) - 1)));
    }
  }
  return widths;
}

const widths = new Map<string, Map<number, number>>();
const PICTURE = 1200; // how wide letters of other fonts are

function widthOf(text: string, { fontFamily, fontSize, letterSpacing }: Run) {
  const known = widths.get(fontFamily) ?? readWidths(fontFamily);
  widths.set(fontFamily, known);
  const letters = [...text].map(letter => known.get(letter.codePointAt(0)!) ?? PICTURE);
  return letters.reduce((sum, width) => sum + (width / UNITS) * fontSize + letterSpacing, 0);
}

function inCase(text: string, transform: unknown) {
  const raised = { uppercase: /.+/g, capitalize: /(?<=^|\s)\S/g }[String(transform)];
  return raised ? text.replace(raised, letters => letters.toUpperCase()) : text;
}

/** `growth` is the player's own setting. */
function lookOf(props: Node['props'], growth: number) {
  const most = Number(props.maxFontSizeMultiplier) || Infinity;
  const scale = props.allowFontScaling === false ? 1 : Math.min(growth, most);
  const fontSize = Number(props.fontSize ?? 14) * scale;
  return {
    fontSize,
    fontFamily: String(props.fontFamily),
    letterSpacing: Number(props.letterSpacing ?? 0),
    lineHeight: Number(props.lineHeight ?? 0) * scale || fontSize * LINE,
    color: props.color,
    textDecorationLine: props.textDecorationLine,
  };
}

/** Letters of one look in a text; with a width, a picture among them. */
type Run = ReturnType<typeof lookOf> & { text: string; width?: number };

/** The letters of a text or field, each as it says itself or as those around it. */
export function runsOf(node: Node, growth: number, around: Node['props'] = {}): Run[] {
  const props: Node['props'] = { ...around, ...Object.fromEntries(told(node.props)) };
  const run = lookOf(props, growth);
  if (isField(node)) {
    const { text, placeholder = ' ', placeholderTextColor } = props;
    return [text ? { ...run, text } : { ...run, text: placeholder, color: placeholderTextColor }];
  }
  return node.children.flatMap(child => {
    const { text = '', width, height } = child.props;
    if (/RawText$/.test(child.name)) return [{ ...run, text: inCase(text, props.textTransform) }];
    if (/Text$/.test(child.name)) return runsOf(child, growth, props);
    return [{ ...run, text: '.', width: Number(width), lineHeight: Number(height) }];
  });
}

/** How much room a text takes: its lines break at spaces and hyphens, and within words that are too long. */
export function measureText(runs: Run[], room: number, most = Infinity) {
  const lines = [0];
  let [x, gap, widest] = [0, 0, 0];
  const breakLine = (height: number, rest = 0) => {
    lines.push(height);
    widest = Math.max(widest, x - rest);
    [x, gap] = [rest, 0];
  };
  for (const run of runs) {
    lines[lines.length - 1] = Math.max(lines.at(-1)!, run.lineHeight);
    for (const part of run.text.match(/\n|[^\S\n]|[^\s-]*-+|[^\s-]+/g) ?? []) {
      const width = run.width ?? widthOf(part, run);
      if (part === '\n') breakLine(run.lineHeight);
      else if (part === ' ') gap += width;
      else {
        if (x && x + gap + width > room + 0.01) breakLine(run.lineHeight);
        x += gap + width;
        gap = 0;
        while (x > room + 0.01) breakLine(run.lineHeight, x - room);
      }
    }
  }
  return { width: Math.max(widest, x), height: lines.slice(0, most).reduce((sum, height) => sum + height, 0) };
}
