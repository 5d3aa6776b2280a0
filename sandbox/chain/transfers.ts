/*
 * Rebuilds a wallet's history from raw node data. One scan copies the transactions of new blocks
 * into a shared list, and every page request first waits its turn to extend that list. Given a
 * contract address, movements come from its Transfer logs plus the wallet's failed transfer calls
 * found in the list; given none, they are the wallet's own transactions. Only the rows of the
 * requested page then cost further node calls, for receipt and block time.
 */
import {
  dataSlice,
  getAddress,
  Interface,
  toQuantity,
  type TransactionResponseParams,
  ZeroAddress,
  zeroPadValue,
} from 'ethers';
import type { Chain } from './chain';

type Sent = Pick<TransactionResponseParams, 'hash' | 'from' | 'to' | 'value'> & { input: string; blockNumber: string };
type Receipt = { status: string; gasUsed: string; effectiveGasPrice: string; blockNumber: string; to: string | null };

type Movement = {
  hash: string;
  from: string;
  to: string;
  value: bigint;
  tokenID?: string;
  block: number;
  place: number;
};

const transfers = new Interface([
  'event Transfer(address indexed from, address indexed to, uint256 value)',
  'function transfer(address to, uint256 value)',
]);
/**
 * The event's hash covers names and types but not which arguments are indexed, so this one topic
 * finds both coin and pet transfers.
 */
const [event, method] = [transfers.getEvent('Transfer')!.topicHash, transfers.getFunction('transfer')!.selector];
const isSame = (one: string | null | undefined, other: string) => one?.toLowerCase() === other.toLowerCase();

/** Reads the chain as a block explorer does: all that a wallet has sent and received, newest first. */
export function readTransfers({ provider, contracts }: Chain) {
  const sent: Sent[] = [];
  let read = 0;
  // Scans are chained on this promise. Two running at once would start from the same `read` and
  // push the same blocks twice.
  let reading = Promise.resolve();

  /** The node keeps no list of transactions by address. */
  async function readBlocks() {
    const head = await provider.getBlockNumber();
    while (read < head) {
      // With `read` at 0 and `head` at 450, the rounds ask for blocks 1–200, 201–400 and 401–450.
      const numbers = Array.from({ length: Math.min(head - read, 200) }, (_, index) => toQuantity(read + index + 1));
      const blocks = await Promise.all(numbers.map(number => provider.send('eth_getBlockByNumber', [number, true])));
      sent.push(...blocks.flatMap(({ transactions }) => transactions));
      // Moves on only after the whole batch is stored, so a failed request leaves the batch to be
      // read again without duplicates.
      read += numbers.length;
    }
  }

  async function ofContract(address: string, wallet: string): Promise<Movement[]> {
    const isPets = isSame(String(contracts.pets.target), address);
    // Indexed addresses are stored in logs as 32-byte words, so the filter needs the same padding.
    const own = zeroPadValue(wallet, 32);
    const topics = [
      [event, own],
      [event, null, own],
    ];
    const logs = await Promise.all(topics.map(filter => provider.getLogs({ address, fromBlock: 0, topics: filter })));
    // A transfer from the wallet to itself matches both filters; keying by block and log index
    // keeps it once.
    const moved = new Map(logs.flat().map(log => [`${log.blockNumber} ${log.index}`, log]));
    // Pets carry the token's number as a third indexed topic, while coins carry an amount in the
    // data; this decides which of `value` and `tokenID` is filled.
    const done = [...moved.values()].map(log => ({
      hash: log.transactionHash,
      from: getAddress(dataSlice(log.topics[1]!, 12)),
      to: getAddress(dataSlice(log.topics[2]!, 12)),
      value: isPets ? 0n : BigInt(log.data),
      tokenID: isPets ? String(BigInt(log.topics[3]!)) : undefined,
      block: log.blockNumber,
      place: log.index,
    }));
    const known = new Set(done.map(({ hash }) => hash));
    // A refused transfer leaves no event.
    const refused = sent
      .filter(
        ({ hash, from, to, input }) =>
          isSame(from, wallet) && isSame(to, address) && input.startsWith(method) && !known.has(hash),
      )
      .map(({ hash, input, blockNumber }) => {
        // With no log to read, receiver and amount come from the call's input. The amount is what
        // was attempted, and the receipt later marks the row FAILED.
        const [to, value] = transfers.decodeFunctionData('transfer', input);
        return { hash, from: wallet, to, value, tokenID: undefined, block: Number(blockNumber), place: 0 };
      });
    return [...done, ...refused];
  }

  // Outgoing transactions stay even at zero value, incoming ones only if they brought some.
  // `place` is the position in chain order, which settles ties within a block.
  const ofWallet = (wallet: string): Movement[] =>
    sent
      .filter(({ from, to, value }) => isSame(from, wallet) || (isSame(to, wallet) && BigInt(value)))
      .map(({ hash, from, to, value, blockNumber }, place) => ({
        hash,
        from: getAddress(from),
        to: getAddress(to ?? ZeroAddress),
        value: BigInt(value),
        block: Number(blockNumber),
        place,
      }));

  const callsFor = (names: (keyof typeof contracts)[], to: string | null) =>
    names.some(name => isSame(to, String(contracts[name].target)));

  // `called` is the contract that the transaction addressed, which may differ from the coin that
  // moved. The order matters: a swap is recognised before the value is looked at, and pets skip
  // the coin rules. A transfer to oneself counts as a deposit.
  function typeOf({ from, to, value, tokenID }: Movement, called: string | null, wallet: string) {
    if (from === ZeroAddress && tokenID) return 'MINT';
    if (tokenID === undefined) {
      if (callsFor(['router'], called)) return 'SWAP';
      if (callsFor(['distributor'], called)) return value ? 'CLAIM' : 'UNKNOWN';
      if (callsFor(['pets', 'boxes', 'marketplace'], called) && value) return 'NFT_PAYMENT';
      if (!value) return 'UNKNOWN';
    }
    return isSame(to, wallet) ? 'DEPOSIT' : 'WITHDRAW';
  }

  return async function page(
    wallet: string,
    contract: string | null | undefined,
    { page: number, limit, confirmations }: { page: number; limit: number; confirmations: number },
  ) {
    // Passing the scan for both outcomes lets it run again after an earlier one failed; otherwise
    // one rejection would block all later pages.
    reading = reading.then(readBlocks, readBlocks);
    await reading;
    const all = contract ? await ofContract(contract, wallet) : ofWallet(wallet);
    const newest = all.toSorted((one, other) => other.block - one.block || other.place - one.place);
    return Promise.all(
      newest.slice((number - 1) * limit, number * limit).map(async movement => {
        const [receipt, block]: [Receipt, { timestamp: string }] = await Promise.all([
          provider.send('eth_getTransactionReceipt', [movement.hash]),
          provider.send('eth_getBlockByNumber', [toQuantity(movement.block), false]),
        ]);
        // The block itself counts as the first confirmation: with `read` at 100, block 98 has 3.
        const isDeep = read - movement.block + 1 >= confirmations;
        return {
          ...movement,
          type: typeOf(movement, receipt.to, wallet),
          status: Number(receipt.status) ? (isDeep ? 'CONFIRMED' : 'PENDING') : 'FAILED',
          time: Number(block.timestamp),
          fee: BigInt(receipt.gasUsed) * BigInt(receipt.effectiveGasPrice),
        };
      }),
    );
  };
}
