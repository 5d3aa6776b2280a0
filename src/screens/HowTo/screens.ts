export {
  ComingSoon as HowToPlay,
  ComingSoon as HowToReferrals,
  ComingSoon as HowToFee,
  ComingSoon as HowToCommissionFee,
  ComingSoon as HowToCollections,
  ComingSoon as HowToGamingAvailableWallet,
} from '@/components/ComingSoon/ComingSoon';
