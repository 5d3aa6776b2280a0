import { ownable } from './ownable';

export const staking = [
  ...ownable,
  'constructor(address tokenContract, address signerAddress)',
  'function stake(uint256 amount, uint256 durationDays, uint256 deadline, bytes signature)',
  'function unstake()',
  'function stakeOf(address staker) view returns (tuple(uint256 amount, uint256 duration, uint256 endDate))',
  'function stakers(uint256) view returns (address)',
  'function signer() view returns (address)',
  'function setSigner(address newSigner)',
  'function token() view returns (address)',
  'event Staked(address indexed staker, uint256 amount, uint256 duration, uint256 endDate, uint256 oldAmount, uint256 oldDuration)',
  'event Unstaked(address indexed staker, uint256 amount)',
] as const;
