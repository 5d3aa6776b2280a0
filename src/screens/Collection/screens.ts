/*
 * Gathers the screens of the collection under the names by which they are exported for navigation.
 * One component stands behind the five care checkouts and another behind the five care successes.
 * Their hooks tell the care by the name of the route, through `careOf`, so a further care needs an
 * alias here as well as a flow in `careFlows`.
 */
import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  CareCheckoutScreen as CollectionPetLevelUpCheckout,
  CareCheckoutScreen as CollectionPetRankUpCheckout,
  CareCheckoutScreen as CollectionPetHealUpCheckout,
  CareCheckoutScreen as CollectionPetReviveCheckout,
  CareCheckoutScreen as CollectionPetAgeReviveCheckout,
} from './CareCheckoutScreen';
export {
  CareSuccessScreen as CollectionPetLevelUpSuccess,
  CareSuccessScreen as CollectionPetRankUpSuccess,
  CareSuccessScreen as CollectionPetHealUpSuccess,
  CareSuccessScreen as CollectionPetReviveSuccess,
  CareSuccessScreen as CollectionPetAgeReviveSuccess,
} from './CareSuccessScreen';
export { CollectionAllScreen as CollectionMain } from './CollectionAllScreen';
export { YourPetsAreHungryScreen as YourPetsAreHungry } from './YourPetsAreHungryScreen';
export { CollectionDetailedPet } from './CollectionDetailedPet';
export { CollectionMultiplePetsHealProceedingScreen as CollectionMultiplePetsHealUpProceeding } from './CollectionMultiplePetsHealProceedingScreen';
export { CollectionMultiplePetsHealUpCheckoutScreen as CollectionMultiplePetsHealUpCheckout } from './CollectionMultiplePetsHealUpCheckoutScreen';
export { CollectionMultiplePetsHealUpSuccessScreen as CollectionMultiplePetsHealUpSuccess } from './CollectionMultiplePetsHealUpSuccessScreen';

/**
 * Built from the route by `innerTabs`, unlike the exports above, which are components of this
 * folder.
 */
export const Collection = innerTabs(ROUTES.COLLECTION);
