import { randomUUID } from 'node:crypto';
import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { parseEther, Wallet } from 'ethers';
import '@/utils/console';
import { GET_USER_BALANCE, GET_ZLV_GAMING_BALANCE } from '@/api/documents/wallet';
import type { ServerConfig } from '@/api/types';
import {
  describePayout,
  type HeldBalanceKind,
  OtherPayoutError,
  payOut,
  type Payout,
  payouts,
  unlessDone,
} from '@/providers/HeldBalanceProvider/payouts';
import * as library from '@/providers/WalletProvider/chain/library';
import { openCharges } from '@/providers/WalletProvider/charges/charges';
import type { LookTools } from '@/providers/WalletProvider/charges/holdings';
import { gameChainOf } from '@/providers/WalletProvider/gameChain';
import { createOperations } from '@/providers/WalletProvider/operations';
import { openPayments } from '@/providers/WalletProvider/payments/payments';
import { wait } from '@/utils/delays';
import { createConfig } from './config';
import { startTestServer } from './testServer';

jest.mock('@/platform/secureStore');
jest.mock('@/platform/pbkdf2', () => ({}));
jest.mock('@/platform/digest', () => ({}));
jest.mock('@/utils/env', () => ({ isIOS: false, settings: {} }));
jest.spyOn(console, 'log').mockImplementation(() => {});
jest.setTimeout(30_000);

const wei = (amount: number) => String(parseEther(String(amount)));
/** At a commission of 5 %. */
const withdrawal = (amount: number): Payout => ({ amountWei: wei(amount), commissionWei: wei(amount / 20) });
const claim = (amount: number): Payout => ({ amountWei: wei(amount), commissionWei: '0' });

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
}, 60_000);
afterAll(() => server.close());
afterEach(() => server.control.mend());

const stops: (() => void)[] = [];
afterEach(() => {
  for (const stop of stops.splice(0)) stop();
});

async function play() {
  const { chain, control, url } = server;
  const email = `${randomUUID()}@example.com`;
  const { player, ask, wallet: keys } = await server.enter({ email, pets: [], gaming: 1000, rewards: 500 });
  const config = { ...createConfig(chain), mintConfirmationsCount: 1 } as unknown as ServerConfig;
  const { token } = await control.signIn({ email });
  const authorization = `Bearer ${token}`;
  const link = new HttpLink({ uri: `${url}/graphql`, headers: { authorization } });
  const client = new ApolloClient({ link, cache: new InMemoryCache() });

  /** One of the player's devices. The same storage twice: the app was started anew. */
  async function openDevice(storage: string = randomUUID()) {
    const provider = library.connect(chain.url, chain.chainId);
    const wallet = library.createWalletFromPrivateKey(keys.privateKey);
    const gate = library.openGate(wallet, gameChainOf(config), async () => true);
    const payments = openPayments({
      playerId: storage,
      address: wallet.address,
      chainId: chain.chainId,
      chain: library.openChain(gate, provider),
      onEnded: () => {},
      pace: { pollMs: 20, resendMs: 100, raiseMs: 10_000 },
    });
    const charges = openCharges({
      playerId: storage,
      tools: () => ({ client, wallet: operations }) as unknown as LookTools,
      loadScreen: () => undefined,
      onEnded() {},
      pace: { readMs: 5000, searchMs: 2000, lookMs: 50, lagMs: 100 },
    });
    stops.push(payments.stop, charges.stop);
    const fee = await library.estimateFees(provider, config);
    const operations = createOperations({ wallet, gate, provider, config, library, payments, fee });
    return {
      storage,
      client,
      stop: payments.stop,
      payOut: (kind: HeldBalanceKind, payout: Payout) =>
        payOut(kind, payout, 'Payout', {
          client,
          wallet: operations,
          charge: charges.buy,
        }),
      /** What waits in a balance, as its tab shows it. */
      async findWaiting(kind: HeldBalanceKind) {
        const found = await unlessDone(kind, await payouts[kind].find(client), operations);
        return found && describePayout(kind, found);
      },
    };
  }

  return {
    openDevice,
    wallet: new Wallet(keys.privateKey, chain.provider),
    /** In the wallet, then in the two balances. */
    async holds() {
      const { zlv, zlvp } = await library.readBalances(chain.provider, player.walletAddress!, config);
      const [{ zlvBalance }, { userBalance }] = [await ask(GET_ZLV_GAMING_BALANCE), await ask(GET_USER_BALANCE)];
      const held = [zlvBalance.available, userBalance.available].map(amount => Number(amount) / 1e18);
      return [Number(zlv.value), Number(zlvp.value), ...held];
    },
    async countOrders() {
      const [withdrawals, claims] = await Promise.all(
        ['WithdrawZlv', 'ClaimBalance'].map(operation => control.requests({ operation })),
      );
      return [withdrawals!, claims!].map(
        all => all.filter(({ headers }) => headers.authorization === authorization).length,
      );
    },
  };
}

test('both balances reach the wallet once, though the answers are lost', async () => {
  const { openDevice, holds, countOrders } = await play();
  const device = await openDevice();
  await server.control.fail({ operation: 'WithdrawZlv', answer: 'lose', times: 1 });
  await server.control.fail({ operation: 'ClaimBalance', answer: 'lose', times: 1 });
  expect(await device.payOut('gaming', withdrawal(10))).toMatchObject(withdrawal(10));
  expect(await device.payOut('rewards', claim(499))).toMatchObject(claim(500)); // some more came meanwhile
  expect([await holds(), await countOrders()]).toEqual([
    [20_009.5, 50_500, 990, 0],
    [1, 1],
  ]);
});

test('what the chain has refused waits, and is fetched without another order', async () => {
  const { openDevice, holds, countOrders, wallet } = await play();
  const device = await openDevice();
  const fee = { gasPrice: (await server.chain.provider.getFeeData()).gasPrice!, gasLimit: 21_000n };
  const balance = await server.chain.provider.getBalance(wallet.address);
  await wallet.sendTransaction({ to: server.chain.bank.address, value: balance - fee.gasPrice * fee.gasLimit, ...fee });
  await expect(device.payOut('gaming', withdrawal(10))).rejects.toMatchObject({ code: 'INSUFFICIENT_FUNDS' });
  const waiting = await device.findWaiting('gaming');
  expect(waiting).toMatchObject(withdrawal(10));
  await server.chain.fund(wallet.address, { BNB: 1 });
  await device.payOut('gaming', waiting!);
  expect([await holds(), await countOrders()]).toEqual([
    [20_009.5, 50_000, 990, 500],
    [1, 0],
  ]);
});

test('what another device has ordered is shown first, and what it has fetched is never ordered anew', async () => {
  const { openDevice, holds, countOrders } = await play();
  const [one, other] = [await openDevice(), await openDevice()];
  await server.control.fail({ operation: 'WithdrawZlv', answer: 'lose', times: 1 });
  const broken = { ...withdrawal(10), commissionWei: '0' }; // more than the server pays out
  await expect(one.payOut('gaming', broken)).rejects.toMatchObject({ code: 'PRICE_RISEN' });

  const refusal = await other.payOut('gaming', withdrawal(20)).catch(failure => failure);
  expect(refusal).toBeInstanceOf(OtherPayoutError);
  const waiting = describePayout('gaming', refusal.payout);
  expect(waiting).toMatchObject(withdrawal(10));
  await other.payOut('gaming', waiting);
  await expect(one.payOut('gaming', waiting)).rejects.toMatchObject({ payout: null });
  expect([await holds(), await countOrders()]).toEqual([
    [20_009.5, 50_000, 990, 500],
    [1, 0],
  ]);
});

test('a payout that the server still lists after its end is over', async () => {
  const { openDevice, holds } = await play();
  const device = await openDevice();
  await server.control.setDelays({ blocks: 5 });
  await device.payOut('rewards', claim(500));
  await device.payOut('gaming', withdrawal(10));
  expect(await payouts.gaming.find(device.client)).not.toBeNull();
  expect([await device.findWaiting('gaming'), await device.findWaiting('rewards')]).toEqual([null, null]);
  // The server takes the old one for the new.
  await expect(device.payOut('gaming', withdrawal(20))).rejects.toMatchObject({ payout: null });
  await server.control.setDelays({ blocks: 0 });
  await device.payOut('gaming', withdrawal(20));
  expect(await holds()).toEqual([20_028.5, 50_500, 970, 0]);
});

test('who comes back while a payout is on its way gets its result', async () => {
  const { openDevice, holds } = await play();
  const { provider } = server.chain;
  const device = await openDevice();
  await provider.send('evm_setAutomine', [false]);
  void device.payOut('gaming', withdrawal(10)).catch(() => {});
  while ((await provider.send('eth_getBlockByNumber', ['pending', false])).transactions.length === 0) await wait(20);
  device.stop();
  const again = await openDevice(device.storage);
  const result = again.payOut('gaming', (await again.findWaiting('gaming'))!);
  result.catch(() => {}); // it's awaited below
  await provider.send('evm_mine', []);
  await provider.send('evm_setAutomine', [true]);
  expect(await result).toMatchObject({ ...withdrawal(10), transactionResult: { transactionId: expect.any(String) } });
  expect(await holds()).toEqual([20_009.5, 50_000, 990, 500]);
});
