export {
  ComingSoon as MintPetRanks,
  ComingSoon as MintPetSelectGeneration,
  ComingSoon as MintSelectGeneratedNft,
  ComingSoon as MintGenerationInfo,
  ComingSoon as MintPetPickPhoto,
  ComingSoon as MintPetEditPhoto,
  ComingSoon as MintPetName,
  ComingSoon as MintPetCheckoutSuccess,
  ComingSoon as MintPetCheckout,
} from '@/components/ComingSoon/ComingSoon';
export { MintNavigator as MintRoot } from './MintNavigator';
