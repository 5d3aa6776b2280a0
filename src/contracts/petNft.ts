import { nft } from './nft';

/** The pets' contract. */
export const abi = [
  ...nft,
  'constructor(string name_, string symbol_, string baseUri_, address signer)',
  'function execTransaction(uint256[] tokensToBurn, uint256 tokensToMint, address mintReceiver, address ptFromAccount, address[] ptFromAccountReceivers, uint256[] fromAccountAmounts, address ptFromContract, address[] ptFromContractReceivers, uint256[] fromContractAmounts, uint256 nonce, uint256 deadline, bytes signature) payable',
  'receive() payable',
  'event FundsTransfer(uint256 indexed nonce, address indexed executor, address indexed tokenAddress, bool isFromContract, address[] receivers, uint256[] amounts)',
  'event TokensBurned(uint256 indexed nonce, address indexed executor, uint256[] tokensToBurn)',
  'event TokensMinted(uint256 indexed nonce, address indexed executor, uint256 startTokenId, uint256 tokensToMint)',
  'error CallerIsNotOwner(uint256 tokenId)',
] as const;
