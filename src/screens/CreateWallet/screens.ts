export { AddWalletInitialScreen as AddWalletInitial } from './AddWalletInitialScreen';
export { CreateWalletFirstScreen as CreateWalletFirst } from './CreateWalletFirstScreen';
export { CreateWalletPassphraseScreen as CreateWalletPassphrase } from './CreateWalletPassphraseScreen';
export { CreateWalletSuccessScreen as CreateWalletSuccess } from './CreateWalletSuccessScreen';
export { CreateWalletVerificationScreen as CreateWalletVerification } from './CreateWalletVerificationScreen';
export { ImportWalletScreen as ImportWallet } from './ImportWalletScreen';
