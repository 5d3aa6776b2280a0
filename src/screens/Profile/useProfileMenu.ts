import { Linking } from 'react-native';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { getWebAppAuthUrl } from '@/navigation/links';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { openUrlOrShowError } from '@/providers/errors/openUrlOrShowError';
import { toastError, toastErrorUnknown, toastSuccess } from '@/providers/errors/toasts';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { sendSupportMail } from './supportMail';

type Page = 'knowledgeBaseUrl' | 'privacyPolicyUrl' | 'termsOfUseUrl';

export type MenuActions = ReturnType<typeof useProfileMenu>;

/** What the entries of the menu do. */
export function useProfileMenu(openChat: () => void) {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  const { user } = useUser();
  const { config } = useConfig();
  return {
    navigate,
    openChat,
    async writeMail() {
      if (!user || !config?.supportEmail) return;
      try {
        const status = await sendSupportMail(config.supportEmail, user);
        if (status === 'sent') toastSuccess(t('profile.support.success.title'), t('profile.support.success.text'));
        else if (status !== 'undetermined') toastError(t('profile.support.notSent.text'));
      } catch {
        Console.error('[SupportMail] No mail application opens'); // The failure may repeat the mail.
        toastError(t('profile.support.errorOpen.text'));
      }
    },
    openPage: (page: Page) => openUrlOrShowError(config?.[page] ?? null),
    async openWebApp() {
      try {
        const url = await getWebAppAuthUrl();
        if (url) await Linking.openURL(url);
      } catch {
        toastErrorUnknown(); // The failure may repeat the address, which carries the session.
      }
    },
  };
}
