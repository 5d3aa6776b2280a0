export {
  ComingSoon as AddWalletInitial,
  ComingSoon as ImportWallet,
  ComingSoon as CreateWalletFirst,
  ComingSoon as CreateWalletPassphrase,
  ComingSoon as CreateWalletVerification,
  ComingSoon as CreateWalletSuccess,
} from '@/components/ComingSoon/ComingSoon';
