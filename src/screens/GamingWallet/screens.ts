import { innerStack } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';
import { GamingWalletProvider } from '@/providers/HeldBalanceProvider/HeldBalanceProvider';

export const WalletGamingTab = innerStack(ROUTES.WALLET_GAMING_TAB, GamingWalletProvider);
export { BalanceEntryDetailsScreen as GamingWalletTransactionDetails } from '@/components/payment/HeldBalance/BalanceEntryDetailsScreen';
export { PayoutSuccessScreen as WithdrawZlvSuccessScreen } from '@/components/payment/Payout/PayoutSuccessScreen';
export { GamingMainScreen as WalletGamingMain } from './GamingMainScreen';
export { HowToGamingPendingWalletScreen as HowToGamingPendingWallet } from './HowToGamingPendingWalletScreen';
export { TopUpCheckoutScreen } from './TopUpCheckoutScreen';
export { TopUpGamingWalletScreen as TopUpGamingWallet } from './TopUpGamingWalletScreen';
export { TopUpSuccessScreen } from './TopUpSuccessScreen';
export { WithdrawScreen as WithdrawInputAmount } from './WithdrawScreen';
