import { Locked } from '@/components/frame/AppLock/Locked';
import { PassCodeWrapper } from '@/components/frame/AppLock/PassCodeWrapper';
import { usePassCodeEntry } from '@/components/frame/AppLock/usePassCodeEntry';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { appLock } from '@/platform/appLock';
import { toastSuccess } from '@/providers/errors/toasts';
import { waitForToast } from '@/utils/delays';

function SecondEntry({ change }: { change: boolean }) {
  const { t } = useTexts();
  const { pop, replaceBoth } = useNavigation();

  const finishChange = async () => {
    pop(2);
    await waitForToast();
    toastSuccess(t('passcode.toasts.change'), undefined, 'top');
  };
  const enable = async () => {
    await appLock.enablePassCode();
    const canOfferBiometrics = await appLock.checkBiometricAvailability().catch(() => false);
    replaceBoth(canOfferBiometrics ? ROUTES.PASSCODE_FACEID : ROUTES.PASSCODE_SUCCESS);
  };

  const entry = usePassCodeEntry({
    check: code => appLock.checkPassCode(code, true),
    refusal: t('passcode.confirm.error'),
    async onPassed(code) {
      await appLock.savePassCodeToStorage(code);
      await (change ? finishChange() : enable());
    },
  });
  return (
    <PassCodeWrapper
      {...entry}
      header={t('passcode.confirm.title')}
      title={t('passcode.confirm.title')}
      text={t('passcode.confirm.subTitle')}
    />
  );
}

export const PassCodeConfirmScreen = ({ route }: ScreenProps<typeof ROUTES.PASSCODE_CONFIRM>) => (
  <Locked>
    <SecondEntry change={route.params.change} />
  </Locked>
);
