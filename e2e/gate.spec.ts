import type { Page } from '@playwright/test';
import { Wallet, ZeroAddress } from 'ethers';
import { giveBoxes } from '../sandbox/chain/sign';
import { expect, isTransaction, test, walletElsewhere } from './support';

const email = 'ann@example.com';
const player = { email, coins: { BNB: 1, ZLV: 500 }, pets: [{ name: 'Miso', rank: 'epic' }, { name: 'Bo' }] };
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

/** Whatever this window's wallet hands to the chain from now on. */
function watch(page: Page) {
  const sent: string[] = [];
  page.on('request', request => isTransaction(request) && sent.push(request.url()));
  return sent;
}

test('a marketplace that the configuration alone knows gets nothing, and the player reads why', async ({
  open,
  control,
}) => {
  test.slow();
  await control.setConfig({ marketplaceContractAddress: Wallet.createRandom().address });
  const page = await open({ player, route: 'MarketPlaceActiveOrders' });
  const sent = watch(page);
  await page.getByRole('main').getByRole('button', { name: /ZLV$/ }).first().click();
  await press(page, /^Buy for/);
  await press(page, 'Continue');
  await press(page, 'Continue');
  await press(page, 'Confirm');
  const refusal = page.getByRole('dialog', { name: 'Refused for Your Safety' });
  await refusal.getByRole('button', { name: 'Cancel' }).click();

  await page.evaluate(() => globalThis.openScreen('MarketPlaceActiveOrders'));
  await press(page, 'Create New Order');
  await press(page, 'Continue');
  await page.getByRole('radio', { name: 'Miso' }).click();
  await press(page, 'Continue');
  await page.getByRole('textbox').fill('7');
  await press(page, 'Continue');
  await press(page, 'Confirm');
  await expect(refusal).toBeVisible();
  expect(sent).toEqual([]);
});

test('nothing can be sent to where nobody could get it back', async ({ open, chain }) => {
  const page = await open({ player, route: 'WalletCoinsMain' });
  const { zlv, gamingWallet, pets } = chain.contracts;
  await press(page, 'Withdraw');
  await page.getByRole('radio', { name: /^ZLV / }).click();
  await field(page, 'Amount').fill('2');
  for (const address of [zlv, gamingWallet, pets].map(({ target }) => String(target)).concat(ZeroAddress)) {
    await field(page, 'Address').fill(address.toLowerCase());
    await field(page, 'Amount').focus();
    await expect(page.getByText(/^Nobody could get back/)).toBeVisible();
    await expect(page.getByRole('button', { name: 'Confirm transaction' })).toBeDisabled();
    await field(page, 'Address').fill('');
  }
  await page.evaluate(() => globalThis.openScreen('WalletNFTSMain'));
  await press(page, 'Withdraw');
  await page.getByRole('dialog').getByRole('button', { name: 'Your Pet Is Playing' }).first().click();
  await press(page, 'I Understand');
  await field(page, 'Address').fill(ZeroAddress);
  await field(page, 'Address').blur();
  await expect(page.getByText(/^Nobody could get back/)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Confirm Withdraw' })).toBeDisabled();
});

test('who signs out in one window is signed out in all, and nothing more is signed', async ({ open }) => {
  test.slow();
  const page = await open({ player, route: 'WalletCoinsMain' });
  const phrase = await page.context().newPage();
  await phrase.goto('/');
  await phrase.evaluate(() => globalThis.openScreen('WalletSettingsBackup'));
  const words = phrase.getByRole('listitem');
  await expect(words).toHaveCount(12);

  const sent = watch(page);
  await press(page, 'Withdraw');
  await page.getByRole('radio', { name: /^ZLV / }).click();
  await field(page, 'Address').fill(Wallet.createRandom().address);
  await field(page, 'Amount').fill('2');
  await press(page, 'Confirm transaction');
  await expect(page.getByRole('button', { name: 'Confirm', exact: true })).toBeVisible();

  const other = await page.context().newPage();
  await other.goto('/');
  await press(other, 'Profile');
  await press(other, 'Log Out');
  await press(other, 'Yes, Log Out');
  await expect(words).toHaveCount(0, { timeout: 5000 });
  await expect(page.getByRole('button', { name: 'Confirm', exact: true })).toHaveCount(0, { timeout: 5000 });
  expect(sent).toEqual([]);
});

test('an absurd price of gas opens no box: the fee was read', async ({ open, control, chain }) => {
  test.slow();
  await control.setNode({});
  await control.signIn(player);
  const { address } = await walletElsewhere(control, chain, email);
  await giveBoxes(chain, address, 1);
  const page = await open({ player, route: 'MysteryBoxMain' });
  const sent = watch(page);
  await press(page, 'Open Box');
  await expect(page.getByRole('dialog').getByText(/^Blockchain fee: 0\.00\d+ BNB$/)).toBeVisible();
  await control.setNode({ gasPrice: 2500 });
  await press(page, 'Yes, Open');
  await expect(page.getByRole('dialog', { name: 'The Price Has Risen' })).toBeVisible();
  await press(page, 'Cancel');

  // Who begins now reads a fee that the chain may ask at its worst.
  await page.reload();
  await press(page, 'Open Box');
  await expect(page.getByRole('dialog').getByText(/^Blockchain fee: 0\.0[12]\d+ BNB$/)).toBeVisible();
  await press(page, 'Yes, Open');
  await expect(page.getByRole('dialog', { name: 'The Price Has Risen' })).toBeVisible();
  expect(sent).toEqual([]);
});
