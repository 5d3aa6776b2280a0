import { Link } from '@/components/controls/Link/Link';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { openUrlOrShowError } from '@/providers/errors/openUrlOrShowError';

export function Agreement() {
  const { t } = useTexts();
  const { config } = useConfig();
  const open = (address?: string | null) => () => {
    if (address) void openUrlOrShowError(address);
  };
  return (
    <TypoText type="BODY_LITTLE">
      {t('login.creatingAccount')} <Link onPress={open(config?.privacyPolicyUrl)}>{t('login.privacyPolicy')}</Link>{' '}
      {t('login.and')} <Link onPress={open(config?.termsOfUseUrl)}>{t('login.termsOfUse')}</Link>
    </TypoText>
  );
}
