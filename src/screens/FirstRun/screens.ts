export { InitialMintScreen as InitialMint } from './InitialMintScreen';
export { InitialReferralScreen as InitialReferral } from './InitialReferralScreen';
export { UpdateAppScreen as UpdateApp } from './UpdateAppScreen';
