import { ownable } from './ownable';

/** Pays out the rewards that the game server has signed. */
export const distributors = [
  ...ownable,
  'constructor(address _singer, address _token)',
  'function collect(address receiver, uint256 amount, uint256 nonce, bytes signature)',
  'function isNonceUsed(uint256) view returns (bool)',
  'function singer() view returns (address)',
  'function setSigner(address _newSigner)',
  'function token() view returns (address)',
  'function transferTo(address receiver, uint256 amount)',
  'event Collected(address indexed receiver, uint256 amount, uint256 nonce)',
] as const;
