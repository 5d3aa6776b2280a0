import { randomInt } from 'node:crypto';
import {
  Contract,
  ContractFactory,
  type InterfaceAbi,
  JsonRpcProvider,
  type JsonRpcSigner,
  parseEther,
  Wallet,
} from 'ethers';
import { busd as busdDescription } from '../../src/contracts/busd';
import { distributors } from '../../src/contracts/distributors';
import { erc20 } from '../../src/contracts/erc20';
import { marketplace } from '../../src/contracts/marketplace';
import { mysteryBox } from '../../src/contracts/mysteryBox';
import { abi } from '../../src/contracts/petNft';
import { staking } from '../../src/contracts/staking';
import { zlvp as zlvpDescription } from '../../src/contracts/zlvp';
import { zlvWallet } from '../../src/contracts/zlvWallet';
import { run } from '../runner/run';
import { compileContracts } from './compile';
import { prices } from './prices';

type Coin = keyof typeof prices;

const poolValue = 1_000_000;
const marketFee = 5;

/** The program itself: its npm script can't be ended from outside. */
function anvil() {
  const arch = process.platform === 'win32' ? 'amd64' : { x64: 'amd64', arm64: 'arm64' }[process.arch as string];
  return require.resolve(
    `@foundry-rs/anvil-${process.platform}-${arch}/bin/anvil${process.platform === 'win32' ? '.exe' : ''}`,
  );
}

/** Starts an empty chain. */
async function startNode(port: number, chainId: number) {
  const options = { host: '127.0.0.1', port, 'chain-id': chainId, balance: 1_000_000 };
  const args = Object.entries(options).flatMap(([name, value]) => [`--${name}`, String(value)]);
  let output = '';
  let listen: (url: string) => void;
  const listening = new Promise<string>(resolve => (listen = resolve));
  // All of history fills gigabytes; only the newest state would be gone under a request that has just begun.
  const { ended, stop } = run([anvil(), ...args, '--prune-history', '50'], {
    onOutput(text) {
      if (output.length > 100_000) return; // it goes on telling of every request
      output += text;
      const address = /Listening on (\S+)/.exec(output)?.[1];
      if (address) listen(`http://${address}`);
    },
  });
  const failed = ended.then(() => Promise.reject(new Error(`The chain doesn't start:\n${output}`)));
  return { url: await Promise.race([listening, failed]), ended, stop };
}

async function deployContracts(bank: JsonRpcSigner, server: string) {
  const compiled = await compileContracts();
  async function deploy(name: string, args: unknown[], description?: InterfaceAbi) {
    const { abi, bytecode } = compiled[name]!;
    const deployed = await new ContractFactory(abi, bytecode, bank).deploy(...args);
    return new Contract(await deployed.getAddress(), description ?? abi, bank);
  }
  const supply = parseEther('1000000000000');
  const zlv = await deploy('Coin', ['ZLV', supply], erc20);
  const zlvp = await deploy('Coin', ['ZLVP', supply], zlvpDescription);
  const busd = await deploy('Coin', ['BUSD', supply], busdDescription);
  const wbnb = await deploy('WrappedBnb', []);
  return {
    zlv,
    zlvp,
    busd,
    wbnb,
    pets: await deploy('Pets', [server], abi),
    boxes: await deploy('MysteryBoxes', [server], mysteryBox),
    gamingWallet: await deploy('GamingWallet', [zlv, server, bank], zlvWallet),
    marketplace: await deploy('Marketplace', [bank, zlv, marketFee], marketplace),
    booster: await deploy('Booster', [zlvp, server], staking),
    distributor: await deploy('Distributor', [server, zlvp], distributors),
    router: await deploy('Router', [wbnb]),
  };
}

/** Every coin can be exchanged for BUSD, at its price. */
async function fillPools(
  { router, wbnb, busd, zlv, zlvp }: Awaited<ReturnType<typeof deployContracts>>,
  mine: () => Promise<unknown>,
) {
  const worth = (price: number) => parseEther((poolValue / price).toFixed());
  const pools = [
    [wbnb, prices.BNB],
    [zlv, prices.ZLV],
    [zlvp, prices.ZLVP],
  ] as const;
  await wbnb.getFunction('deposit')({ value: worth(prices.BNB) });
  for (const [coin] of pools) await router.getFunction('createPair')(coin, busd);
  await mine(); // else a busy machine may not know the pairs yet
  for (const [coin, price] of pools) {
    const pair = await router.getFunction('getPair')(coin, busd);
    await coin.getFunction('transfer')(pair, worth(price));
    await busd.getFunction('transfer')(pair, worth(prices.BUSD));
  }
}

/** The chain that exported clients know: its contracts have the same addresses at each start. */
const EXPORTED = 31_337;
/** For a browser that remembers the last chain: nothing that was signed there counts on this one. */
export const newChainId = () => randomInt(1_000_000, 2 ** 31);

/** A chain of its own with the game's contracts, which mines a block every second. */
export async function startChain({ port = 0, chainId = EXPORTED } = {}) {
  const { url, ended, stop } = await startNode(port, chainId);
  const options = { staticNetwork: true, cacheTimeout: -1, batchMaxCount: 1, batchStallTime: 0, pollingInterval: 100 };
  const provider = new JsonRpcProvider(url, chainId, options);
  /** Owns all coins that no player has, and receives what players pay. */
  const bank = await provider.getSigner(0);
  /** Signs what players may do with the contracts. */
  const server = Wallet.createRandom();
  const contracts = await deployContracts(bank, server.address);
  await fillPools(contracts, () => provider.send('evm_mine', []));
  const reserve = parseEther('1000000000');
  await contracts.zlv.getFunction('transfer')(contracts.gamingWallet, reserve);
  await contracts.zlvp.getFunction('transfer')(contracts.distributor, reserve);
  await provider.send('evm_setIntervalMining', [1]);

  return {
    url,
    chainId,
    provider,
    bank,
    server,
    contracts,
    ended,
    /** Gives an account coins, in whole ones; they are there when it answers. */
    async fund(address: string, amounts: Partial<Record<Coin, number>>) {
      const { BNB = 0, ...others } = amounts;
      const coins = { BUSD: contracts.busd, ZLV: contracts.zlv, ZLVP: contracts.zlvp };
      await bank.sendTransaction({ to: address, value: parseEther(String(BNB)) });
      for (const [coin, amount] of Object.entries(others)) {
        await coins[coin as keyof typeof coins].getFunction('transfer')(address, parseEther(String(amount)));
      }
      await provider.send('evm_mine', []);
    },
    /** Another trader: the coin is worth so many percent more or less in its pool. */
    async movePrice(coin: Exclude<Coin, 'BNB' | 'BUSD'>, percent: number) {
      const [token, { busd, router }] = [contracts[coin === 'ZLV' ? 'zlv' : 'zlvp'], contracts];
      const pair = await router.getFunction('getPair')(token, busd);
      const change = BigInt(Math.round(percent * 1000));
      // More BUSD for each coin, or more coins for the same BUSD.
      const [added, share] = change > 0n ? [busd, 100_000n] : [token, 100_000n + change];
      const held: bigint = await added.getFunction('balanceOf')(pair);
      await added.getFunction('transfer')(pair, (held * (change > 0n ? change : -change)) / share);
      await provider.send('evm_mine', []);
    },
    /** Moves the chain's clock on. */
    async passTime(seconds: number) {
      await provider.send('evm_increaseTime', [seconds]);
      await provider.send('evm_mine', []);
    },
    async stop() {
      provider.destroy();
      await stop();
    },
  };
}

export type Chain = Awaited<ReturnType<typeof startChain>>;
