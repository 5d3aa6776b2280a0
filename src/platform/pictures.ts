import { File, Paths } from 'expo-file-system';
import { Image } from 'expo-image';

/** Loads pictures into the cache that shows them; fails when one can't be loaded. */
export async function prefetchImage(urls: string | string[]): Promise<void> {
  if (!urls.length) return; // `expo-image` would never answer
  if (!(await Image.prefetch(urls))) throw new Error('A picture could not be loaded');
}

/** Sends a picture of the phone to where the server wants it. */
export async function uploadImage(address: string, uri: string): Promise<{ ok: boolean }> {
  const { status } = await new File(uri).upload(address, { httpMethod: 'PUT', sessionType: 'foreground' });
  return { ok: status >= 200 && status < 300 };
}

/** Keeps a copy of a picture until the system needs the room; answers its address. */
export async function downloadImage(url: string, name: string): Promise<string> {
  const { uri } = await File.downloadFileAsync(url, new File(Paths.cache, name), { idempotent: true });
  return uri;
}

/** In pixels of the picture itself. */
export async function getImageSize(url: string): Promise<{ width: number; height: number }> {
  const picture = await Image.loadAsync(url);
  const [width, height] = [picture.width, picture.height].map(side => Math.round(side * picture.scale));
  picture.release();
  return { width: width!, height: height! };
}
