import type { RefObject } from 'react';
import type { View } from 'react-native';
import type { LibraryAccess } from './sharing';

const MAX_PIXEL_RATIO = 3;
/** In pixels: what social networks show of a picture. */
const POSTED_WIDTH = 1080;

/** Past the copy that was fetched for the page: other sites may let the page show it, but not read it. */
const anew: RequestInit = { cache: 'reload' };
const MAX_WAIT = 30_000;

const readAsAddress = (content: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });

/** Puts the pictures themselves into the view. Else one that can't be loaded now is missing in all later captures, too. */
const embedPictures = (view: Element) =>
  Promise.all(
    [...view.querySelectorAll('img')].map(async image => {
      if (image.src.startsWith('data:')) return;
      const response = await fetch(image.src, { ...anew, signal: AbortSignal.timeout(MAX_WAIT) });
      if (!response.ok) throw new Error(`A picture can't be loaded: ${response.status}`);
      image.loading = 'eager';
      image.src = await readAsAddress(await response.blob());
      await image.decode();
    }),
  );

export async function capturePicture(view: RefObject<View | null>, width?: number): Promise<string> {
  const element = view.current as unknown as HTMLElement | null;
  if (!element) throw new Error('There is no view to capture');
  const { toBlob } = await import('html-to-image');
  await embedPictures(element);
  const sharp = Math.max(devicePixelRatio, 2, POSTED_WIDTH / element.offsetWidth);
  const pixelRatio = width ? width / element.offsetWidth : Math.min(sharp, MAX_PIXEL_RATIO);
  const picture = await toBlob(element, { pixelRatio, fetchRequestInit: anew });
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
