import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  ComingSoon as CollectionDetailedPet,
  ComingSoon as CollectionPetLevelUpCheckout,
  ComingSoon as CollectionPetLevelUpSuccess,
  ComingSoon as CollectionPetRankUpCheckout,
  ComingSoon as CollectionPetRankUpSuccess,
  ComingSoon as CollectionPetHealUpCheckout,
  ComingSoon as CollectionPetHealUpSuccess,
  ComingSoon as CollectionMultiplePetsHealUpCheckout,
  ComingSoon as CollectionMultiplePetsHealUpProceeding,
  ComingSoon as CollectionMultiplePetsHealUpSuccess,
  ComingSoon as CollectionPetReviveCheckout,
  ComingSoon as CollectionPetReviveSuccess,
  ComingSoon as CollectionPetAgeReviveCheckout,
  ComingSoon as CollectionPetAgeReviveSuccess,
  ComingSoon as YourPetsAreHungry,
} from '@/components/ComingSoon/ComingSoon';

export { CollectionAllScreen as CollectionMain } from './CollectionAllScreen';

export const Collection = innerTabs(ROUTES.COLLECTION);
