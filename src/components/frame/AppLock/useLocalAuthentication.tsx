import { useEffect, useState } from 'react';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { appLock } from '@/platform/appLock';
import type { PromptTexts } from '@/platform/biometrics';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastError } from '@/providers/errors/toasts';
import { waitForToast } from '@/utils/delays';
import { lockVisit } from './lockVisit';
import { PassCodeCheck } from './PassCodeCheck';

type Action = () => void;

const isBiometricReady = async () => {
  try {
    return (await appLock.checkBiometricAvailability()) && (await appLock.checkBiometricEnabled());
  } catch (error) {
    Console.error('[AppLock] Biometrics are out of order', error);
    return false;
  }
};

const enableBiometric = async (texts: PromptTexts) => {
  try {
    if (!(await appLock.promptBiometric(texts))) return false;
    await appLock.enableBiometric();
    return true;
  } catch (error) {
    errorsHandler(error);
    return false;
  }
};

/**
 * Puts the app lock in front of an action. The screen places `renderPassCodeCheck()` above its other content.
 * `onClosed` is told when the player leaves the passcode sheet without passing.
 */
export function useLocalAuthentication(onClosed?: Action) {
  const { t } = useTexts();
  const { replace } = useNavigation();
  const [isAuth, setIsAuth] = useState(false);
  const [authLoading, setAuthLoading] = useState(false);
  const [asked, setAsked] = useState<{ action?: Action }>();

  const promptTexts = {
    promptMessage: t('passcode.settings.biometric.title'),
    cancelLabel: t('general.cancel'),
  };

  useEffect(() => lockVisit.enter(), []);

  const pass = (action?: Action) => {
    lockVisit.pass();
    setIsAuth(true);
    setAsked(undefined);
    action?.();
  };

  const localAuth = async (action?: Action) => {
    setAuthLoading(true);
    const isOpen =
      !(await appLock.checkAuthEnabled()) ||
      ((await isBiometricReady()) && (await appLock.promptBiometric(promptTexts)));
    setAuthLoading(false);
    if (isOpen) return pass(action);
    lockVisit.end();
    setIsAuth(false);
    setAsked({ action });
  };

  /** From the offer after a new passcode, a failed prompt leads on to the settings. */
  const handleEnableBiometric = async (onSuccess?: Action, fromOffer = false) => {
    setAuthLoading(true);
    const isOn = await enableBiometric(promptTexts);
    setAuthLoading(false);
    if (isOn) return onSuccess?.();
    if (fromOffer) {
      replace(ROUTES.PASSCODE_SETTINGS);
      await waitForToast();
    }
    toastError(t('passcode.toasts.biometricError'), undefined, 'top');
  };

  const renderPassCodeCheck = () =>
    asked && (
      <PassCodeCheck
        onPassed={() => pass(asked.action)}
        onClose={() => {
          setAsked(undefined);
          onClosed?.();
        }}
      />
    );

  return { ...appLock, localAuth, authLoading, isAuth, renderPassCodeCheck, handleEnableBiometric };
}
