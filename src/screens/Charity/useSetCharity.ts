import { useApolloClient } from '@apollo/client/react';
import { SET_CHARITY } from '@/api/documents/wallet';
import { mutate } from '@/api/requests';
import type { User } from '@/api/types';
import { useNavigation } from '@/hooks/useNavigation';
import { useUserChange } from '@/hooks/useUserChange';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastSuccess } from '@/providers/errors/toasts';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { within } from '@/utils/delays';
import type { Organization } from './useCharity';

/** So long a save waits to learn what else has been changed. */
const PATIENCE = 3000;

/** Changes to whom the player gives, and how much. */
export function useSetCharity() {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  const { user, reloadUser } = useUser();
  const { isBusy, change } = useUserChange();
  const client = useApolloClient();

  /** The server takes both values at once. The other one stays, also if another device has just changed it. */
  async function send(own: Partial<User>) {
    const player = (await within(PATIENCE, reloadUser())) ?? user;
    const { charity, charityDonationPercentage = 0 } = { ...player, ...own };
    await mutate(client, SET_CHARITY, { charityId: charity?.id ?? '', donationPercent: charityDonationPercentage });
    return own;
  }

  /** Answers whether it's done. */
  const save = (own: Partial<User>, isDone: (player: User) => boolean) =>
    change(send(own), isDone).then(
      () => true,
      (failure: unknown) => {
        errorsHandler(failure, true);
        return false;
      },
    );

  return {
    isSetCharityLoading: isBusy,
    async savePercents(donationPercent: number) {
      const isSaved = await save(
        { charityDonationPercentage: donationPercent },
        player => player.charityDonationPercentage === donationPercent,
      );
      if (isSaved) toastSuccess(undefined, t('charity.saveSuccess'));
      return isSaved;
    },
    async saveOrganization(charity: Organization) {
      if (charity.id === user?.charity?.id) return navigate(ROUTES.CHARITY);
      if (!(await save({ charity }, player => player.charity?.id === charity.id))) return;
      navigate(ROUTES.CHARITY);
      toastSuccess(t('charity.changeOrganizationSuccess'));
    },
  };
}
