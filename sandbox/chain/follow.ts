import { type Log, type Result, toQuantity } from 'ethers';
import type { Chain } from './chain';

/** What to do on each event, by the contract's and the event's name. */
export type Listeners = {
  [Name in keyof Chain['contracts']]?: Record<string, (values: Result) => void>;
};

/**
 * Tells of every event from now on, once and in the chain's order, so many blocks late. The function that it answers ends
 * when all that was due before its call has been told: await it before you answer from what the listeners keep.
 */
export async function followChain({ provider, contracts }: Chain, listeners: Listeners, blocksLate = () => 0) {
  const followed = Object.entries(listeners).map(([name, events]) => ({
    contract: contracts[name as keyof Listeners],
    events,
  }));
  const address = followed.map(({ contract }) => contract.target);
  const untold: Log[] = [];
  let readBlock = await provider.getBlockNumber();
  let running = Promise.resolve();
  let next: Promise<void> | undefined;

  async function read() {
    const head = Number(await provider.send('eth_blockNumber', [])) - blocksLate();
    if (head > readBlock) {
      const filter = { address, fromBlock: toQuantity(readBlock + 1), toBlock: toQuantity(head) };
      untold.push(...(await provider.send('eth_getLogs', [filter])));
      readBlock = head;
    }
    for (let log = untold.shift(); log; log = untold.shift()) tell(log);
  }

  function tell(log: Log) {
    const source = followed.find(({ contract }) => String(contract.target).toLowerCase() === log.address);
    const event = source?.contract.interface.parseLog(log);
    if (event) source?.events[event.name]?.(event.args);
  }

  return function catchUp() {
    // A reading that is under way may have asked for the last block too early.
    next ??= running.then(() => {
      next = undefined;
      const reading = read();
      running = reading.catch(() => {});
      return reading;
    });
    return next;
  };
}
