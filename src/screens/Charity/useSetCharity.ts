import { useApolloClient } from '@apollo/client/react';
import { SET_CHARITY } from '@/api/documents/wallet';
import { mutate } from '@/api/requests';
import { useNavigation } from '@/hooks/useNavigation';
import { useUserChange } from '@/hooks/useUserChange';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastSuccess } from '@/providers/errors/toasts';
import { useUser } from '@/providers/UserProvider/UserProvider';
import type { Organization } from './useCharity';

/** Changes to whom the player gives, and how much. The server takes both at once. */
export function useSetCharity() {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  const { user } = useUser();
  const { isBusy, change } = useUserChange();
  const client = useApolloClient();

  /** Answers whether it's done. */
  function save(charity: Organization | null | undefined, donationPercent: number) {
    const charityId = charity?.id ?? '';
    const request = mutate(client, SET_CHARITY, { charityId, donationPercent });
    return change(
      request.then(() => ({ charity, charityDonationPercentage: donationPercent })),
      player => player.charity?.id === charityId && player.charityDonationPercentage === donationPercent,
    ).then(
      () => true,
      (failure: unknown) => {
        errorsHandler(failure, true);
        return false;
      },
    );
  }

  return {
    isSetCharityLoading: isBusy,
    async savePercents(donationPercent: number) {
      const isSaved = await save(user?.charity, donationPercent);
      if (isSaved) toastSuccess(undefined, t('charity.saveSuccess'));
      return isSaved;
    },
    async saveOrganization(charity: Organization) {
      if (charity.id === user?.charity?.id) return navigate(ROUTES.CHARITY);
      if (!(await save(charity, user?.charityDonationPercentage ?? 0))) return;
      navigate(ROUTES.CHARITY);
      toastSuccess(t('charity.changeOrganizationSuccess'));
    },
  };
}
