export {
  ComingSoon as StakingWelcome,
  ComingSoon as StakingOptions,
  ComingSoon as StakingPlans,
  ComingSoon as StakingDetailedInfo,
  ComingSoon as StakingCoinsInput,
  ComingSoon as StakingDailyBoost,
  ComingSoon as StakingSuccess,
  ComingSoon as UnStakingSuccess,
  ComingSoon as StakingAlready,
} from '@/components/frame/ComingSoon/ComingSoon';
