import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { GET_SESSION_OWNER } from '@/api/documents/account';
import { hasSessionEnded } from '@/api/session';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { useTexts } from '@/i18n/useTexts';
import { signInReturn } from '@/platform/signInReturn';
import { useSession } from '@/providers/SessionProvider/SessionProvider';

type Handed = NonNullable<ReturnType<typeof signInReturn.takeHanded>> & {
  name: string;
  /** In whose place the player would come. */
  former: string | null;
};

/** Goes on in the browser as the player of the phone that has opened it, once they have read whose account it is. */
export function HandedSession() {
  const { t } = useTexts();
  const client = useApolloClient();
  const { isLoaded, sessionToken, setSessionToken } = useSession();
  const [handed, setHanded] = useState<Handed>();
  // Who signs in or out meanwhile isn't asked any more.
  if (handed && handed.former !== sessionToken) setHanded(undefined);

  const ask = useEffectEvent(async () => {
    const given = signInReturn.takeHanded();
    if (!given || given.session === sessionToken || (await hasSessionEnded(given.session))) return;
    const askOwner = async (session: string) =>
      (await client.query({ query: GET_SESSION_OWNER, fetchPolicy: 'no-cache', context: { session } })).data?.me;
    const next = await askOwner(given.session);
    const present = sessionToken && (await askOwner(sessionToken)); // together, they would share one answer
    if (!next || (present && present.id === next.id)) return;
    setHanded({ ...given, name: next.email || next.username || '', former: sessionToken });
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
