export {
  ComingSoon as LoginOnBoardingScreen,
  ComingSoon as InitialMint,
  ComingSoon as InitialReferral,
  ComingSoon as UpdateApp,
} from '@/components/ComingSoon/ComingSoon';
