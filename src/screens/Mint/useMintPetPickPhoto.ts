import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ImageSource, useImagePicker } from '@/components/dialogs/ImagePicker/useImagePicker';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { prefetchImage } from '@/platform/pictures';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastError } from '@/providers/errors/toasts';
import { useMint } from '@/providers/MintProvider/MintProvider';
import type { EditPhoto } from '@/providers/MintProvider/mintState';
import { getSizeInBytes } from '@/utils/files';
import { isGraphqlError } from '@/utils/graphqlErrors';
import { UploadError, uploadPhoto } from './uploadPhoto';

const SQUARE = { allowsEditing: true, aspect: [1, 1] as [number, number] };
const LIMITS = { fileSize: getSizeInBytes(10) };

export function useMintPetPickPhoto() {
  const { t } = useTexts();
  const client = useApolloClient();
  const { replace, isFocused } = useNavigation();
  const { backgrounds, setDetectionResult, setEditPhoto, setChangeRankCheckOut } = useMint();
  const { image, openCameraOrFromGallery, renderCameraPermissions, renderCropper } = useImagePicker(SQUARE, LIMITS);
  const [source, setSource] = useState<ImageSource>('camera');
  const loader = useVisibleHook();
  const notAnimal = useVisibleHook();
  const uploads = useRef(0);

  const edit = (photo: EditPhoto) => {
    const detectionResult = photo.file.metadata?.detectionResult;
    if (detectionResult) setDetectionResult(detectionResult);
    setEditPhoto(photo);
    setChangeRankCheckOut(false);
    replace(ROUTES.MINT_PET_EDIT_PHOTO);
  };

  const tell = (failure: unknown) => {
    if (isGraphqlError(failure, 'IMAGE_NOT_ANIMAL')) notAnimal.open();
    else if (failure instanceof UploadError) {
      notAnimal.open();
      toastError(t('mintPickPhoto.errors.uploadError.title'), t('mintPickPhoto.errors.uploadError.text'));
    } else if (isGraphqlError(failure, 'REMOVE_BG_FAILED')) {
      toastError(t('mintPickPhoto.errors.processImageFailed.title'), t('mintPickPhoto.errors.processImageFailed.text'));
    } else if (isGraphqlError(failure, 'IMAGE_EXPLICIT_CONTENT')) {
      const [title, text] = [
        t('mintPickPhoto.errors.explicitContent.title'),
        t('mintPickPhoto.errors.explicitContent.text'),
      ];
      toastError(title, text, 'bottom', 10_000);
    } else errorsHandler(failure, true);
  };

  const upload = useEffectEvent(async (uri: string) => {
    for (const { icon, original } of backgrounds) {
      prefetchImage([icon, original]).catch(failure => Console.error('[MintPickPhoto] Background', failure));
    }
    notAnimal.close();
    loader.open();
    const turn = ++uploads.current;
    const showOutcome = await uploadPhoto(client, uri).then(
      photo => () => edit(photo),
      (failure: unknown) => () => tell(failure),
    );
    // The player can hide the loader, then choose another photo or leave: only the last photo counts, and only here.
    if (turn !== uploads.current) return;
    loader.close();
    if (isFocused()) showOutcome();
  });
  useEffect(() => {
    if (image) void upload(image.uri);
  }, [image]);

  const open = (chosen: ImageSource) => {
    setSource(chosen);
    return openCameraOrFromGallery(chosen);
  };

  return {
    openCamera: () => open('camera'),
    openGallery: () => open('gallery'),
    openAgain: () => openCameraOrFromGallery(source),
    renderCameraPermissions,
    renderCropper,
    loader,
    notAnimal,
  };
}
