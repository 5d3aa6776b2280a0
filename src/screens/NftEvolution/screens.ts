export {
  ComingSoon as NftEvolutionWelcome,
  ComingSoon as HowNftEvolutionWelcome,
  ComingSoon as NftEvolutionSelectPet,
  ComingSoon as NftEvolutionSelectPets,
  ComingSoon as NftEvolutionCheckout,
  ComingSoon as NftEvolutionSuccess,
  ComingSoon as NftEvolutionMintPet,
  ComingSoon as NftEvolutionMintPetSuccess,
} from '@/components/frame/ComingSoon/ComingSoon';
