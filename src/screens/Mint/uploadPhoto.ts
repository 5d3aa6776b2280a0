import type { ApolloClient } from '@apollo/client';
import { IMAGE_UPLOAD_URL, MARK_IMAGE_UPLOADED } from '@/api/documents/pets';
import { mutate } from '@/api/requests';
import { prefetchImage, uploadImage } from '@/platform/pictures';
import type { EditPhoto } from '@/providers/MintProvider/mintState';
import { within } from '@/utils/delays';

const LONGEST_UPLOAD = 120_000;

/** The photo didn't arrive where the server wants it. */
export class UploadError extends Error {
  override name = 'UploadError';
}

/** Sends a photo to the server, which cuts the animal out of it. */
export async function uploadPhoto(client: ApolloClient, photo: string): Promise<EditPhoto> {
  const { id, signedUploadUrl } = (await mutate(client, IMAGE_UPLOAD_URL, {})).imageUploadUrl;
  const upload = id && signedUploadUrl ? await within(LONGEST_UPLOAD, uploadImage(signedUploadUrl, photo)) : undefined;
  if (!upload?.ok) throw new UploadError();

  const metadata = { isFromCamera: false, isFromGallery: true };
  const { markImageUploaded: file } = await mutate(client, MARK_IMAGE_UPLOADED, { fileId: id, metadata });
  if (!file.url) throw new Error('The cut-out has no address');
  await prefetchImage(file.url);
  return { file, position: null, uri: file.url };
}
