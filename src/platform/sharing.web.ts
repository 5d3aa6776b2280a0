import type { RefObject } from 'react';
import type { View } from 'react-native';
import { IncompletePictureError } from '@/utils/incompletePicture';
import type { LibraryAccess } from './sharing';

const MAX_PIXEL_RATIO = 3;
/** In pixels: what social networks show of a picture. */
const POSTED_WIDTH = 1080;

const MAX_WAIT = 20_000;

const readAsAddress = (content: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });

async function embed(address: string, cache: RequestCache): Promise<string> {
  const response = await fetch(address, { cache, signal: AbortSignal.timeout(MAX_WAIT) });
  if (!response.ok) throw new Error(`${response.status}`);
  return readAsAddress(await response.blob());
}

/** Puts the pictures themselves into the view: from then on they can't be lost any more. */
const embedPictures = (view: Element) =>
  Promise.all(
    [...view.querySelectorAll('img')].map(async image => {
      if (image.src.startsWith('data:')) return;
      try {
        // Past the copy that was fetched for the page: other sites may let the page show it, but not read it.
        const picture = await embed(image.src, 'reload');
        image.loading = 'eager';
        image.decoding = 'sync'; // Safari's engine would draw the view without it
        image.src = picture;
        image.style.visibility = '';
        await image.decode();
      } catch (failure) {
        throw new IncompletePictureError('picture', failure);
      }
    }),
  );

const nameOf = (family: string) => family.replace(/["']/g, '').trim();

/** The rule of each font by which the page has drawn letters: others aren't loaded. */
function findFonts(view: Element): string[] {
  const families = new Set(
    [view, ...view.querySelectorAll('*')].flatMap(node => getComputedStyle(node).fontFamily.split(',').map(nameOf)),
  );
  const rules = [...document.styleSheets]
    .flatMap(({ cssRules }) => [...cssRules])
    .filter(rule => rule instanceof CSSFontFaceRule);
  // The browser lists them in the order of their rules.
  return [...document.fonts].flatMap(({ family, status }, index) =>
    status !== 'unloaded' && families.has(nameOf(family)) ? (rules[index]?.cssText ?? []) : [],
  );
}

/** By address: what was fetched for one picture serves the next ones. */
const fonts = new Map<string, string>();

/** Takes the fonts that the page has. In another one, a text has another width and may be cut. */
const embedFonts = (view: Element) =>
  Promise.all(
    findFonts(view).map(async rule => {
      const address = /url\("?([^")]+)"?\)/.exec(rule)?.[1] ?? '';
      try {
        const font = fonts.get(address) ?? (await embed(address, 'force-cache'));
        fonts.set(address, font);
        return rule.replace(address, font);
      } catch (failure) {
        throw new IncompletePictureError('font', failure);
      }
    }),
  );

/** Fetches and holds all that a picture of the view needs. Fails with `IncompletePictureError`. */
export async function holdPicture(view: RefObject<View | null>): Promise<string> {
  const element = view.current as unknown as HTMLElement | null;
  if (!element) throw new Error('There is no view to capture');
  const [fontEmbedCSS] = await Promise.all([embedFonts(element), embedPictures(element), import('html-to-image')]);
  return fontEmbedCSS.join('\n');
}

export async function capturePicture(view: RefObject<View | null>, width?: number): Promise<string> {
  const { toBlob } = await import('html-to-image');
  const fontEmbedCSS = await holdPicture(view);
  const element = view.current as unknown as HTMLElement;
  const sharp = Math.max(devicePixelRatio, 2, POSTED_WIDTH / element.offsetWidth);
  const pixelRatio = width ? width / element.offsetWidth : Math.min(sharp, MAX_PIXEL_RATIO);
  const picture = await toBlob(element, { pixelRatio, fontEmbedCSS });
  if (!picture) throw new Error('The view could not be drawn');
  return URL.createObjectURL(picture);
}

async function toPng(address: string): Promise<Blob> {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`The picture can't be loaded: ${response.status}`);
  const picture = await response.blob();
  if (picture.type === 'image/png') return picture;
  const image = new Image(); // reads drawings too, which a bitmap doesn't
  image.src = URL.createObjectURL(picture);
  await image.decode().finally(() => URL.revokeObjectURL(image.src));
  const canvas = new OffscreenCanvas(image.naturalWidth, image.naturalHeight);
  canvas.getContext('2d')?.drawImage(image, 0, 0);
  return canvas.convertToBlob({ type: 'image/png' });
}

/** Where the browser can't share files, it downloads the picture. */
export async function sharePicture(address: string, message?: string, title?: string): Promise<boolean> {
  const file = new File([await toPng(address)], 'picture.png', { type: 'image/png' });
  const content = { files: [file], text: message, title };
  if (navigator.canShare?.(content)) {
    try {
      await navigator.share(content);
      return true;
    } catch (failure) {
      const { name } = failure as DOMException;
      if (name === 'AbortError') return false;
      if (name !== 'NotAllowedError') throw failure; // too long after the press: a download is still allowed
    }
  }
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  return true;
}

/** A browser has no photo library: pictures are shared instead. */
export const askForLibrary = async (): Promise<LibraryAccess> => 'blocked';
export const askForLibraryEarly = async (): Promise<void> => {};
export async function savePicture(_address: string): Promise<void> {
  throw new Error('A browser has no photo library');
}

({}) as typeof import('./sharing.web') satisfies typeof import('./sharing');
