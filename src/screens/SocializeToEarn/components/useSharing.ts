import { type RefObject, useState } from 'react';
import type { View } from 'react-native';
import { useSharePhoto } from '@/components/dialogs/ModalShareOrSave/useSharePhoto';
import { i18n } from '@/i18n/i18n';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastSuccess } from '@/providers/errors/toasts';
import { waitForShare } from '@/utils/delays';
import { isWeb } from '@/utils/env';

/** Takes a picture out of the game: into the photo library, to another app, or out of the browser. */
export function useSharing(picture: RefObject<View | null>, width?: number) {
  const { handleSaveViewShot, handleShareViewShot, renderCameraRollPermissions } = useSharePhoto();
  const [busy, setBusy] = useState({ download: false, share: false });

  const tell = (failure: unknown) => {
    const isRefused = failure instanceof Error && failure.message === 'no-permissions'; // a dialog has told it
    if (!isRefused) errorsHandler(failure, true);
  };
  const run = (kind: 'download' | 'share', act: () => Promise<unknown>) => async () => {
    setBusy(held => ({ ...held, [kind]: true }));
    await waitForShare();
    if (picture.current) await act().catch(tell); // or the player has left
    setBusy(held => ({ ...held, [kind]: false }));
  };
  const pass = () => handleShareViewShot(picture, undefined, undefined, width);
  const save = async () => {
    await handleSaveViewShot(picture);
    toastSuccess(undefined, i18n.t('socializeToEarn.shareYourPetPhoto.modalShareYourPhoto.saveSuccess'), 'top');
  };

  return {
    busy,
    download: run('download', isWeb ? pass : save),
    share: run('share', pass),
    /** The dialogs about a refused photo library, which may try again. */
    renderPermissions: () => renderCameraRollPermissions(() => handleSaveViewShot(picture).catch(tell)),
  };
}
