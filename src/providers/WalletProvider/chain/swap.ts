import { Interface } from 'ethers/abi';
import type { JsonRpcProvider } from 'ethers/providers';
import type { ServerConfig } from '@/api/types';
import { router } from '@/contracts/router';
import { Coin } from '@/utils/coins';
import type { Call } from '../payments/transaction';
import type { Swap, SwapQuestion } from '../types';
import { approve, encode } from './calls';
import { shorten } from './explain';

type Contracts = Pick<
  ServerConfig,
  | 'swapRouterContractAddress'
  | 'wbnbContractAddress'
  | 'busdContractAddress'
  | 'zlvTokenContractAddress'
  | 'zlvpContractAddress'
>;

function addressOf(coin: Coin, contracts: Contracts): string {
  const addresses: Partial<Record<Coin, string>> = {
    [Coin.bnb]: contracts.wbnbContractAddress,
    [Coin.busd]: contracts.busdContractAddress,
    [Coin.zlv]: contracts.zlvTokenContractAddress,
    [Coin.zlvp]: contracts.zlvpContractAddress,
  };
  const address = addresses[coin];
  if (!address) throw new Error(`${coin} can't be swapped`);
  return address;
}

/** Every coin has a pool with BUSD: all others change through that. */
function pathOf({ from, to }: Pick<Swap, 'from' | 'to'>, contracts: Contracts): string[] {
  const coins = from === Coin.busd || to === Coin.busd ? [from, to] : [from, Coin.busd, to];
  return coins.map(coin => addressOf(coin, contracts));
}

const description = new Interface(router);

/** What the pools give for an amount, or take for it, as they are now. */
export async function readQuote(
  provider: JsonRpcProvider,
  contracts: Contracts,
  { exact, amountWei, ...pair }: SwapQuestion,
): Promise<bigint> {
  const method = exact === 'from' ? 'getAmountsOut' : 'getAmountsIn';
  const data = description.encodeFunctionData(method, [amountWei, pathOf(pair, contracts)]);
  const answer = await provider.call({ to: contracts.swapRouterContractAddress, data }).catch(shorten);
  const amounts: bigint[] = description.decodeFunctionResult(method, answer)[0];
  return amounts.at(exact === 'from' ? -1 : 0)!;
}

/** The approval, which the exchange is given for every coin, and the swap itself. */
export function swapCalls(contracts: Contracts, player: string, swap: Swap, deadline: number): Call[] {
  const { from, to, exact, fromWei, toWei } = swap;
  const [isFromBnb, isToBnb] = [from === Coin.bnb, to === Coin.bnb];
  const isExactIn = exact === 'from';
  const [paid, got] = [isFromBnb ? 'ETH' : 'Tokens', isToBnb ? 'ETH' : 'Tokens'];
  const name = isExactIn ? `swapExact${paid}For${got}` : `swap${paid}ForExact${got}`;
  const amounts = isExactIn ? [fromWei, toWei] : [toWei, fromWei];
  // BNB goes along with the call.
  const values = isFromBnb ? [toWei] : amounts;
  const spender = contracts.swapRouterContractAddress;
  return [
    approve(addressOf(from, contracts), spender, fromWei),
    encode({ description: router, to: spender, name }, [
      ...values,
      pathOf(swap, contracts),
      player,
      deadline,
      { value: isFromBnb ? fromWei : '0' },
    ]),
  ];
}
