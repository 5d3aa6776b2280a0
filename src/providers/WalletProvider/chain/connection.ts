import { JsonRpcProvider } from 'ethers/providers';
import { Transaction as Signed } from 'ethers/transaction';
import { FetchRequest } from 'ethers/utils';
import { wait } from '@/utils/delays';
import type { Chain } from '../payments/carry';
import type { Attempt, Call, Receipt, Sight, Transaction } from '../payments/transaction';
import { WalletError } from '../WalletError';
import { explain } from './explain';
import { noteGasUse } from './gasUse';
import { EMPTY_GAS, type Gate, HIGHEST_GAS_PRICE } from './gate';

/** With `isBatching`, what is asked at the same time is one request. */
export function connect(url: string, chainId: number, isBatching = false): JsonRpcProvider {
  const request = new FetchRequest(url);
  request.timeout = 10_000;
  return new JsonRpcProvider(request, chainId, {
    staticNetwork: true,
    cacheTimeout: -1, // equal reads would share one answer for a quarter of a second
    batchMaxCount: isBatching ? 10 : 1,
    pollingInterval: 500,
  });
}

/** Of gas: by so much may two equal calls differ. */
const SPREAD = 1000n;

const max = (a: bigint, b: bigint) => (a > b ? a : b);
const min = (a: bigint, b: bigint) => (a < b ? a : b);

/** How a wallet's transactions reach the chain. */
export function openChain(gate: Gate, provider: JsonRpcProvider, others: JsonRpcProvider[] = []): Chain {
  /** The first one is believed until another contradicts it. */
  const nodes = [provider, ...others];
  const ask = (method: string, ...values: unknown[]) => nodes[0]!.send(method, values).catch(explain);
  const askNumber = async (method: string, ...values: unknown[]) => BigInt(await ask(method, ...values));
  const estimate = (call: Call) => nodes[0]!.estimateGas({ ...call, from: gate.address }).catch(explain);
  const countNonces = (block: 'latest' | 'pending') => askNumber('eth_getTransactionCount', gate.address, block);

  /** A node that knows of fewer is behind the others. */
  let mostNonces = 0n;
  async function countUsedNonces(): Promise<bigint> {
    const used = await countNonces('latest');
    mostNonces = max(mostNonces, used);
    return used;
  }

  /** Waits for whatever else the wallet has sent (an exchange, another device): ours would be lost with it. */
  async function nextNonce(): Promise<number> {
    for (let second = 0; second < 30; second++) {
      const used = await countUsedNonces();
      if (used === mostNonces && (await countNonces('pending')) <= used) return Number(used);
      await wait(1000);
    }
    mostNonces = 0n; // or one wrong answer would stop all payments
    throw new WalletError('PAYMENT_PENDING');
  }

  async function findReceipt({ raw, hash }: Attempt): Promise<Receipt | null> {
    const receipt = await ask('eth_getTransactionReceipt', hash);
    if (!receipt) return null;
    return {
      hash,
      blockNumber: Number(receipt.blockNumber),
      isReverted: BigInt(receipt.status) === 0n,
      feeWei: String(BigInt(receipt.gasUsed) * Signed.from(raw).gasPrice!),
    };
  }

  function turn() {
    nodes.push(nodes.shift()!);
    mostNonces = 0n;
  }

  async function look({ attempts }: Transaction): Promise<Sight> {
    const head = Number(await ask('eth_blockNumber'));
    const usedNonces = Number(await countUsedNonces());
    return { head, usedNonces, receipts: await Promise.all(attempts.map(findReceipt)) };
  }

  return {
    look,

    async lookElsewhere(transaction) {
      if (nodes.length === 1) return undefined;
      for (let asked = 1; asked < nodes.length; asked++) {
        turn();
        const sight = await look(transaction).catch(() => undefined);
        if (sight) return sight;
      }
      turn(); // to the first one again
      throw new Error('No other node answers');
    },

    async sign(intent, limit) {
      gate.check(intent);
      const call = intent.calls[0]!;
      const nonce = await nextNonce();
      const [gas, gasPrice, balance] = await Promise.all([
        estimate(call),
        askNumber('eth_gasPrice'),
        askNumber('eth_getBalance', gate.address, 'latest'),
      ]);
      // Whoever isn't the last keeps to the confirmed gas price, so that the others can follow.
      const highestPrice = limit.isLast ? gasPrice : BigInt(limit.gasPrice);
      const affordable = BigInt(limit.wei) / gasPrice;
      const least = (gas * 11n) / 10n + SPREAD; // the next block may be another
      if (gasPrice > highestPrice || affordable < least) {
        noteGasUse(least, limit);
        throw new WalletError('PRICE_RISEN');
      }
      // Never the same twice: two devices that send the same would sign the same bytes, and both report one payment.
      const gasLimit = min((gas * 5n) / 4n + SPREAD, affordable) - BigInt(Math.floor(Math.random() * Number(SPREAD)));
      if (balance < BigInt(call.value) + gasLimit * gasPrice) throw new WalletError('INSUFFICIENT_FUNDS');
      const attempts = [await gate.sign(intent, { nonce, gasLimit, gasPrice }, BigInt(limit.wei))];
      const highestFee = limit.isLast ? BigInt(limit.wei) : min(BigInt(limit.wei), gasLimit * highestPrice);
      return { nonce, attempts, highestFeeWei: String(highestFee) };
    },

    async raise({ attempts, highestFeeWei }, isCancel) {
      const last = attempts.at(-1)!;
      const { nonce, gasLimit, gasPrice } = Signed.from(last.raw);
      const least = (gasPrice! * 9n) / 8n + 1n; // or no node takes it in place of the other
      const highestFee = BigInt(highestFeeWei);
      const highest = min(highestFee / (isCancel ? EMPTY_GAS : gasLimit), HIGHEST_GAS_PRICE);
      if (least > highest) return undefined;
      const raised = min(max(least, await askNumber('eth_gasPrice')), highest);
      return isCancel ? gate.signEmpty(nonce, raised, highestFee) : gate.signAgain(last, raised, highestFee);
    },

    async fill(nonce, { attempts, highestFeeWei }) {
      const { gasPrice } = Signed.from(attempts.at(-1)!.raw);
      const raised = min((gasPrice! * 9n) / 8n + 1n, HIGHEST_GAS_PRICE);
      const { raw } = await gate.signEmpty(nonce, raised, BigInt(highestFeeWei));
      await ask('eth_sendRawTransaction', raw);
    },

    // What a node says to signed bytes counts word by word.
    send: raw => nodes[0]!.send('eth_sendRawTransaction', [raw]),

    async isRisen(call) {
      const refusal: unknown = await estimate(call).catch(failure => failure);
      return refusal instanceof WalletError && refusal.code === 'PRICE_RISEN';
    },
  };
}
