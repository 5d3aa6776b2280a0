import type { JsonRpcProvider } from 'ethers/providers';
import type { ServerConfig } from '@/api/types';
import { erc20 } from '@/contracts/erc20';
import { mysteryBox } from '@/contracts/mysteryBox';
import { abi as petNft } from '@/contracts/petNft';
import { zlvWallet } from '@/contracts/zlvWallet';
import { balanceFromWei, compareAmounts, valueFromWei } from '@/utils/amounts';
import type { ChainBalances } from '@/utils/coins';
import type { FeeEstimate } from '../types';
import { read } from './calls';
import { withAir } from './gasUse';
import { HIGHEST_GAS_PRICE } from './gate';

/** For nodes that name no price: 5 gwei. */
const USUAL_GAS_PRICE = 5_000_000_000n;
/** Of a swap, in BNB, unless the network asks for more. */
const SWAP_FEE = '0.003';

export async function readBalances(
  provider: JsonRpcProvider,
  address: string,
  config: ServerConfig,
): Promise<ChainBalances> {
  const readToken = (to: string) => read(provider, { description: erc20, to, name: 'balanceOf' }, [address]);
  const pets = { description: petNft, to: config.nftZolvaneContractAddress, name: 'tokensOfOwner' };
  const [bnb, busd, zlv, zlvp, tokenIds] = await Promise.all([
    provider.getBalance(address),
    readToken(config.busdContractAddress),
    readToken(config.zlvTokenContractAddress),
    readToken(config.zlvpContractAddress),
    read(provider, pets, [address]),
  ]);
  const tokens = Array.from(tokenIds, String);
  return {
    bnb: balanceFromWei(bnb),
    busd: balanceFromWei(busd),
    zlv: balanceFromWei(zlv),
    zlvp: balanceFromWei(zlvp),
    nftsCount: tokens.length,
    tokens,
  };
}

export async function estimateFees(
  provider: JsonRpcProvider,
  { estimatedGasUse: { bnb, busd, zlv, zlvp, nft } }: ServerConfig,
): Promise<FeeEstimate> {
  const asked = await provider.send('eth_gasPrice', []).then(BigInt, error => {
    Console.log('[useFee] Can not estimate gas price', error);
    return USUAL_GAS_PRICE;
  });
  const gasPrice = asked < HIGHEST_GAS_PRICE ? asked : HIGHEST_GAS_PRICE;
  const price = (gas: number) => valueFromWei(withAir(gas) * gasPrice);
  const inCalls = price(zlv.approve + nft.execTransaction);
  return {
    gasPriceWei: String((gasPrice * 5n) / 4n),
    transferCoin: {
      BNB: price(bnb.transfer),
      BUSD: price(busd.transfer),
      ZLV: price(zlv.transfer),
      ZLVP: price(zlvp.transfer),
    },
    swap: compareAmounts(inCalls, SWAP_FEE) > 0 ? inCalls : SWAP_FEE,
    trade: { BNB: '0.003', BUSD: '0.003', ZLV: '0.003', ZLVP: '0.003' },
    executeTransaction: { BNB: price(nft.execTransaction), ZLV: inCalls },
    nftTransfer: price(nft.transferFrom),
  };
}

export async function readMysteryBoxes(
  provider: JsonRpcProvider,
  { lootboxContractAddress: to }: ServerConfig,
  address: string,
): Promise<bigint[]> {
  return Array.from(await read(provider, { description: mysteryBox, to, name: 'tokensOfOwner' }, [address]));
}

/** Whether a prepared call has been carried out. Both contracts that pay out answer this in the same way. */
export const readNonceUse = (provider: JsonRpcProvider, to: string, nonce: string): Promise<boolean> =>
  read(provider, { description: zlvWallet, to, name: 'isNonceUsed' }, [nonce]);

/** Whether the marketplace may move the wallet's pets. */
export const readMarketplaceApproval = (
  provider: JsonRpcProvider,
  { nftZolvaneContractAddress: to, marketplaceContractAddress }: ServerConfig,
  address: string,
): Promise<boolean> =>
  read(provider, { description: petNft, to, name: 'isApprovedForAll' }, [address, marketplaceContractAddress]);
