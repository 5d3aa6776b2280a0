import { useEffect, useEffectEvent } from 'react';
import { i18n } from '@/i18n/i18n';
import { instagramAccess } from '@/platform/instagramAccess';
import { toastSuccess } from '@/providers/errors/toasts';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { useLinkInstagram } from './useLinkInstagram';

/** Links the account for which this page had left for Instagram, as soon as it is known who the player is. */
export function ReturnFromInstagram() {
  const id = useUser().user?.id;
  const { link, dialogs } = useLinkInstagram(() => toastSuccess(i18n.t('socialMediaConnect.success.linkInstagram')));
  const goOn = useEffectEvent((playerId: string) => {
    const code = instagramAccess.takeReturned(playerId);
    if (code) void link(code);
  });
  useEffect(() => {
    if (id) goOn(id);
  }, [id]);
  return dialogs;
}
