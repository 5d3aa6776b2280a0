import type { ApolloClient } from '@apollo/client';
import { COMPOSE_NFT_IMAGE } from '@/api/documents/pets';
import { mutate } from '@/api/requests';
import type { DraftImage } from '@/api/types';
import { prefetchImage } from '@/platform/pictures';

type Box = { top: number; left: number; width: number; height: number };

/** Lets the server put a cut-out on a background, in pixels of the background. */
export async function composePhoto(
  client: ApolloClient,
  fileId: string,
  backgroundId: string,
  box: Box,
): Promise<DraftImage> {
  const composeNftImageInput = { fileId, backgroundId, ...box };
  const { composeNftImage: image } = await mutate(client, COMPOSE_NFT_IMAGE, { composeNftImageInput });
  if (!image.url) throw new Error('The composed picture has no address');
  await prefetchImage(image.url);
  return image;
}
