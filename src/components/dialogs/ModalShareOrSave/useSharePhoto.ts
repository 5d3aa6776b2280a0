import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';
import { PERMISSION_TYPES, useHandlePermission } from '@/components/dialogs/PermissionModal/useHandlePermission';
import { askForLibrary, askForLibraryEarly, capturePicture, savePicture, sharePicture } from '@/platform/sharing';
import { toastErrorUnknown } from '@/providers/errors/toasts';

type Picture = RefObject<View | null>;

async function handleShareLink(address: string | Promise<string>, message?: string, title?: string) {
  try {
    const isShared = await sharePicture(await address, message, title);
    Console.log('[useShare]', isShared ? 'Share action' : 'Dismissed');
  } catch (failure) {
    Console.error('[useShare]', failure);
    toastErrorUnknown();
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
      handleShareLink(capturePicture(view, width), message, title),
    handleSaveViewShot: async (view: Picture) => {
      await askToSave();
      await savePicture(await capturePicture(view));
      return true;
    },
    /** The dialogs about a refusal, for the screen to place; `retry` saves again. */
    renderCameraRollPermissions: renderItem,
  };
}
