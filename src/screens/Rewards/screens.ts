import { innerStack } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  ComingSoon as WalletRewardsMain,
  ComingSoon as HowToAvailableRewards,
  ComingSoon as HowToLockedRewards,
  ComingSoon as WalletRewardsClaimSuccess,
  ComingSoon as WalletRewardsTransactionDetails,
} from '@/components/frame/ComingSoon/ComingSoon';

export const WalletRewardsTab = innerStack(ROUTES.WALLET_REWARDS_TAB);
