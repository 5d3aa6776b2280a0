import { useEffect, useEffectEvent, useState } from 'react';
import { i18n } from '@/i18n/i18n';
import { instagramAccess } from '@/platform/instagramAccess';
import { useAppLoading } from '@/providers/AppLoadingProvider/AppLoadingProvider';
import { toastSuccess } from '@/providers/errors/toasts';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { useLinkInstagram } from './useLinkInstagram';

/** Links the account for which this page had left for Instagram, as soon as it is known who the player is. */
export function ReturnFromInstagram() {
  const id = useUser().user?.id;
  const { isSplashAnimationComplete } = useAppLoading();
  const [isLinked, setIsLinked] = useState(false);
  const { link, dialogs } = useLinkInstagram(() => setIsLinked(true));
  const goOn = useEffectEvent((playerId: string) => {
    const code = instagramAccess.takeReturned(playerId);
    if (code) void link(code);
  });
  useEffect(() => {
    if (id) goOn(id);
  }, [id]);
  useEffect(() => {
    if (isLinked && isSplashAnimationComplete) toastSuccess(i18n.t('socialMediaConnect.success.linkInstagram'));
  }, [isLinked, isSplashAnimationComplete]);
  return dialogs;
}
