import { Contract, parseEther, Wallet } from 'ethers';
import { VERIFY_WALLET } from '../../src/api/documents/account';
import {
  CLAIM_BALANCE,
  CREATE_STAKING,
  GET_TOKEN_TRANSACTIONS,
  GET_TRANSACTION_HISTORY,
  GET_USER_BALANCE,
  GET_USER_STAKING,
  GET_ZLV_GAMING_BALANCE,
  WITHDRAW_ZLV,
} from '../../src/api/documents/wallet';
import type { Chain } from '../chain/chain';
import { startTestServer } from './testServer';

let server: Awaited<ReturnType<typeof startTestServer>>;

beforeAll(async () => {
  server = await startTestServer();
}, 60_000);
afterAll(() => server.close());

/** A player with a new wallet. */
async function play() {
  const { player, ask } = await server.enter();
  const { chain } = server;
  const wallet = new Wallet(Wallet.createRandom().privateKey, chain.provider);
  await ask(VERIFY_WALLET, { signature: await wallet.signMessage(player.id) });
  const call = async (contract: keyof Chain['contracts'], method: string, values: unknown[]) => {
    const { target, interface: description } = chain.contracts[contract];
    const sent = await new Contract(target, description, wallet).getFunction(method)(...values);
    await sent.wait();
  };
  const balance = async (coin: 'zlv' | 'zlvp') =>
    Number((await chain.contracts[coin].getFunction('balanceOf')(wallet.address)) / 10n ** 18n);
  return { player, wallet, ask, call, balance };
}

const wei = (amount: number) => String(parseEther(String(amount)));
const argumentsOf = (payout: { signedTransaction: { execTransactionValuesStringified: string } }) =>
  JSON.parse(payout.signedTransaction.execTransactionValuesStringified);

test('a wallet belongs to one player for good', async () => {
  const { player, wallet, ask, balance } = await play();
  const bind = async (by: typeof ask, id: string, signer: { signMessage(text: string): Promise<string> }) =>
    by(VERIFY_WALLET, { signature: await signer.signMessage(id) });
  const other = await server.enter();
  await expect(bind(other.ask, other.player.id, wallet)).rejects.toThrow('WALLET_ALREADY_VERIFIED');
  await expect(bind(ask, player.id, Wallet.createRandom())).rejects.toThrow('WALLET_ALREADY_VERIFIED');
  const { verifyWallet } = await bind(ask, player.id, wallet);
  expect([verifyWallet.walletAddress, await balance('zlv')]).toEqual([wallet.address, 50_000]);
});

test('rewards are claimed once, also by a call that is asked for again', async () => {
  const { ask, call, balance } = await play();
  const { claimBalance } = await ask(CLAIM_BALANCE);
  const { userBalance, pendingBalanceClaim } = await ask(GET_USER_BALANCE);
  expect([claimBalance.paymentOption.amountWei, userBalance.available]).toEqual([wei(500), '0']);
  await call('distributor', 'collect', argumentsOf(pendingBalanceClaim!));
  expect(await balance('zlvp')).toBe(50_500);
  await expect(call('distributor', 'collect', argumentsOf(claimBalance))).rejects.toThrow('Nonce is used');
  expect((await ask(GET_USER_BALANCE)).pendingBalanceClaim).toBeNull();
});

test('coins move into the gaming balance and back, less the fee', async () => {
  const { ask, call, balance } = await play();
  await call('zlv', 'approve', [server.chain.contracts.gamingWallet, wei(100)]);
  await call('gamingWallet', 'deposit', [wei(100)]);
  expect((await ask(GET_ZLV_GAMING_BALANCE)).zlvBalance.available).toBe(wei(1100));
  await expect(ask(WITHDRAW_ZLV, { amount: wei(1101) })).rejects.toThrow('VIRTUAL_WALLET_INSUFFICIENT_FUNDS');
  const { withdrawZlv } = await ask(WITHDRAW_ZLV, { amount: wei(1000) });
  await call('gamingWallet', 'withdraw', argumentsOf(withdrawZlv));
  expect(await balance('zlv')).toBe(50_000 - 100 + 950);
  expect(await ask(GET_ZLV_GAMING_BALANCE)).toMatchObject({
    zlvBalance: { available: wei(100) },
    zlvPendingWithdraw: null,
  });

  await server.control.setConfig({ zlvWalletWithdrawFeePercentage: 2.5 });
  await server.control.setDelays({ blocks: 10 });
  const late = await ask(WITHDRAW_ZLV, { amount: wei(10) });
  expect(argumentsOf(late.withdrawZlv)[2]).toBe(wei(0.25));
  await call('gamingWallet', 'withdraw', argumentsOf(late.withdrawZlv));
  expect((await ask(GET_ZLV_GAMING_BALANCE)).zlvPendingWithdraw).toMatchObject({ paymentOption: { token: 'ZLV' } });
  await server.control.setDelays({ blocks: 0 });
  expect((await ask(GET_ZLV_GAMING_BALANCE)).zlvPendingWithdraw).toBeNull();
});

test('a locked reward becomes free in steps', async () => {
  const { ask } = await server.enter({ rewards: [{ type: 'GameIterationReward', amount: 30, unlocked: 17.5 }] });
  expect((await ask(GET_USER_BALANCE)).userBalance).toEqual({
    total: wei(30),
    available: wei(17.5),
    locked: wei(12.5),
  });
  const [reward] = (await ask(GET_TRANSACTION_HISTORY, { paginationInput: {} })).transactionHistory.items;
  expect(reward).toMatchObject({ locked: true, unlockedAmountWei: wei(17.5) });
  expect(reward!.childTransactions!.map(step => step.zlvpAmountWei)).toEqual([wei(17.5), wei(12.5)]);
});

test('a stake counts when it is mined, and until it is taken back', async () => {
  const { ask, call } = await play();
  const { createStaking } = await ask(CREATE_STAKING, { stakingPlanId: 'plan-7', zlvpAmountWei: wei(50) });
  expect((await ask(GET_USER_STAKING)).staked).toBeNull();
  await call('zlvp', 'approve', [createStaking.signedTransaction!.contractAddress, wei(50)]);
  await call('booster', 'stake', argumentsOf({ signedTransaction: createStaking.signedTransaction! }));
  expect((await ask(GET_USER_STAKING)).staked).toMatchObject({ amountWei: wei(50), stakingPlanId: 'plan-7' });
  await server.control.passTime({ seconds: 7 * 86_400 });
  await call('booster', 'unstake', []);
  expect((await ask(GET_USER_STAKING)).staked).toBeNull();
});

test("a wallet's history tells what the chain has done", async () => {
  const { wallet, ask, call } = await play();
  const { chain } = server;
  const other = Wallet.createRandom().address;
  await chain.fund(wallet.address, { BNB: 2 });
  const history = async (contract?: keyof Chain['contracts'], page = 1) => {
    const contractAddress = contract && String(chain.contracts[contract].target);
    const input = { contractAddress, bscscanPaginationInput: { page, offset: 3 } };
    const { tokenTransactions } = await ask(GET_TOKEN_TRANSACTIONS, input);
    return tokenTransactions.map(({ type, status, value }) => `${type} ${status} ${BigInt(value) / 10n ** 18n}`);
  };
  await call('zlv', 'approve', [other, 1]);
  await call('zlv', 'transfer', [other, parseEther('2')]);
  await wallet.sendTransaction({ to: other, value: parseEther('1') });
  await expect(call('zlv', 'transfer', [other, parseEther('1000000'), { gasLimit: 100_000 }])).rejects.toThrow(
    'revert',
  );
  await chain.fund(wallet.address, { ZLV: 7 });
  expect(await history('zlv')).toEqual(['DEPOSIT CONFIRMED 7', 'WITHDRAW FAILED 1000000', 'WITHDRAW CONFIRMED 2']);
  expect(await history('zlv', 2)).toEqual(['DEPOSIT CONFIRMED 50000']);
  expect(await history('zlv', 3)).toEqual([]);
  expect(await history()).toEqual(['UNKNOWN FAILED 0', 'WITHDRAW CONFIRMED 1', 'UNKNOWN CONFIRMED 0']);
  await server.control.setConfig({ mintConfirmationsCount: 1e6 });
  expect(await history('zlv', 2)).toEqual(['DEPOSIT PENDING 50000']);
});
