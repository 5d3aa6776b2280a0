export {
  ComingSoon as MintPetCheckoutSuccess,
  ComingSoon as MintPetCheckout,
} from '@/components/ComingSoon/ComingSoon';
export { MintNavigator as MintRoot } from './MintNavigator';
export { MintPetPickPhotoScreen as MintPetPickPhoto } from './MintPetPickPhotoScreen';
export { MintPetSelectGenerationScreen as MintPetSelectGeneration } from './MintPetSelectGenerationScreen';
export { MintPetSelectGeneratedNFT as MintSelectGeneratedNft } from './MintPetSelectGeneratedNFT';
export { MintPetGenerationInfoScreen as MintGenerationInfo } from './MintPetGenerationInfoScreen';
export { MintPetRanksScreen as MintPetRanks } from './MintPetRanksScreen';
export { MintPetEditPhotoScreen as MintPetEditPhoto } from './MintPetEditPhotoScreen';
export { MintPetNameScreen as MintPetName } from './MintPetNameScreen';
