/**
 * The one door to the wallet library, to be opened by `loadLibrary` alone: a browser fetches all of this when a player
 * has signed in.
 */
export { calls, encode, read, readSale, readWithdrawal } from './calls';
export { connect, openChain } from './connection';
export { openGate } from './gate';
export { estimateFees, readBalances, readMarketplaceApproval, readMysteryBoxes, readNonceUse } from './readings';
export { readQuote, swapCalls } from './swap';
export {
  createRandomWallet,
  createRandomWords,
  createWalletFromMnemonic,
  createWalletFromPrivateKey,
  isPhrase,
  toAddress,
} from './wallets';
