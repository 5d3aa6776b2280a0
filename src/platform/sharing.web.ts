import type { RefObject } from 'react';
import type { View } from 'react-native';
import type { LibraryAccess } from './sharing';

const MAX_PIXEL_RATIO = 3;

export async function capturePicture(view: RefObject<View | null>): Promise<string> {
  if (!view.current) throw new Error('There is no view to capture');
  const { toBlob } = await import('html-to-image');
  const pixelRatio = Math.min(Math.max(devicePixelRatio, 2), MAX_PIXEL_RATIO);
  const picture = await toBlob(view.current as unknown as HTMLElement, { pixelRatio, cacheBust: true });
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
