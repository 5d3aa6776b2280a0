import { useNavigation } from '@/hooks/useNavigation';
import { ROUTES } from '@/navigation/routes';
import type { Offer } from './components/MarketPlacePetCard';

/** Opens the page of a pet over whatever is open, also over another pet's. */
export function useOpenOffer() {
  const { push } = useNavigation();
  return ({ pet, cancelTransactionValuesStringified }: Offer) =>
    push(ROUTES.MARKETPLACE_OVERVIEW_GROUP, {
      screen: ROUTES.MARKETPLACE_OVERVIEW,
      params: { petId: pet.id, cancelTransactionValuesStringified },
    });
}
