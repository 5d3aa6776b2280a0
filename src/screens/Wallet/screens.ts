export { CoinBalanceScreen as WalletCoinsBalance } from './CoinBalanceScreen';
export {
  TransactionDetailsScreen as WalletCoinsTransactionDetails,
  TransactionDetailsScreen as WalletNFTSTransactionDetails,
} from './TransactionDetailsScreen';
export { WalletBackupScreen as WalletSettingsBackup } from './WalletBackupScreen';
export { WalletSettingsScreen as WalletSettings } from './WalletSettingsScreen';
export { WalletCoinsWithdrawScreen as WalletCoinsWithdraw } from './WalletCoinsWithdrawScreen';
export { WalletCoinsWithdrawSuccessScreen as WalletCoinsWithdrawSuccess } from './WalletCoinsWithdrawSuccessScreen';
export { WalletNFTSWithdrawScreen as WalletNFTSWithdraw } from './WalletNFTSWithdrawScreen';
export { WalletNFTSWithdrawSuccessScreen as WalletNFTSWithdrawSuccess } from './WalletNFTSWithdrawSuccessScreen';
export { NFTSListScreen as WalletNFTSList } from './NFTSListScreen';
export { NFTSMainScreen as WalletNFTSMain } from './NFTSMainScreen';
export { HowToPurchaseBNBScreen as HowToPurchaseBNB } from './HowToPurchaseBNBScreen';
export { HowToPurchaseSpadeIdScreen as HowToPurchaseSpadeId } from './HowToPurchaseSpadeIdScreen';
export { MainWalletOnBoardingScreen } from './MainWalletOnBoardingScreen';
