import { useState } from 'react';
import { Linking } from 'react-native';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { useTexts } from '@/i18n/useTexts';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { openUrlOrShowError } from '@/providers/errors/openUrlOrShowError';
import { isAndroid, isIOS, isWeb } from '@/utils/env';

export const PERMISSION_TYPES = { CAMERA: 'Camera', LOCATION: 'Location', CAMERA_ROLL: 'CameraRoll' } as const;
type Permission = (typeof PERMISSION_TYPES)[keyof typeof PERMISSION_TYPES];

async function openSettings(isLocation: boolean) {
  if (isIOS) await openUrlOrShowError('app-settings:');
  if (isAndroid) {
    const opening = isLocation
      ? Linking.sendIntent('android.settings.LOCATION_SOURCE_SETTINGS')
      : Linking.openSettings();
    await opening.catch(failure => errorsHandler(failure, true));
  }
}

type Dialog = 'again' | 'settings' | 'browser';

/** The dialogs that tell of a refused permission; the screen places them with `renderItem`. */
export function useHandlePermission(permission: Permission) {
  const { t } = useTexts();
  const [dialog, setDialog] = useState<Dialog>();
  const [isGlobalLocationSetting, setIsGlobalLocationSetting] = useState(false);
  const close = () => setDialog(undefined);

  const texts = {
    icon: <ImageZolvard type="redX" />,
    titleText: t(`modal.askFor${permission}Permissions.title`),
    infoText: t(`modal.askFor${permission}Permissions.text`),
    secondButtonText: t('modal.cancel'),
    onSecondButtonClick: close,
  };

  /** Draws the dialogs; `retry` asks again. */
  const renderItem = (retry: () => unknown) => (
    <>
      <CustomModal
        {...texts}
        isVisible={dialog === 'again'}
        firstButtonText={t('modal.askForPermissions')}
        onFirstButtonClick={() => {
          close();
          retry();
        }}
      />
      <CustomModal
        {...texts}
        isVisible={dialog === 'settings'}
        firstButtonText={t('modal.goToSettings')}
        onFirstButtonClick={() => {
          close();
          setIsGlobalLocationSetting(false);
          void openSettings(isGlobalLocationSetting);
        }}
      />
      {isWeb && (
        <CustomModal
          isVisible={dialog === 'browser'}
          icon={texts.icon}
          titleText={t('modal.askForLocationPermissionsWeb.title')}
          infoText={t('modal.askForLocationPermissionsWeb.text')}
          additionalText={t('modal.askForLocationPermissionsWeb.additionalText')}
          firstButtonType="outline"
          firstButtonText={t('modal.askForLocationPermissionsWeb.button')}
          onFirstButtonClick={close}
          onRequestClose={close}
        />
      )}
    </>
  );

  return {
    openModalNoPermissions: () => setDialog('again'),
    closeModalNoPermissions: close,
    openModalNoPermissionsGlobal: () => setDialog('settings'),
    closeModalNoPermissionsGlobal: close,
    openModalNoPermissionsGlobalWeb: () => setDialog('browser'),
    /** The settings of the phone's location services are the ones to open next. */
    setIsGlobalLocationSetting,
    renderItem,
  };
}
