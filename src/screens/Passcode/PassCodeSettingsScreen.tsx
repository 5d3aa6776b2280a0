import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/controls/Divider/Divider';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { MenuItem } from '@/components/controls/MenuItem/MenuItem';
import { Switch } from '@/components/controls/Switch/Switch';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { Locked } from '@/components/frame/AppLock/Locked';
import { useLocalAuthentication } from '@/components/frame/AppLock/useLocalAuthentication';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { appLock } from '@/platform/appLock';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastSuccess } from '@/providers/errors/toasts';
import type { ThemeName } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { waitForNavigation } from '@/utils/delays';

/** Whether the phone can tell its player, and whether the lock makes use of it. */
function useBiometricSetting() {
  const { t } = useTexts();
  const { handleEnableBiometric } = useLocalAuthentication();
  const [isAvailable, setIsAvailable] = useState(false);
  const [isOn, setIsOn] = useState(false);

  useEffect(() => {
    Promise.all([appLock.checkBiometricAvailability(), appLock.checkBiometricEnabled()]).then(
      ([available, enabled]) => {
        setIsAvailable(available);
        setIsOn(enabled);
      },
      (error: unknown) => errorsHandler(error),
    );
  }, []);

  const show = (isNowOn: boolean) => {
    setIsOn(isNowOn);
    toastSuccess(t(isNowOn ? 'passcode.toasts.biometricOn' : 'passcode.toasts.biometricOff'), undefined, 'top');
  };
  const toggle = async () => {
    try {
      if (!isOn) return await handleEnableBiometric(() => show(true));
      await appLock.disableBiometric();
      show(false);
    } catch (error) {
      errorsHandler(error, true);
    }
  };
  return { isAvailable, isOn, toggle };
}

function Settings() {
  const { t } = useTexts();
  const themed = useThemedStyles(createStyles);
  const { navigate, goBack } = useNavigation();
  const biometric = useBiometricSetting();
  const removal = useVisibleHook();

  const turnOff = async () => {
    removal.close();
    try {
      await appLock.disablePassCode();
    } catch (error) {
      return errorsHandler(error, true);
    }
    goBack();
    await waitForNavigation();
    toastSuccess(t('passcode.toasts.turnOff'), undefined, 'top');
  };

  return (
    <Page>
      <NavigationBar filled={false} backIcon title={t('passcode.passcode')} />
      <View style={themed.box}>
        <MenuItem title={t('passcode.change.title')} onPress={() => navigate(ROUTES.PASSCODE_CHANGE)} />
        <Divider />
        <MenuItem title={t('passcode.settings.turnOff')} onPress={removal.open} />
        {biometric.isAvailable && <Divider />}
        {biometric.isAvailable && (
          <Switch
            id="faceId"
            withBorder={false}
            withPadding={false}
            title={t('passcode.settings.biometric.title')}
            description={t('passcode.settings.biometric.subTitle')}
            isActive={biometric.isOn}
            onChange={biometric.toggle}
          />
        )}
      </View>
      <CustomModal
        isVisible={removal.isVisible}
        icon={<ImageZolvard type="attention" />}
        titleText={t('passcode.modalRemove.title')}
        infoText={t('passcode.modalRemove.subTitle')}
        firstButtonText={t('general.BUTTONS.turnOff')}
        onFirstButtonClick={turnOff}
        secondButtonText={t('general.BUTTONS.cancel')}
        onSecondButtonClick={removal.close}
      />
    </Page>
  );
}

export const PassCodeSettingsScreen = () => (
  <Locked>
    <Settings />
  </Locked>
);

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    box: { ...stylesContainerWithBorderDefault(theme), margin: scale(20) },
  });
