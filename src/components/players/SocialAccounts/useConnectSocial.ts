import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { mutate } from '@/api/requests';
import type { User } from '@/api/types';
import type { SocialId } from '@/components/players/SocialIcons/socials';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { i18n } from '@/i18n/i18n';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastSuccess } from '@/providers/errors/toasts';
import { waitForToast } from '@/utils/delays';
import { getSocialUsername, isShareLink } from './getSocialUsername';
import { PLATFORMS, refusalOf } from './platforms';
import { useAccountChange } from './useAccountChange';

/** Links the player's account on a platform by its name, and unlinks it. */
export function useConnectSocial(
  id: SocialId,
  onCompletedLinking?: (player: User) => void,
  onSheet?: (isOpen: boolean) => void,
) {
  const client = useApolloClient();
  const { isBusy, change } = useAccountChange();
  const [username, setUsername] = useState('');
  const [error, setError] = useState('');
  /** It isn't worth another try with the same name. */
  const [isRefused, setIsRefused] = useState(false);
  const sheet = useVisibleHook(
    false,
    () => onSheet?.(true),
    () => onSheet?.(false),
  );
  const preview = useVisibleHook();
  const question = useVisibleHook();
  const platform = PLATFORMS[id];

  const finish = (player: User) => {
    sheet.close();
    preview.close();
    onCompletedLinking?.(player);
  };

  async function link() {
    setError('');
    try {
      const player = await change(mutate(client, platform.link, { username }), user => Boolean(user[id]));
      if (platform.linked) toastSuccess(i18n.t(platform.linked));
      finish(player);
    } catch (failure) {
      preview.close();
      const refusal = refusalOf(platform, failure);
      if (!refusal) errorsHandler(failure);
      setError(i18n.t(refusal?.text ?? `${platform.texts}.errors.somethingWrong`));
      setIsRefused(refusal !== undefined && !refusal.mayPass);
    }
  }

  async function unlink() {
    question.close();
    try {
      await change(mutate(client, platform.unlink, {}), user => !user[id]);
      await waitForToast();
      toastSuccess(i18n.t(platform.unlinked));
    } catch (failure) {
      await waitForToast();
      errorsHandler(failure, true);
    }
  }

  return {
    username,
    changeUsername(text: string) {
      setError(
        id === 'facebook' && isShareLink(text)
          ? i18n.t('socialMediaConnect.connectFacebookModal.errors.shareLink')
          : '',
      );
      setIsRefused(false);
      setUsername(getSocialUsername(text, username));
    },
    error,
    canConnect: Boolean(username) && !isRefused,
    isBusy,
    sheet,
    preview,
    question,
    link,
    unlink,
    /** An account was linked: the sheet is done. */
    finish,
  };
}
