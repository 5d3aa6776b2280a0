import { useApolloClient } from '@apollo/client/react';
import { LINK_INSTAGRAM } from '@/api/documents/account';
import { mutate } from '@/api/requests';
import type { User } from '@/api/types';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import type { InstagramCode } from '@/platform/instagramAccess';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { isGraphqlError } from '@/utils/graphqlErrors';
import { useAccountChange } from './useAccountChange';

/** Links the account that Instagram has named, and says why it can't. */
export function useLinkInstagram(onCompletedLinking: (player: User) => void) {
  const { t } = useTexts();
  const client = useApolloClient();
  const { isBusy, change } = useAccountChange();
  const duplicate = useVisibleHook();

  return {
    async link(code: InstagramCode) {
      try {
        onCompletedLinking(await change(mutate(client, LINK_INSTAGRAM, code), ({ instagram }) => Boolean(instagram)));
      } catch (failure) {
        if (isGraphqlError(failure, 'INSTAGRAM_ALREADY_LINKED')) duplicate.open();
        else errorsHandler(failure, true);
      }
    },
    dialogs: (
      <>
        <CustomModal
          isVisible={duplicate.isVisible}
          icon={<ImageZolvard type="redX" />}
          titleText={t('socialMediaConnect.errors.duplicate.title', { social: 'Instagram' })}
          infoText={t('socialMediaConnect.errors.duplicate.text')}
          firstButtonType="outline"
          firstButtonText={t('socialMediaConnect.errors.duplicate.button')}
          onFirstButtonClick={duplicate.close}
          onRequestClose={duplicate.close}
        />
        <ModalLoader isVisible={isBusy} text={t('general.loading')} />
      </>
    ),
  };
}
