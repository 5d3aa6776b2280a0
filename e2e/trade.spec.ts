import type { Page } from '@playwright/test';
import type { Chain } from '../sandbox/chain/chain';
import type { Control } from '../sandbox/server/control';
import { expect, followChainClock, isSent, isTransaction, test, walletElsewhere } from './support';

const email = 'ann@example.com';
const player = { email, coins: { BNB: 5, ZLV: 1000 } };

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const risen = (page: Page) => page.getByRole('dialog', { name: 'The Price Has Risen' });

async function holds(control: Control, chain: Chain) {
  const { address } = await walletElsewhere(control, chain, email);
  return Number((await chain.contracts.zlv.getFunction('balanceOf')(address)) / 10n ** 14n) / 10_000;
}

/** From the form to its confirmation. */
async function review(page: Page, side: string, amount: string) {
  await field(page, side).fill(amount);
  await press(page, 'Swap');
  await expect(page.getByRole('dialog').getByText('Confirm Trade')).toBeVisible();
}

// A swap has a deadline.
test.beforeEach(followChainClock);

test('an amount is paid, or received, exactly as it was typed', async ({ open, control, chain }) => {
  test.slow();
  const page = await open({ player, route: 'WalletTradeMain' });
  await review(page, 'From', '1');
  const received = page.getByRole('dialog').getByText(/^\d+\.\d+ ZLV$/);
  const quoted = Number.parseFloat((await received.textContent())!);
  await press(page, 'Confirm');
  await expect(page.getByRole('heading', { name: 'Swap Completed' })).toBeVisible({ timeout: 30_000 });
  const held = await holds(control, chain);
  expect(held).toBeCloseTo(1000 + quoted, 3);

  await press(page, 'Continue Trading');
  await expect(field(page, 'From')).toHaveValue('0.0');
  await expect(field(page, 'To (Estimate)')).toHaveValue('0.0');
  await review(page, 'To (Estimate)', '700');
  await press(page, 'Confirm');
  await expect(page.getByRole('heading', { name: 'Swap Completed' })).toBeVisible({ timeout: 30_000 });
  expect(await holds(control, chain)).toBeCloseTo(held + 700, 3);
});

test('a price that has left the tolerance sends nothing, and the form stays', async ({ open, control }) => {
  test.slow();
  const page = await open({ player, route: 'WalletTradeMain' });
  let sent = 0;
  page.on('request', request => isTransaction(request) && sent++);
  await press(page, 'ZLV → BNB');
  await review(page, 'From (Estimate)', '500');
  await control.movePrice({ coin: 'ZLV', percent: -10 });
  await press(page, 'Confirm');
  await expect(risen(page)).toBeVisible({ timeout: 30_000 });
  await control.movePrice({ coin: 'ZLV', percent: 100 / 9 }); // other tests trade there, too
  await risen(page).getByRole('button', { name: 'Cancel' }).click();
  await expect(field(page, 'From')).toHaveValue('500');
  expect(sent).toBe(0);
});

test('an interrupted swap goes on at the next start, but not after its deadline', async ({ open, control, chain }) => {
  test.slow();
  const page = await open({ player, route: 'WalletTradeMain' });
  const swap = async (amount: string) => {
    await review(page, 'To (Estimate)', amount);
    const approved = isSent(page);
    await press(page, 'Confirm');
    await approved;
  };
  await swap('600');
  await page.reload();
  await expect(page.getByRole('dialog', { name: 'Success' }).getByText(/^Swap: .* 600 ZLV$/)).toBeVisible({
    timeout: 30_000,
  });
  await press(page, 'OK');
  expect(await holds(control, chain)).toBe(1600);

  await page.evaluate(() => globalThis.openScreen('WalletTradeMain'));
  await swap('800');
  await page.goto('about:blank');
  await control.passTime({ seconds: 21 * 60 });
  await page.goto('/');
  await expect(risen(page).getByText(/^Swap: .* 800 ZLV/)).toBeVisible({ timeout: 30_000 });
  expect(await holds(control, chain)).toBe(1600);
});

test('what a swap is short of can be deposited: the coin that is paid, or BNB for the fee', async ({ open }) => {
  const visit = async (BNB: number, amount: string) => {
    const coins = { BNB, ZLV: 100 };
    const page = await open({ player: { coins }, route: 'WalletTradeMain', params: { balance: { name: 'ZLV' } } });
    await field(page, 'From').fill(amount);
    await press(page, 'Deposit');
    return page.getByRole('dialog');
  };
  await expect(await visit(5, '500')).toHaveText(/^Deposit ZLV/);
  await expect(await visit(0.002, '50')).toHaveText(/^Deposit BNB/);
});

test('the button that has asked for the price has the focus again when its dialog closes', async ({ open }) => {
  const page = await open({ player, route: 'WalletTradeMain' });
  await review(page, 'From', '1');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Swap', exact: true })).toBeFocused();
});

test('the tolerance stays within its limits, and is kept', async ({ open }) => {
  const page = await open({ player, route: 'WalletTradeMain' });
  const openSettings = () => page.getByRole('button', { name: 'Settings', exact: true }).click();
  await openSettings();
  await page.getByRole('textbox', { name: 'Enter %' }).fill('5.5');
  await expect(page.getByText('Slippage Tolerance must be between 1% and 5%')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Save' })).toBeDisabled();
  await page.getByRole('radio', { name: '2%' }).click();
  await press(page, 'Save');
  await page.reload();
  await page.evaluate(() => globalThis.openScreen('WalletTradeMain'));
  await openSettings();
  await expect(page.getByRole('radio', { name: '2%' })).toBeChecked();
});

test('a swap that no node answers says that nothing was paid', async ({ open }) => {
  test.slow();
  const page = await open({ player, route: 'WalletTradeMain' });
  await review(page, 'From', '1');
  await page.route('**', route => (route.request().postData()?.includes('jsonrpc') ? undefined : route.fallback()));
  await press(page, 'Confirm');
  const told = page.getByRole('dialog', { name: 'Network error' });
  await expect(told.getByText(/Nothing was paid/)).toBeVisible({ timeout: 60_000 });
});

test('without an answer of the chain nothing can be confirmed, and the next press counts', async ({ open }) => {
  test.slow();
  const page = await open({ player, route: 'WalletTradeMain' });
  await field(page, 'From').fill('1');
  await expect(field(page, 'To (Estimate)')).not.toHaveValue('0');
  const hideChain = () =>
    page.route('**', route => (route.request().postData()?.includes('eth_call') ? route.abort() : route.fallback()));
  await hideChain();
  await press(page, 'Swap');
  await expect(page.getByText('Network error', { exact: true })).toBeVisible({ timeout: 30_000 });
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.unroute('**');
  await expect(async () => {
    await press(page, 'Swap'); // a second press that comes too soon doesn't count
    await expect(page.getByRole('dialog').getByText('Confirm Trade')).toBeVisible({ timeout: 2000 });
  }).toPass();

  await hideChain();
  await page.reload();
  await page.evaluate(() => globalThis.openScreen('WalletTradeMain'));
  await expect(page.getByText('Something goes wrong :(')).toBeVisible();
  await page.unroute('**');
  await press(page, 'Try Again');
  await expect(page.getByText('Max:')).toBeVisible();
});
