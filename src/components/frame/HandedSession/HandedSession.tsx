import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { GET_SESSION_OWNER } from '@/api/documents/account';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { useTexts } from '@/i18n/useTexts';
import { signInReturn } from '@/platform/signInReturn';
import { useSession } from '@/providers/SessionProvider/SessionProvider';

type Handed = NonNullable<ReturnType<typeof signInReturn.takeHanded>> & { name: string };

/** Goes on in the browser as the player of the phone that has opened it, once they have read whose account it is. */
export function HandedSession() {
  const { t } = useTexts();
  const client = useApolloClient();
  const { isLoaded, sessionToken, setSessionToken } = useSession();
  const [handed, setHanded] = useState<Handed>();
  // Who signs out later isn't asked again.
  if (handed && sessionToken) setHanded(undefined);

  const ask = useEffectEvent(async () => {
    const given = signInReturn.takeHanded();
    if (!given || sessionToken) return;
    const context = { session: given.session };
    const { data } = await client.query({ query: GET_SESSION_OWNER, fetchPolicy: 'no-cache', context });
    if (data) setHanded({ ...given, name: data.me.email || data.me.username || '' });
  });
  useEffect(() => {
    if (isLoaded) ask().catch(failure => Console.log('[HandedSession] Not usable', failure));
  }, [isLoaded]);

  async function goOn({ session, page }: Handed) {
    await setSessionToken(session);
    signInReturn.openPage(page);
  }

  return (
    <CustomModal
      isVisible={handed !== undefined}
      icon={<ImageZolvard type="attention" />}
      titleText={t('login.handedSession.title', { name: handed?.name ?? '' })}
      infoText={t('login.handedSession.text')}
      firstButtonText={t('login.handedSession.confirm')}
      onFirstButtonClick={() => handed && goOn(handed)}
      secondButtonText={t('login.handedSession.cancel')}
      onSecondButtonClick={() => setHanded(undefined)}
    />
  );
}
