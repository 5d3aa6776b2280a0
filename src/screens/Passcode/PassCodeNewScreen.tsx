import { useIsFocused } from '@react-navigation/native';
import { Locked } from '@/components/frame/AppLock/Locked';
import { PassCodeWrapper } from '@/components/frame/AppLock/PassCodeWrapper';
import { usePassCodeEntry } from '@/components/frame/AppLock/usePassCodeEntry';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { appLock } from '@/platform/appLock';

type Props = { of: 'new' | 'change' };

function FirstEntry({ of }: Props) {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  const { code, setCode } = usePassCodeEntry({
    onPassed: async typed => {
      await appLock.saveTmpPassCodeToStorage(typed);
      navigate(ROUTES.PASSCODE_CONFIRM, { change: of === 'change' });
    },
  });
  return (
    <PassCodeWrapper
      code={code}
      setCode={setCode}
      header={t(`passcode.${of}.title`)}
      title={t(`passcode.${of}.title`)}
      text={t(`passcode.${of}.subTitle`)}
    />
  );
}

/** The first time that a code is typed; who comes back from the confirmation begins anew. */
function PassCodeEntryScreen({ of }: Props) {
  const isFocused = useIsFocused();
  return <Locked>{isFocused && <FirstEntry of={of} />}</Locked>;
}

export const PassCodeNewScreen = () => <PassCodeEntryScreen of="new" />;
export const PassCodeChangeScreen = () => <PassCodeEntryScreen of="change" />;
