export { StakingAlreadyScreen as StakingAlready } from './StakingAlreadyScreen';
export { StakingCoinsInputScreen as StakingCoinsInput } from './StakingCoinsInputScreen';
export { StakingDailyBoostScreen as StakingDailyBoost } from './StakingDailyBoostScreen';
export { StakingDetailedInfoScreen as StakingDetailedInfo } from './StakingDetailedInfoScreen';
export { StakingOptionsScreen as StakingOptions } from './StakingOptionsScreen';
export { StakingPlansScreen as StakingPlans } from './StakingPlansScreen';
export {
  StakingSuccessScreen as StakingSuccess,
  StakingSuccessScreen as UnStakingSuccess,
} from './StakingSuccessScreen';
export { StakingWelcomeScreen as StakingWelcome } from './StakingWelcomeScreen';
