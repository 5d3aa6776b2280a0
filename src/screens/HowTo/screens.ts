export { HowToCollectionsScreen as HowToCollections } from './HowToCollectionsScreen';
export { HowToCommissionFeeScreen as HowToCommissionFee } from './HowToCommissionFeeScreen';
export { HowToFeeScreen as HowToFee } from './HowToFeeScreen';
export { HowToGamingAvailableWalletScreen as HowToGamingAvailableWallet } from './HowToGamingAvailableWalletScreen';
export { HowToPlayScreen as HowToPlay } from './HowToPlayScreen';
export { HowToReferralsScreen as HowToReferrals } from './HowToReferralsScreen';
