import { settings } from '@/utils/env';

/** The names that the configuration has for the game's contracts. */
type ContractName =
  | 'nftZolvaneContractAddress'
  | 'lootboxContractAddress'
  | 'zlvTokenContractAddress'
  | 'zlvpContractAddress'
  | 'busdContractAddress'
  | 'wbnbContractAddress'
  | 'zlvWalletContractAddress'
  | 'marketplaceContractAddress'
  | 'boosterContractAddress'
  | 'swapRouterContractAddress';

type Surroundings = { chainId: number } & Record<ContractName, string>;

/** What the wallet believes of its surroundings. */
export type GameChain = {
  chainId: number;
  contracts: Record<ContractName, string>;
  /** Whether the wallet may have to do with this contract. */
  isOurs: (address: string) => boolean;
  /** Whether somebody could get at what is sent there: not at the zero address, nor in one of the game's contracts. */
  isReceiver: (address: string) => boolean;
};

const NOBODY = `0x${'0'.repeat(40)}`;

const isContract = (name: string) => name.endsWith('ContractAddress');
const addressesOf = (named: object) =>
  Object.entries(named).flatMap(([name, value]) => (isContract(name) ? String(value).toLowerCase() : []));

/** The chain's part of the configuration. */
export const surroundingsOf = (config: Surroundings) =>
  Object.fromEntries(Object.entries(config).filter(([name]) => name === 'chainId' || isContract(name))) as Surroundings;

/** As the build knows the chain, whatever the configuration says; without the build's word the configuration has to do. */
export function gameChainOf(config: Surroundings): GameChain {
  const trusted = settings.gameChain as Surroundings | undefined;
  const ours = trusted && addressesOf(trusted);
  const lost = [NOBODY, ...addressesOf(config), ...(ours ?? [])];
  const contracts = trusted ?? config;
  return {
    chainId: contracts.chainId,
    contracts,
    isOurs: address => !ours || ours.includes(address.toLowerCase()),
    isReceiver: address => !lost.includes(address.toLowerCase()),
  };
}
