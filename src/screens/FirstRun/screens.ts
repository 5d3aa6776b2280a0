export { InitialMintScreen as InitialMint } from './InitialMintScreen';
export { InitialReferralScreen as InitialReferral } from './InitialReferralScreen';
export { ComingSoon as LoginOnBoardingScreen } from '@/components/ComingSoon/ComingSoon';
export { UpdateAppScreen as UpdateApp } from './UpdateAppScreen';
