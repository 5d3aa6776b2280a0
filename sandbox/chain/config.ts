import type { Api } from '../server/types';
import type { Chain } from './chain';

/** What a build of the client knows of the chain by itself. */
export function gameChain(chain: Chain) {
  const { rpcPublicProviders: _, ...known } = chainConfig(chain);
  return { ...known, distributorContractAddress: String(chain.contracts.distributor.target) };
}

/** The chain's part of what the client is told of its surroundings. */
export function chainConfig({ url, chainId, contracts }: Chain) {
  return {
    rpcPublicProviders: [url],
    chainId,
    nftZolvaneContractAddress: String(contracts.pets.target),
    lootboxContractAddress: String(contracts.boxes.target),
    zlvTokenContractAddress: String(contracts.zlv.target),
    zlvpContractAddress: String(contracts.zlvp.target),
    busdContractAddress: String(contracts.busd.target),
    wbnbContractAddress: String(contracts.wbnb.target),
    zlvWalletContractAddress: String(contracts.gamingWallet.target),
    marketplaceContractAddress: String(contracts.marketplace.target),
    boosterContractAddress: String(contracts.booster.target),
    swapRouterContractAddress: String(contracts.router.target),
  } satisfies Partial<Api<'Config'>>;
}
