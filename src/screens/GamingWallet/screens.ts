import { innerStack } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  ComingSoon as WalletGamingMain,
  ComingSoon as TopUpGamingWallet,
  ComingSoon as TopUpCheckoutScreen,
  ComingSoon as TopUpSuccessScreen,
  ComingSoon as WithdrawZlvSuccessScreen,
  ComingSoon as WithdrawInputAmount,
  ComingSoon as HowToGamingPendingWallet,
  ComingSoon as GamingWalletTransactionDetails,
} from '@/components/frame/ComingSoon/ComingSoon';

export const WalletGamingTab = innerStack(ROUTES.WALLET_GAMING_TAB);
