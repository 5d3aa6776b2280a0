import { useIsFocused } from '@react-navigation/native';
import { CHARITIES } from '@/api/documents/wallet';
import type { Charity, User } from '@/api/types';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useRecord } from '@/providers/loaders/useRecord';
import { useUser } from '@/providers/UserProvider/UserProvider';

/** As the list has it, or as the player's record does. */
export type Organization = NonNullable<User['charity']> & Partial<Pick<Charity, 'twitter' | 'email'>>;

/** All organisations that take donations. */
export function useCharity() {
  const { user } = useUser();
  const { data, ...loader } = useRecord(
    CHARITIES,
    {},
    {
      fetchPolicy: 'cache-and-network',
      isActive: useIsFocused(),
      onError: failure => errorsHandler(failure, true),
    },
  );
  const charities = data?.charities;
  return {
    ...loader,
    charities,
    /** In place of one that is gone there is the first. Before the list has come, only the player's own is known. */
    getCharityById(id: string): Organization | undefined {
      if (!charities) return user?.charity?.id === id ? user.charity : undefined;
      return charities.find(charity => charity.id === id) ?? charities[0];
    },
  };
}
