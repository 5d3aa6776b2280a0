import { randomUUID } from 'node:crypto';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { parseEther, Transaction, Wallet } from 'ethers';
import type { ServerConfig } from '@/api/types';
import '@/utils/console';
import { calls } from '@/providers/WalletProvider/chain/calls';
import { connect, openChain } from '@/providers/WalletProvider/chain/connection';
import { openGate } from '@/providers/WalletProvider/chain/gate';
import { gameChainOf } from '@/providers/WalletProvider/gameChain';
import type { Payment } from '@/providers/WalletProvider/payments/payment';
import { openPayments } from '@/providers/WalletProvider/payments/payments';
import { setClock } from '@/utils/clock';
import { wait } from '@/utils/delays';
import { type Chain, startChain } from './chain';
import { chainConfig } from './config';
import { newNonce, signPetPayment } from './sign';

jest.mock('@/platform/secureStore');
const { contents, secureStore } =
  jest.requireMock<typeof import('@/platform/__mocks__/secureStore')>('@/platform/secureStore');
jest.mock('@/utils/env', () => ({ isIOS: false, settings: {} }));
jest.spyOn(console, 'log').mockImplementation(() => {});
jest.setTimeout(20_000);

let chain: Chain;
let config: ServerConfig;
let clock: ReturnType<typeof setInterval>;

const mine = () => chain.provider.send('evm_mine', []);
let mining: Promise<unknown>;

beforeAll(async () => {
  chain = await startChain();
  config = chainConfig(chain) as ServerConfig;
  await chain.provider.send('evm_setIntervalMining', [0]);
  clock = setInterval(() => (mining = Promise.all([mining, mine()])), 100);
}, 60_000);

afterAll(async () => {
  clearInterval(clock);
  await mining; // else its last requests fail with nobody listening
  await chain.stop();
});

/**
 * What becomes of a request; "lost answer" has been done all the same, "old answer" repeats the first one, a `result` or
 * an `error` is a lie.
 */
type Fault = 'lost' | 'lost answer' | 'old answer' | { result: string } | { error: object } | undefined;
type Break = (method: string) => Fault | Promise<Fault>;

/** The way from one phone to the chain, which may break at any request. */
async function openLine(fault: Break) {
  const answers = new Map<string, object>();
  const server = createServer(async (request, response) => {
    const body = await text(request);
    const { id, method, params } = JSON.parse(body);
    const kind = await fault(method);
    if (kind === 'lost') return response.destroy();
    if (typeof kind === 'object') return response.end(JSON.stringify({ jsonrpc: '2.0', id, ...kind }));
    const headers = { 'content-type': 'application/json' };
    const answer = await (await fetch(chain.url, { method: 'POST', headers, body })).json();
    if (kind === 'lost answer') return response.destroy();
    const question = JSON.stringify([method, params]);
    if (!answers.has(question)) answers.set(question, answer);
    response.end(JSON.stringify(kind === 'old answer' ? { ...answers.get(question), id } : answer));
  });
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  return { url: `http://127.0.0.1:${port}`, close: () => server.close().closeAllConnections() };
}

const phones: { kill: () => void; close: () => void }[] = [];
afterEach(() => {
  for (const phone of phones.splice(0)) {
    phone.kill();
    phone.close();
  }
});

type Phone = Awaited<ReturnType<typeof openPhone>>;

async function openPhone(key: string, playerId: string = randomUUID()) {
  let fault: Break = () => undefined;
  const line = await openLine(method => fault(method));
  const provider = connect(line.url, chain.chainId);
  const wallet = new Wallet(key, provider);
  const ended: Payment[] = [];
  const payments = openPayments({
    playerId,
    address: wallet.address,
    chainId: chain.chainId,
    chain: openChain(
      openGate(wallet, gameChainOf(config), async () => true),
      provider,
      [connect(chain.url, chain.chainId)],
    ),
    onEnded: payment => void ended.push(payment),
    pace: { pollMs: 20, resendMs: 100, raiseMs: 1000 },
  });
  const kill = () => {
    payments.stop();
    fault = () => 'lost';
  };
  phones.push({ kill, close: line.close });
  return {
    playerId,
    payments,
    ended,
    address: wallet.address,
    /** How often the server was asked for a payment. */
    prepared: 0,
    /** What was bought last. */
    paid: undefined as Payment | undefined,
    /** The player reads how it ended. */
    see() {
      return payments.acknowledge(this.paid!);
    },
    break(next: typeof fault) {
      fault = next;
    },
    kill,
  };
}

async function newPlayer(amounts: Parameters<Chain['fund']>[1] = { BNB: 1, ZLV: 100 }) {
  const key = Wallet.createRandom().privateKey;
  const phone = await openPhone(key);
  await chain.fund(phone.address, amounts);
  return { phone, key, restart: () => openPhone(key, phone.playerId) };
}

/** For an approval and a call that together need 260,000 gas. */
const feeAt = (gasPrice: bigint) => ({ wei: String(400_000n * gasPrice), gasPrice: String(gasPrice) });

/** Mints a pet for 40 `ZLV`: an approval, then the call that the server prepared. */
async function buy(phone: Phone, id = 'mint', confirmedFee = feeAt(parseEther('0.000001')), lapses = false) {
  phone.paid = await phone.payments.pay({
    id,
    lapses,
    title: 'A pet',
    confirmations: 2,
    confirmed: { token: 'ZLV', amountWei: String(parseEther('40')) },
    confirmedFee,
    async prepare() {
      phone.prepared++;
      const payment = {
        token: 'ZLV',
        tokenAddress: config.zlvTokenContractAddress,
        amountWei: String(parseEther('40')),
      };
      const signed = await signPetPayment(chain, { nonce: newNonce(), player: phone.address }, payment, 1);
      return { answer: { petId: 'p1' }, calls: calls.executeTransaction(config, payment, signed) };
    },
  });
  return phone.paid;
}

const count = async ({ address }: Phone) => ({
  zlv: Number((await chain.contracts.zlv.getFunction('balanceOf')(address)) / 10n ** 18n),
  pets: ((await chain.contracts.pets.getFunction('tokensOfOwner')(address)) as bigint[]).length,
});

const paidOnce = { zlv: 60, pets: 1 };
const paidNothing = { zlv: 100, pets: 0 };

/** Breaks the given requests of one method, counted from 1. */
const breaks = (method: string, kind: Fault, isBroken: (count: number) => boolean) => {
  let seen = 0;
  return (asked: string) => (asked === method && isBroken(++seen) ? kind : undefined);
};

test('a payment is made once and tells its price', async () => {
  const { phone } = await newPlayer();
  const paid = await buy(phone);
  expect(await count(phone)).toEqual(paidOnce);
  expect(paid).toMatchObject({ answer: { petId: 'p1' }, calls: [], receipt: { hash: expect.any(String) } });
  // With the fee of the approval.
  const left = await chain.provider.getBalance(phone.address);
  expect(paid.receipt?.feeWei).toBe(String(parseEther('1') - left));
});

describe('a broken connection', () => {
  const SEND = 'eth_sendRawTransaction';
  test.each<[string, (method: string) => Fault]>([
    ['before the first broadcast', breaks(SEND, 'lost', sending => sending <= 2)],
    ['after the first broadcast', breaks(SEND, 'lost answer', sending => sending === 1)],
    ['at every second broadcast', breaks(SEND, 'lost answer', sending => sending % 2 === 1)],
    ['while the receipts are awaited', breaks('eth_getTransactionReceipt', 'lost', asking => asking % 5 !== 0)],
    ['between the approval and the call', breaks('eth_estimateGas', 'lost', asking => asking > 1 && asking < 5)],
  ])('%s neither repeats nor loses the payment', async (_, fault) => {
    const { phone } = await newPlayer();
    phone.break(fault);
    await expect(buy(phone)).resolves.toMatchObject({ answer: { petId: 'p1' } });
    expect(await count(phone)).toEqual(paidOnce);
    expect(phone.prepared).toBe(1);
  });

  test('before anything is signed fails at once, and nothing is paid', async () => {
    const { phone } = await newPlayer();
    phone.break(() => 'lost');
    await expect(buy(phone)).rejects.toThrow();
    phone.break(() => undefined);
    expect(await count(phone)).toEqual(paidNothing);
    await buy(phone);
    expect(await count(phone)).toEqual(paidOnce);
  });
});

test('a node that is behind the others misleads nobody', async () => {
  const { phone } = await newPlayer();
  await buy(phone);
  phone.break(breaks('eth_getTransactionCount', 'old answer', asking => asking <= 2));
  await buy(phone);
  expect(await count(phone)).toEqual({ zlv: 20, pets: 2 });
});

test('a node that keeps a payment to itself and says that its nonce is used is not believed', async () => {
  const { phone } = await newPlayer();
  phone.break(method => {
    if (method === 'eth_sendRawTransaction') return { result: '0x1' };
    return method === 'eth_getTransactionCount' && contents.has(`payment.${phone.playerId}`)
      ? { result: '0x9' }
      : undefined;
  });
  await expect(buy(phone)).resolves.toMatchObject({ answer: { petId: 'p1' } });
  expect(await count(phone)).toEqual(paidOnce);
});

test('a node that refuses a payment is not the last to be asked', async () => {
  const { phone } = await newPlayer();
  const error = { code: -32_000, message: 'replacement transaction underpriced' };
  phone.break(method => (method === 'eth_sendRawTransaction' ? { error } : undefined));
  await buy(phone);
  expect(await count(phone)).toEqual(paidOnce);
});

test('what is missing before a payment’s nonce is filled', async () => {
  const { phone } = await newPlayer();
  const setNonce = (nonce: number) => chain.provider.send('anvil_setNonce', [phone.address, `0x${nonce}`]);
  await setNonce(5);
  let isLost = false;
  phone.break(async method => {
    // An earlier transaction is lost with its block.
    if (method === 'eth_sendRawTransaction' && !isLost) {
      isLost = true;
      await setNonce(4);
    }
    return undefined;
  });
  await buy(phone);
  expect(await count(phone)).toEqual(paidOnce);
});

describe('a storage that fails', () => {
  const write = async (name: string, value: string) => void contents.set(name, value);

  test('before anything is sent leaves nothing to be paid later', async () => {
    const { phone, restart } = await newPlayer();
    secureStore.set.mockImplementationOnce(async (name, value) => {
      await write(name, value);
      throw new Error('Nobody knows whether it was written');
    });
    await expect(buy(phone)).rejects.toThrow('Nobody knows');
    await buy(await restart(), 'another');
    expect(await count(phone)).toEqual(paidOnce);
  });

  test('after the approval only delays the call', async () => {
    const { phone } = await newPlayer();
    secureStore.set.mockImplementationOnce(write).mockImplementationOnce(write);
    secureStore.set.mockRejectedValueOnce(new Error('Locked'));
    await buy(phone);
    expect(await count(phone)).toEqual(paidOnce);
  });
});

describe('an app that is killed', () => {
  // The approval is the first transaction, the call the second.
  test.each([
    ['before the approval is sent', 'eth_sendRawTransaction', 1, 'lost'],
    ['after the approval is sent', 'eth_sendRawTransaction', 1, 'lost answer'],
    ['after the approval is mined', 'eth_estimateGas', 2, 'lost'],
    ['before the call is sent', 'eth_sendRawTransaction', 2, 'lost'],
    ['after the call is sent', 'eth_sendRawTransaction', 2, 'lost answer'],
  ] as const)('%s carries the payment to its end at the next start', async (_, method, nth, kind) => {
    const { phone, restart } = await newPlayer();
    let seen = 0;
    const killed = new Promise<void>(resolve => {
      phone.break(asked => {
        if (asked !== method || ++seen < nth) return undefined;
        phone.kill();
        resolve();
        return kind;
      });
    });
    buy(phone).catch(() => {});
    await killed;

    const next = await restart();
    await until(() => next.ended.length > 0);
    expect(next.ended).toMatchObject([{ id: 'mint', title: 'A pet', answer: { petId: 'p1' }, calls: [] }]);
    expect(await count(next)).toEqual(paidOnce);
  });

  test.each([
    [true, { failure: { code: 'TRANSACTION_FAILED' } }, paidNothing],
    [false, { calls: [] }, paidOnce],
  ])('for a day after the approval goes on unless the payment lapses (%p)', async (lapses, end, left) => {
    const { phone, restart } = await newPlayer();
    phone.break(breaks('eth_estimateGas', 'lost', asking => asking > 1));
    buy(phone, 'mint', undefined, lapses).catch(() => {});
    await until(() => contents.get(`payment.${phone.playerId}`)?.includes('"receipt"') ?? false);
    phone.kill();
    const setHours = (hours: number) => setClock(new Date(Date.now() + hours * 3_600_000).toUTCString(), Date.now());
    setHours(25);
    const next = await restart();
    await until(() => next.ended.length > 0).finally(() => setHours(0));
    expect(next.ended).toMatchObject([{ title: 'A pet', ...end }]);
    expect(await count(next)).toEqual(left);
  });

  test('gives the open payment to whoever buys the same again, and nothing to others', async () => {
    const { phone, restart } = await newPlayer();
    phone.break(method => {
      if (method === 'eth_sendRawTransaction') phone.kill();
      return undefined;
    });
    await expect(buy(phone)).rejects.toMatchObject({ code: 'CHARGE_PENDING' });

    const next = await restart();
    await until(async () => (await count(next)).zlv === 100); // the store is read by now
    await expect(buy(next, 'another')).rejects.toMatchObject({ code: 'PAYMENT_PENDING' });
    await buy(next);
    expect([next.prepared, next.ended]).toEqual([0, []]);
    expect(await count(next)).toEqual(paidOnce);
  });

  test('tells of a payment that ended unseen until the player has seen it', async () => {
    const { phone, restart } = await newPlayer();
    await buy(phone);
    phone.kill();
    const next = await restart();
    await until(() => next.ended.length > 0);
    await expect(buy(next)).rejects.toMatchObject({ code: 'PAYMENT_PENDING' });
    await next.payments.acknowledge(next.ended[0]!);
    const later = await restart();
    await buy(later);
    expect(later.ended).toEqual([]);
    expect(await count(later)).toEqual({ zlv: 20, pets: 2 });
  });
});

test('a second tap gets the same payment; the next purchase is a new one', async () => {
  const { phone } = await newPlayer();
  const [first, second] = await Promise.all([buy(phone), buy(phone)]);
  expect(second).toBe(first);
  expect(await count(phone)).toEqual(paidOnce);
  await buy(phone);
  expect(await count(phone)).toEqual({ zlv: 20, pets: 2 });
});

describe('a payment that the chain refuses', () => {
  test('without the fee is never sent', async () => {
    const { phone } = await newPlayer({ BNB: 0, ZLV: 100 });
    await expect(buy(phone)).rejects.toMatchObject({ code: 'INSUFFICIENT_FUNDS' });
    await chain.fund(phone.address, { BNB: 1 });
    await buy(phone);
    expect(await count(phone)).toEqual(paidOnce);
  });

  test('without the price ends after the approval, with the reason', async () => {
    const { phone } = await newPlayer({ BNB: 1, ZLV: 39 });
    await expect(buy(phone)).rejects.toMatchObject({ code: 'UNPREDICTABLE_GAS_LIMIT' });
    expect(await count(phone)).toEqual({ zlv: 39, pets: 0 });
    await chain.fund(phone.address, { ZLV: 61 });
    await buy(phone);
    expect(await count(phone)).toEqual(paidOnce);
  });

  test('in its block has failed, and can be made again', async () => {
    const { phone } = await newPlayer();
    let sent = 0;
    phone.break(method => {
      // The deadline passes between the estimate and the block; on a busy machine, another estimate may notice it first.
      if (method === 'eth_sendRawTransaction' && ++sent === 2) void chain.passTime(7200);
      return undefined;
    });
    await expect(buy(phone)).rejects.toMatchObject({
      code: 'TRANSACTION_FAILED',
      reason: expect.stringMatching(/^(reverted|Deadline is over)$/),
    });
    expect(await count(phone)).toEqual(paidNothing);
    await buy(phone);
    expect(await count(phone)).toEqual(paidOnce);
  });
});

describe('other transactions of the same wallet', () => {
  test('that take the nonce leave the payment unpaid', async () => {
    const { phone, key } = await newPlayer();
    phone.break(method => (method === 'eth_sendRawTransaction' ? 'lost' : undefined));
    const outcome = expect(buy(phone)).rejects.toMatchObject({ code: 'TRANSACTION_FAILED', reason: 'replaced' });
    await isSigned(phone);
    const other = await new Wallet(key, chain.provider).sendTransaction({ to: phone.address, value: 1 });
    await other.wait();
    phone.break(() => undefined);
    await outcome;
    expect(await count(phone)).toEqual(paidNothing);
  });

  test('on a second phone never pay for what only one of them reports', async () => {
    const { phone, key } = await newPlayer({ BNB: 1, ZLV: 200 });
    const other = await openPhone(key);
    const outcomes = await Promise.allSettled([phone, other, phone, other].map((one, index) => buy(one, `${index}`)));
    const paid = outcomes.filter(({ status }) => status === 'fulfilled').length;
    expect(paid).toBeGreaterThan(0);
    expect(await count(phone)).toEqual({ zlv: 200 - 40 * paid, pets: paid });
  });

  test('in a second window wait for the first, and go on when it is closed', async () => {
    const { phone, restart } = await newPlayer();
    phone.break(method => (method === 'eth_sendRawTransaction' ? 'lost' : undefined));
    buy(phone).catch(() => {});
    await isSigned(phone);
    const other = await restart();
    await expect(buy(other, 'another')).rejects.toMatchObject({ code: 'PAYMENT_PENDING' });
    const same = buy(other);
    await wait(300);
    phone.kill();
    await expect(same).resolves.toMatchObject({ answer: { petId: 'p1' } });
    expect(await count(other)).toEqual(paidOnce);
  });

  test.each([
    ['go to whoever comes back and orders the same', false],
    ['go on without whoever comes back and can’t read them', true],
  ])('in a window that is just closing %s', async (_, isUnreadable) => {
    const { phone, restart } = await newPlayer();
    let sent = 0;
    let answer = () => {};
    const asked = new Promise<void>(resolve => {
      phone.break(method => {
        if (method === 'eth_sendRawTransaction') sent++;
        if (method !== 'eth_blockNumber' || sent < 2) return undefined;
        resolve();
        return new Promise(end => (answer = () => end(undefined)));
      });
    });
    buy(phone).catch(() => {});
    await asked;
    phone.payments.stop();
    const next = await restart();
    const paid = buy(next);
    await wait(300);
    if (isUnreadable) secureStore.get.mockRejectedValueOnce(new Error('Locked'));
    answer();
    if (isUnreadable) {
      await expect(paid).rejects.toThrow('Locked');
      await until(() => next.ended.length > 0);
    } else {
      await expect(paid).resolves.toMatchObject({ answer: { petId: 'p1' } });
      expect(next.ended).toEqual([]);
    }
    expect(next.prepared).toBe(0);
    expect(await count(next)).toEqual(paidOnce);
  });

  test('in a window that was there before are carried on, too', async () => {
    const { phone, restart } = await newPlayer();
    const other = await restart();
    phone.break(method => (method === 'eth_sendRawTransaction' ? 'lost' : undefined));
    buy(phone).catch(() => {});
    await isSigned(phone);
    phone.kill();
    await until(() => other.ended.length > 0);
    expect(await count(other)).toEqual(paidOnce);
  });
});

describe('with two windows open', () => {
  test('whoever orders the same meanwhile gets the same payment', async () => {
    const { phone, restart } = await newPlayer();
    const other = await restart();
    const first = buy(phone);
    await isSigned(phone);
    const second = await buy(other);
    expect(second.key).toBe((await first).key);
    await Promise.all([phone.see(), other.see()]);
    expect(await count(phone)).toEqual(paidOnce);
    expect([phone.prepared + other.prepared, phone.ended, other.ended]).toEqual([1, [], []]);
  });

  test('the same order is a new one once somebody has seen how the last ended', async () => {
    const { phone, restart } = await newPlayer();
    const other = await restart();
    await buy(phone);
    await expect(buy(other)).rejects.toMatchObject({ code: 'PAYMENT_PENDING' });
    await phone.see();
    await buy(other);
    expect(await count(phone)).toEqual({ zlv: 20, pets: 2 });
    expect([phone.ended, other.ended]).toEqual([[], []]);
  });

  test('an end that was seen isn’t told again, though the next payment runs already', async () => {
    const { phone, restart } = await newPlayer();
    const other = await restart();
    await buy(phone);
    await wait(100);
    const next = buy(phone, 'another');
    await phone.see();
    await next;
    await phone.see();
    await wait(300);
    expect([phone.ended, other.ended]).toEqual([[], []]);
  });

  test('an end that was seen at once isn’t told by the other window while it’s being forgotten', async () => {
    const { phone, restart } = await newPlayer();
    const other = await restart();
    const read = secureStore.get.getMockImplementation()!;
    let reads = 0;
    secureStore.get.mockImplementation(async name => {
      const text = await read(name);
      // The first who reads of the end is about to tell it.
      if (text?.includes('"calls":[]') && ++reads === 1) await wait(100);
      return text;
    });
    secureStore.delete.mockImplementationOnce(async name => {
      await wait(300);
      contents.delete(name);
    });
    await buy(phone);
    await phone.see();
    await wait(300);
    secureStore.get.mockImplementation(read);
    expect([phone.ended, other.ended]).toEqual([[], []]);
  });

  test('an end that was seen isn’t told later, though the next payment has ended and was seen meanwhile', async () => {
    const { phone } = await newPlayer({ BNB: 1, ZLV: 100 });
    const read = secureStore.get.getMockImplementation()!;
    secureStore.get.mockImplementation(async name => {
      const text = await read(name);
      if (text?.includes('"calls":[]')) await wait(50);
      return text;
    });
    await buy(phone);
    const next = buy(phone, 'another');
    await wait(10);
    void phone.see(); // forgotten only once the next one has ended
    await next;
    await phone.see();
    await wait(300);
    secureStore.get.mockImplementation(read);
    expect(await phone.payments.tellUnseen()).toBe(false);
  });

  test('a failure is told once, and by the other window when the first is closed unread', async () => {
    const { phone, restart } = await newPlayer({ BNB: 1, ZLV: 39 });
    const other = await restart();
    await expect(buy(phone)).rejects.toMatchObject({ code: 'UNPREDICTABLE_GAS_LIMIT' });
    await wait(300);
    expect([phone.ended, other.ended]).toEqual([[], []]);
    phone.kill();
    await until(() => other.ended.length > 0);
    expect(other.ended).toMatchObject([{ title: 'A pet', failure: { code: 'UNPREDICTABLE_GAS_LIMIT' } }]);
    await other.payments.acknowledge(other.ended[0]!);
    const later = await restart();
    await wait(300);
    expect(later.ended).toEqual([]);
  });
});

test('a fee that became too low is raised', async () => {
  const { phone } = await newPlayer();
  const price = 10n * (await chain.provider.getFeeData()).gasPrice!;
  let busy: ReturnType<typeof setInterval> | undefined;
  phone.break(method => {
    if (method !== 'eth_getTransactionReceipt') return undefined;
    busy ??= setInterval(() => chain.provider.send('anvil_setNextBlockBaseFeePerGas', [`0x${price.toString(16)}`]), 20);
    return undefined;
  });
  const { receipt } = await buy(phone, 'mint', feeAt(2n * price)).finally(() => clearInterval(busy));
  expect((await chain.provider.getTransaction(receipt!.hash))!.gasPrice).toBeGreaterThanOrEqual(price);
  expect(await count(phone)).toEqual(paidOnce);
});

describe('a fee above what was confirmed', () => {
  test('is never signed', async () => {
    const { phone } = await newPlayer();
    await expect(buy(phone, 'mint', feeAt(1n))).rejects.toMatchObject({ code: 'PRICE_RISEN' });
    expect(await count(phone)).toEqual(paidNothing);
    expect(await chain.provider.getBalance(phone.address)).toBe(parseEther('1'));
  });

  test('is never offered later either, however long the payment waits', async () => {
    const { phone } = await newPlayer();
    const { gasPrice } = await chain.provider.getFeeData();
    const offered: bigint[] = [];
    // The node takes everything and passes nothing on.
    phone.break(method => (method === 'eth_sendRawTransaction' ? 'lost' : undefined));
    buy(phone, 'mint', feeAt((gasPrice! * 3n) / 2n)).catch(() => {});
    await isSigned(phone);
    await wait(5500);
    const { transaction } = JSON.parse(contents.get(`payment.${phone.playerId}`)!) as Payment;
    for (const { raw } of transaction!.attempts) {
      const { gasLimit, gasPrice: price } = Transaction.from(raw);
      offered.push(gasLimit * price!);
    }
    expect(offered.length).toBeGreaterThan(3);
    const [limit] = transaction!.attempts.map(({ raw }) => (Transaction.from(raw).gasLimit * gasPrice! * 3n) / 2n);
    expect(offered.every(fee => fee <= limit!)).toBe(true);
  });
});

const isSigned = (phone: Phone) => until(() => contents.get(`payment.${phone.playerId}`)?.includes('"raw"') ?? false);

async function until(isDone: () => boolean | Promise<boolean>) {
  const end = Date.now() + 15_000;
  while (!(await isDone())) {
    if (Date.now() > end) throw new Error('Waited in vain');
    await new Promise(resolve => setTimeout(resolve, 20));
  }
}
