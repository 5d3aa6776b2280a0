import { nft } from './nft';

export const mysteryBox = [
  ...nft,
  'constructor(string name_, string symbol_, string baseUri_, address signer, address coordinator, bytes32 keyHashBytes, uint64 subscriptionId)',
  'function getToken(address mintReceiver, uint256 tokensToMint, address ptFromAccount, address[] ptFromAccountReceivers, uint256[] fromAccountAmounts, uint256 nonce, uint256 deadline, bytes signature) payable',
  'function requestRandomForToken(uint256 tokenId, uint256 minNum, uint256 maxNum, address ptFromAccount, address[] ptFromAccountReceivers, uint256[] fromAccountAmounts, uint256 deadline, bytes signature)',
  'function rawFulfillRandomWords(uint256 requestId, uint256[] randomWords)',
  'function tokenIdResult(uint256) view returns (uint256)',
  'function tokenBurner(uint256) view returns (address)',
  'function isOpeningEnabled() view returns (bool)',
  'function setOpeingStatus(bool newStatus)',
  'event FundsTransfer(uint256 indexed nonce, address indexed executor, address indexed tokenAddress, address[] receivers, uint256[] amounts)',
  'event NumberRequested(uint256 indexed requestId, uint256 indexed tokenId)',
  'event NumberLanded(uint256 indexed requestId, address indexed tokenOwner, uint256 indexed result, uint256 tokenId)',
  'event TokensMinted(uint256 indexed nonce, address indexed executor, address indexed mintReceiver, uint256 tokenId, uint256 tokensToMint)',
  'error OnlyCoordinatorCanFulfill(address have, address want)',
] as const;
