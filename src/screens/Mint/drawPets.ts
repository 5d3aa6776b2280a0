import type { ApolloClient } from '@apollo/client';
import { GET_AI_IMAGES } from '@/api/documents/pets';
import { fetchRecord } from '@/api/requests';
import { downloadImage } from '@/platform/pictures';
import type { GeneratedImage } from '@/providers/MintProvider/mintState';
import type { toInput } from './imaginationForm';

/** A picture was drawn but didn't arrive. */
export class DownloadError extends Error {
  override name = 'DownloadError';
}

/** Lets the server draw pets; `isNew` draws other ones for choices that it has already answered. */
export async function drawPets(
  client: ApolloClient,
  text2ImageInput: ReturnType<typeof toInput>,
  isNew: boolean,
): Promise<GeneratedImage[]> {
  const fetchPolicy = isNew ? 'network-only' : 'cache-first';
  const { text2Image } = await fetchRecord(client, GET_AI_IMAGES, { text2ImageInput }, fetchPolicy);
  const downloads = text2Image.map(async ({ id, imageUrl: url }) => {
    Console.log('[drawPets]', url);
    return { id, localUrl: await downloadImage(url, `drawn-${id}`), url };
  });
  return Promise.all(downloads).catch((cause: unknown) => {
    throw new DownloadError('A drawn picture could not be loaded', { cause });
  });
}
