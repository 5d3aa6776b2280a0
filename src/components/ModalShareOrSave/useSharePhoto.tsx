import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';
import { PERMISSION_TYPES, useHandlePermission } from '@/components/PermissionModal/useHandlePermission';
import { toastErrorUnknown } from '@/providers/toasts';
import { askForLibrary, askForLibraryEarly, capturePicture, savePicture, sharePicture } from '@/platform/sharing';

type ViewShot = RefObject<View | null>;

async function share(address: string, message?: string, title?: string) {
  try {
    await sharePicture(address, message, title);
    Console.log('[useShare] Share action');
  } catch (failure) {
    Console.error('[useShare]', failure);
    toastErrorUnknown();
  }
}

/** Shares pictures, or puts them into the photo library; a view can be drawn into one first. */
export function useSharePhoto() {
  const { openModalNoPermissions, openModalNoPermissionsGlobal, renderItem } = useHandlePermission(
    PERMISSION_TYPES.CAMERA_ROLL,
  );
  useEffect(() => {
    askForLibraryEarly().catch(failure => Console.error('[useShare]', failure));
  }, []);

  const enterLibrary = async () => {
    const access = await askForLibrary();
    if (access === 'granted') return;
    if (access === 'blocked') openModalNoPermissionsGlobal();
    else openModalNoPermissions();
    throw new Error('no-permissions');
  };

  return {
    handleShareLink: share,
    handleShareViewShot: async (view: ViewShot, message?: string, title?: string) =>
      share(await capturePicture(view), message, title),
    /** Rejects when nothing was saved. */
    async handleSaveLink(address: string) {
      await enterLibrary();
      await savePicture(address);
    },
    async handleSaveViewShot(view: ViewShot) {
      await enterLibrary();
      await savePicture(await capturePicture(view));
    },
    /** Draws the dialogs that tell of a closed library; `retry` saves again. */
    renderCameraRollPermissions: renderItem,
  };
}
