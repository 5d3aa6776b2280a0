import { Locked } from '@/components/frame/AppLock/Locked';
import { PassCodeWrapper } from '@/components/frame/AppLock/PassCodeWrapper';
import { usePassCodeEntry } from '@/components/frame/AppLock/usePassCodeEntry';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { appLock } from '@/platform/appLock';

/** The first time that a code is typed. */
function FirstEntry({ of }: { of: 'new' | 'change' }) {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  const { code, setCode } = usePassCodeEntry({
    onPassed: async typed => {
      await appLock.saveTmpPassCodeToStorage(typed);
      navigate(ROUTES.PASSCODE_CONFIRM, { change: of === 'change' });
    },
  });
  useOnFocus(() => setCode('')); // who comes back from the confirmation begins anew
  return (
    <Locked>
      <PassCodeWrapper
        code={code}
        setCode={setCode}
        header={t(`passcode.${of}.title`)}
        title={t(`passcode.${of}.title`)}
        text={t(`passcode.${of}.subTitle`)}
      />
    </Locked>
  );
}

export const PassCodeNewScreen = () => <FirstEntry of="new" />;
export const PassCodeChangeScreen = () => <FirstEntry of="change" />;
