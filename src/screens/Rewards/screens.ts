import { innerStack } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';
import { RewardsProvider } from '@/providers/HeldBalanceProvider/HeldBalanceProvider';

export const WalletRewardsTab = innerStack(ROUTES.WALLET_REWARDS_TAB, RewardsProvider);
export { BalanceEntryDetailsScreen as WalletRewardsTransactionDetails } from '@/components/payment/HeldBalance/BalanceEntryDetailsScreen';
export { PayoutSuccessScreen as WalletRewardsClaimSuccess } from '@/components/payment/Payout/PayoutSuccessScreen';
export { HowToAvailableRewardsScreen as HowToAvailableRewards } from './HowToAvailableRewardsScreen';
export { HowToLockedRewardsScreen as HowToLockedRewards } from './HowToLockedRewardsScreen';
export { RewardsMainScreen as WalletRewardsMain } from './RewardsMainScreen';
