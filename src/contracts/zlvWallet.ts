import { ownable } from './ownable';

/** The gaming wallet: the chain's side of the `VZLV` balance. */
export const zlvWallet = [
  ...ownable,
  'constructor(address tokenContract, address signerAddress, address treasuryAddress)',
  'function deposit(uint256 amount)',
  'function withdraw(address walletAddress, uint256 amount, uint256 fee, uint256 nonce, uint256 deadline, bytes signature)',
  'function isNonceUsed(uint256) view returns (bool)',
  'function signer() view returns (address)',
  'function setSigner(address newSigner)',
  'function treasury() view returns (address)',
  'function setTreasury(address newTreasury)',
  'function token() view returns (address)',
  'event Deposited(address indexed walletAddress, uint256 amount)',
  'event Withdrawn(address indexed walletAddress, uint256 amount, uint256 fee, uint256 nonce)',
] as const;
