import type { Page } from '@playwright/test';
import type { Contract } from 'ethers';
import { expect, isSent, press, spendBnb, test, walletElsewhere } from './support';

const email = 'ann@example.com';
const player = { email, pets: [{ name: 'Miso', health: 35 }] };

async function openCheckout(page: Page) {
  await press(page, 'Feed');
  await press(page, 'Checkout');
  await expect(page.getByRole('heading', { name: 'NFT Feed' })).toBeVisible();
}

test('who lacks BNB for the fee is told so, and where to send it', async ({ open, control, chain }) => {
  const page = await open({ player, path: '/Collection' });
  const wallet = await walletElsewhere(control, chain, email);
  await spendBnb(wallet, chain);
  await page.reload();
  await openCheckout(page);
  await expect(page.getByText('Not enough BNB on your balance to cover a gas fee')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Confirm and Purchase' })).toBeDisabled();
  await press(page, 'Deposit');
  await expect(page.getByRole('img', { name: wallet.address })).toBeVisible();
  await press(page, 'How to Purchase BNB');
  await expect(page).toHaveURL(/HowToPurchaseBNB/);
});

test('who spends the price elsewhere meanwhile pays nothing, learns why, and can try again', async ({
  open,
  control,
  chain,
}) => {
  test.slow();
  const page = await open({ player, path: '/Collection' });
  await openCheckout(page);
  await press(page, 'Confirm and Purchase');
  const wallet = await walletElsewhere(control, chain, email);
  const zlv = chain.contracts.zlv.connect(wallet) as Contract;
  const balance = await zlv.getFunction('balanceOf')(wallet.address);
  await (await zlv.getFunction('transfer')(chain.bank.address, balance)).wait();
  await press(page, 'Confirm');

  const dialog = page.getByRole('dialog', { name: 'Wallet Issues' });
  await expect(dialog).toBeVisible({ timeout: 30_000 });
  await dialog.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByText('Not enough funds.')).toBeVisible({ timeout: 20_000 });
  await chain.fund(wallet.address, { ZLV: 100 });
  await expect(page.getByText('Not enough funds.')).toBeHidden({ timeout: 20_000 });
  await press(page, 'Confirm and Purchase');
  await press(page, 'Confirm');
  await expect(page.getByRole('heading', { name: 'NFT Health Restored!' })).toBeVisible({ timeout: 30_000 });
});

test('what is confirmed in two windows is paid once, and both tell it', async ({ open, control }) => {
  test.slow();
  const page = await open({ player, path: '/Collection' });
  const other = await page.context().newPage();
  await other.goto('/Collection');
  for (const window of [page, other]) {
    await openCheckout(window);
    await press(window, 'Confirm and Purchase');
  }
  const sent = isSent(page);
  await press(page, 'Confirm');
  await sent;
  await press(other, 'Confirm');
  for (const window of [page, other])
    await expect(window.getByRole('heading', { name: 'NFT Health Restored!' })).toBeVisible({ timeout: 30_000 });
  expect(await control.requests({ operation: 'CreateHealUpPayment' })).toHaveLength(1);
});

test('a payment whose window is closed is carried on and told by another one', async ({ open, control }) => {
  test.slow();
  const page = await open({ player, path: '/Collection' });
  const other = await page.context().newPage();
  await other.goto('/Collection');
  await expect(other.getByRole('button', { name: 'Feed', exact: true })).toBeVisible();
  await openCheckout(page);
  await press(page, 'Confirm and Purchase');
  const sent = isSent(page);
  await press(page, 'Confirm');
  await sent;
  await page.close();
  await expect(other.getByRole('dialog').getByText('Restore "Miso" NFT')).toBeVisible({ timeout: 30_000 });
  await other.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await expect(other.getByRole('button', { name: 'Feed', exact: true })).toHaveCount(0);
  expect(await control.requests({ operation: 'CreateHealUpPayment' })).toHaveLength(1);
});
