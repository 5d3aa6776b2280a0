import type { User } from '@/api/types';
import { Button } from '@/components/controls/Button/Button';
import { useTexts } from '@/i18n/useTexts';
import { instagramAccess } from '@/platform/instagramAccess';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { useLinkInstagram } from './useLinkInstagram';

/** The way to link an account by signing in to Instagram. */
export function ConnectInstagram({ onCompletedLinking }: { onCompletedLinking: (player: User) => void }) {
  const { t } = useTexts();
  const { user } = useUser();
  const { config } = useConfig();
  const { link, dialogs } = useLinkInstagram(onCompletedLinking);
  const ask = () => {
    if (!user) return;
    instagramAccess
      .ask(config?.instagramClientId ?? '', user.id)
      .then(code => code && link(code))
      .catch(failure => Console.error('[ConnectInstagram]', failure));
  };
  return (
    <>
      <Button
        type="text"
        size="md"
        title={t('socialMediaConnect.connectInstagramModal.viaInstagram')}
        containerStyle={{ alignSelf: 'center' }}
        debouncedPress
        onPress={ask}
      />
      {dialogs}
    </>
  );
}
