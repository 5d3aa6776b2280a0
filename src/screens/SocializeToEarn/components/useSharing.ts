import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import type { View } from 'react-native';
import { tellPictureFailure, useSharePhoto } from '@/components/dialogs/ModalShareOrSave/useSharePhoto';
import { i18n } from '@/i18n/i18n';
import { holdPicture } from '@/platform/sharing';
import { toastSuccess } from '@/providers/errors/toasts';
import { waitForShare } from '@/utils/delays';
import { isWeb } from '@/utils/env';

/** Takes a picture out of the game: into the photo library, to another app, or out of the browser. */
export function useSharing(picture: RefObject<View | null>, isOpen: boolean, width?: number) {
  const { handleSaveViewShot, handleShareViewShot, renderCameraRollPermissions } = useSharePhoto();
  const [busy, setBusy] = useState({ download: false, share: false });

  // All parts are held from now on: the line may break before the player has chosen.
  const hold = useEffectEvent(() => {
    holdPicture(picture).catch(failure => Console.log('[useSharing] Not complete yet', failure));
  });
  useEffect(() => {
    if (isOpen) hold();
  }, [isOpen]);

  const tell = (failure: unknown) => {
    const isRefused = failure instanceof Error && failure.message === 'no-permissions'; // a dialog has told it
    if (!isRefused) tellPictureFailure(failure);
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
