import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  ComingSoon as WalletNFTSMain,
  ComingSoon as WalletCoinsWithdraw,
  ComingSoon as WalletCoinsWithdrawSuccess,
  ComingSoon as WalletNFTSList,
  ComingSoon as WalletNFTSWithdraw,
  ComingSoon as WalletNFTSWithdrawSuccess,
  ComingSoon as HowToPurchaseBNB,
  ComingSoon as HowToPurchaseSpadeId,
  ComingSoon as MainWalletOnBoardingScreen,
} from '@/components/frame/ComingSoon/ComingSoon';

export const WalletRoot = innerTabs(ROUTES.WALLET_ROOT);
export { CoinBalanceScreen as WalletCoinsBalance } from './CoinBalanceScreen';
export { CoinsMainScreen as WalletCoinsMain } from './CoinsMainScreen';
export {
  TransactionDetailsScreen as WalletCoinsTransactionDetails,
  TransactionDetailsScreen as WalletNFTSTransactionDetails,
} from './TransactionDetailsScreen';
export { WalletBackupScreen as WalletSettingsBackup } from './WalletBackupScreen';
export { WalletSettingsScreen as WalletSettings } from './WalletSettingsScreen';
