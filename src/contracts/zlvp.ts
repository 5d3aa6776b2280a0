import { erc20 } from './erc20';
import { ownable } from './ownable';

export const zlvp = [
  ...ownable,
  ...erc20,
  'constructor(address _minter)',
  'function name() view returns (string)',
  'function symbol() view returns (string)',
  'function decimals() view returns (uint8)',
  'function increaseAllowance(address spender, uint256 addedValue) returns (bool)',
  'function decreaseAllowance(address spender, uint256 subtractedValue) returns (bool)',
  'function burn(uint256 amount)',
  'function burnFrom(address account, uint256 amount)',
  'function minter() view returns (address)',
  'function setMinter(address _newMinter)',
  'function mintTo(address receiver, uint256 amount)',
  'function collect(address receiver, uint256 amount, uint256 nonce, bytes signature)',
  'function isNonceUsed(uint256) view returns (bool)',
] as const;
