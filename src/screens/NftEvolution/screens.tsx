import { MYSTERY_GAMES } from '@/api/enums';
import { GameExplainer } from '@/components/games/GameExplainer/GameExplainer';
import { useSteps } from './useSteps';

export { NftEvolutionCheckoutScreen as NftEvolutionCheckout } from './NftEvolutionCheckoutScreen';
export { NftEvolutionMintPetScreen as NftEvolutionMintPet } from './NftEvolutionMintPetScreen';
export { NftEvolutionMintPetSuccessScreen as NftEvolutionMintPetSuccess } from './NftEvolutionMintPetSuccessScreen';
export { NftEvolutionSelectPetScreen as NftEvolutionSelectPet } from './NftEvolutionSelectPetScreen';
export { NftEvolutionSelectPetsScreen as NftEvolutionSelectPets } from './NftEvolutionSelectPetsScreen';
export { NftEvolutionSuccessScreen as NftEvolutionSuccess } from './NftEvolutionSuccessScreen';
export { WelcomeNftEvolutionScreen as NftEvolutionWelcome } from './WelcomeNftEvolutionScreen';

export const HowNftEvolutionWelcome = () => (
  <GameExplainer type={MYSTERY_GAMES.nftEvolution} steps={useSteps()} button={null} />
);
