import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';
import { PERMISSION_TYPES, useHandlePermission } from '@/components/dialogs/PermissionModal/useHandlePermission';
import { i18n } from '@/i18n/i18n';
import { askForLibrary, askForLibraryEarly, capturePicture, savePicture, sharePicture } from '@/platform/sharing';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastError } from '@/providers/errors/toasts';
import { within } from '@/utils/delays';
import { IncompletePictureError } from '@/utils/incompletePicture';

type Picture = RefObject<View | null>;

const MAX_WAIT = 30_000;

/** Whatever a part of the picture waits for, the player doesn't. */
async function capture(view: Picture, width?: number): Promise<string> {
  const picture = await within(MAX_WAIT, capturePicture(view, width));
  if (!picture) throw new Error('The picture has taken too long');
  return picture;
}

/** Says what the picture lacks, if that is known. */
export function tellPictureFailure(failure: unknown) {
  errorsHandler(failure, !(failure instanceof IncompletePictureError));
  if (failure instanceof IncompletePictureError) {
    toastError(
      i18n.t(`socializeToEarn.shareYourPetPhoto.missing.${failure.missing}`),
      i18n.t('mintPickPhoto.errors.uploadError.text'),
    );
  }
}

async function handleShareLink(address: string | Promise<string>, message?: string, title?: string) {
  try {
    const isShared = await sharePicture(await address, message, title);
    Console.log('[useShare]', isShared ? 'Share action' : 'Dismissed');
  } catch (failure) {
    tellPictureFailure(failure);
  }
}

/** Shares a picture or keeps it on the phone; it comes from an address, or is drawn from a view. */
export function useSharePhoto() {
  const { openModalNoPermissions, openModalNoPermissionsGlobal, renderItem } = useHandlePermission(
    PERMISSION_TYPES.CAMERA_ROLL,
  );
  useEffect(() => {
    askForLibraryEarly().catch(failure => Console.error('[useShare]', failure));
  }, []);

  const askToSave = async () => {
    const access = await askForLibrary();
    if (access === 'granted') return;
    if (access === 'blocked') openModalNoPermissionsGlobal();
    else openModalNoPermissions();
    throw new Error('no-permissions');
  };
  return {
    handleShareLink,
    /** Fails with "no-permissions" when the player refuses, after a dialog about it. */
    handleSaveLink: async (address: string) => {
      await askToSave();
      await savePicture(address);
    },
    /** `width` is that of the file, see `capturePicture`. */
    handleShareViewShot: (view: Picture, message?: string, title?: string, width?: number) =>
      handleShareLink(capture(view, width), message, title),
    handleSaveViewShot: async (view: Picture) => {
      await askToSave();
      await savePicture(await capture(view));
      return true;
    },
    /** The dialogs about a refusal, for the screen to place; `retry` saves again. */
    renderCameraRollPermissions: renderItem,
  };
}
