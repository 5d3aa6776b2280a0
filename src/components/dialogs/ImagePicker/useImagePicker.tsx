import { useRef, useState } from 'react';
import { PERMISSION_TYPES, useHandlePermission } from '@/components/dialogs/PermissionModal/useHandlePermission';
import { i18n } from '@/i18n/i18n';
import { imagePicker, NoPictureError, type PickedImage, type PickerOptions } from '@/platform/imagePicker';
import { toastError } from '@/providers/errors/toasts';
import { getSizeInMb } from '@/utils/files';

export type ImageSource = 'camera' | 'gallery';
/** In bytes. */
type Limits = { fileSize: number };

/** Tells the player when a picture is too big; one of unknown size is. */
function isAccepted({ fileSize }: PickedImage, limit: number | undefined) {
  Console.log('[useImagePicker] File size', fileSize);
  if (!limit || (fileSize !== undefined && fileSize <= limit)) return true;
  Console.log(`[useImagePicker] File is too big, size is ${fileSize}, allowed size is ${limit}`);
  const size = getSizeInMb(limit);
  toastError(i18n.t('general.errors.fileIsTooBig.title'), i18n.t('general.errors.fileIsTooBig.text', { size }));
  return false;
}

function tellFailure(failure: unknown) {
  Console.error('[useImagePicker]', failure);
  if (failure instanceof NoPictureError) {
    const text = 'mintPickPhoto.errors.processImageFailed';
    toastError(i18n.t(`${text}.title`), i18n.t(`${text}.text`));
  } else toastError(undefined, i18n.t('modal.askForCameraPermissions.title'));
}

/** Lets the player take a picture or choose one; `image` is the last that was accepted. */
export function useImagePicker(options?: PickerOptions, limits?: Limits) {
  const [image, setImage] = useState<PickedImage>();
  const isBusy = useRef(false);
  const { openModalNoPermissions, openModalNoPermissionsGlobal, renderItem } = useHandlePermission(
    PERMISSION_TYPES.CAMERA,
  );

  const pick = async (open: () => Promise<PickedImage | undefined>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setImage(undefined);
    const picked = await open().catch(tellFailure);
    isBusy.current = false;
    if (picked && isAccepted(picked, limits?.fileSize)) setImage(picked);
  };

  const openCamera = () =>
    pick(async () => {
      const { granted, canAskAgain } = await imagePicker.askForCamera();
      if (granted) return imagePicker.openCamera(options);
      if (canAskAgain) openModalNoPermissions();
      else openModalNoPermissionsGlobal();
      return undefined;
    });
  const pickFromGallery = () => pick(() => imagePicker.openLibrary(options));

  return {
    image,
    openCamera,
    pickFromGallery,
    openCameraOrFromGallery: (source: ImageSource) => (source === 'camera' ? openCamera() : pickFromGallery()),
    /** The dialogs about a refused camera, for the screen to place. */
    renderCameraPermissions: renderItem,
    /** Phones crop in their own picker. */
    renderCropper: () => null,
  };
}
