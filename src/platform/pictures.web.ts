const load = (url: string) =>
  new Promise<HTMLImageElement>((resolve, reject) => {
    const image = new Image();
    image.onload = () => resolve(image);
    image.onerror = () => reject(new Error('A picture could not be loaded'));
    image.src = url;
  });

export async function prefetchImage(urls: string | string[]): Promise<void> {
  await Promise.all([urls].flat().map(load));
}

export async function uploadImage(address: string, uri: string): Promise<{ ok: boolean }> {
  const body = await fetch(uri).then(picture => picture.blob());
  return fetch(address, { method: 'PUT', body });
}

/** The browser keeps pictures by their address. */
export async function downloadImage(url: string, _name: string): Promise<string> {
  await load(url);
  return url;
}

export async function getImageSize(url: string): Promise<{ width: number; height: number }> {
  const { naturalWidth, naturalHeight } = await load(url);
  return { width: naturalWidth, height: naturalHeight };
}

({}) as typeof import('./pictures.web') satisfies typeof import('./pictures');
