import type { Page } from '@playwright/test';
import { testLoading } from './storm';
import { expect, isAsked, press, test } from './support';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const healthBar = (page: Page, health: number) =>
  page
    .getByRole('progressbar')
    .filter({ hasText: `${health} / 100` })
    .first();

/** Confirms the open checkout, paying from the rewards. */
async function payFromRewards(page: Page) {
  await press(page, 'ZLV Wallet');
  await page.getByRole('radio', { name: 'VZLVP' }).click();
  await press(page, 'Confirm and Purchase');
  await press(page, 'Confirm');
}

/** The approval goes first. */
function sendingOfPayment(page: Page) {
  let sent = 0;
  return page.waitForRequest(request => (request.postData() ?? '').includes('eth_sendRawTransaction') && ++sent === 2);
}

test('a pet is fed from the wallet once, although the connection is lost right after the payment', async ({
  open,
  control,
}) => {
  test.slow();
  const page = await open({ player: { pets: [{ name: 'Miso', health: 35 }] }, path: '/Collection' });
  await press(page, 'Feed');
  await expect(page.getByText('+65')).toBeVisible();
  await press(page, '−');
  await press(page, '−');
  await expect(page.getByText('+45')).toBeVisible();
  await press(page, 'Checkout');
  await expect(heading(page, 'NFT Feed')).toBeVisible();
  await press(page, 'Confirm and Purchase');

  const payment = sendingOfPayment(page);
  await press(page, 'Confirm');
  await payment;
  await page.context().setOffline(true);
  await page.waitForTimeout(3000);
  await expect(page.getByText("Finalizing transaction, please don't close the app..")).toBeVisible();
  await page.context().setOffline(false);

  await expect(heading(page, 'NFT Health Restored!')).toBeVisible({ timeout: 30_000 });
  await expect(page.getByRole('link', { name: 'View on BscScan' })).toBeVisible();
  await press(page, 'View Pet');
  await expect(healthBar(page, 80)).toBeVisible();
  expect(await control.requests({ operation: 'CreateHealUpPayment' })).toHaveLength(1);
});

test('a payment goes on when the page is loaded anew, and tells how it ended', async ({ open, control }) => {
  test.slow();
  const page = await open({ player: { pets: [{ name: 'Miso', health: 35 }] }, path: '/Collection' });
  await press(page, 'Feed');
  await press(page, 'Checkout');
  await press(page, 'Confirm and Purchase');
  const payment = sendingOfPayment(page);
  await press(page, 'Confirm');
  await payment;
  await page.reload();
  await expect(page.getByRole('dialog').getByText('Restore "Miso" NFT')).toBeVisible({ timeout: 30_000 });
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await page.evaluate(() => globalThis.openScreen('CollectionMain'));
  await expect(page.getByRole('button', { name: 'Miso' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Feed', exact: true })).toHaveCount(0);
  expect(await control.requests({ operation: 'CreateHealUpPayment' })).toHaveLength(1);
});

test('a charge of the rewards whose answer is lost is not made again', async ({ open, control }) => {
  const player = { rewards: 100, pets: [{ name: 'Miso', health: 35 }] };
  const page = await open({ player, path: '/Collection' });
  await press(page, 'Feed');
  await press(page, 'Checkout');
  await control.fail({ operation: 'CreateHealUpPayment', answer: 'lose', times: 1 });
  await payFromRewards(page);
  await expect(heading(page, 'NFT Health Restored!')).toBeVisible();
  expect(await control.requests({ operation: 'CreateHealUpPayment' })).toHaveLength(1);
});

test('a charge of the rewards ends in a notice when the page is loaded anew, and is not made again', async ({
  open,
  control,
}) => {
  const player = { rewards: 100, pets: [{ name: 'Miso', health: 35 }] };
  const page = await open({ player, path: '/Collection' });
  await press(page, 'Feed');
  await press(page, 'Checkout');
  await control.fail({ operation: 'CreateHealUpPayment', delay: 5000, times: 1 });
  const charged = isAsked(page, 'CreateHealUpPayment');
  await payFromRewards(page);
  await charged;
  await page.reload();
  await expect(page.getByRole('dialog').getByText('Restore "Miso" NFT')).toBeVisible({ timeout: 30_000 });
  await press(page, 'OK');
  await page.goto('/Collection');
  await expect(page.getByRole('button', { name: 'Miso' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Feed', exact: true })).toHaveCount(0);
  expect(await control.requests({ operation: 'CreateHealUpPayment' })).toHaveLength(1);
});

test('a pet rises by a level and then by a rank, also when the pets can’t be reloaded', async ({ open, control }) => {
  const player = { rewards: 2000, pets: [{ name: 'Miso', rank: 'starter', level: 4, experience: 400 }] };
  const page = await open({ player, path: '/Collection' });
  await press(page, 'Miso');
  await press(page, 'Upgrade to Level 5');
  await press(page, 'Upgrade');
  await payFromRewards(page);
  await expect(heading(page, 'NFT Leveled Up!')).toBeVisible();
  await control.fail({ operation: 'Pets', status: 500, times: 1 });
  await press(page, 'View Pet');
  await expect(page).toHaveURL(/CollectionMain/);
  await press(page, 'Miso');

  await press(page, 'Upgrade to "Common" Rank');
  await press(page, 'Upgrade Rank');
  await control.fail({ operation: 'Pets', status: 500, times: 1 });
  await payFromRewards(page);
  await expect(heading(page, 'Rank Upgraded!')).toBeVisible();
  await press(page, 'View pet');
  await expect(heading(page, 'Rank Common')).toBeVisible();
  await expect(page.getByText('0 / 100 XP')).toBeVisible();
  await press(page, 'Back');
  await expect(page).toHaveURL(/CollectionMain/);
});

test('whoever doesn’t wait for a price stays where they went', async ({ open, control }) => {
  const page = await open({ player: { pets: [{ name: 'Miso', health: 0 }] }, path: '/Collection' });
  await press(page, 'Miso');
  await control.fail({ operation: 'revivePayments', delay: 1000 });
  const price = page.waitForResponse(response => (response.request().postData() ?? '').includes('RevivePayments'));
  await press(page, 'Restore NFT');
  await press(page, 'Back');
  await price;
  await press(page, 'Miso'); // it would be covered
});

test('pets that died of hunger and of age come back to life', async ({ open }) => {
  const player = {
    rewards: 1000,
    pets: [
      { name: 'Miso', health: 0 },
      { name: 'Kiki', ageDays: 2000 },
    ],
  };
  const page = await open({ player, path: '/Collection' });
  await press(page, 'Miso');
  await press(page, 'Restore NFT');
  await payFromRewards(page);
  await expect(heading(page, 'NFT Restored!')).toBeVisible();
  await press(page, 'Back');

  await press(page, 'Restore');
  await page.getByRole('dialog').getByRole('button', { name: 'Restore', exact: true }).click();
  await payFromRewards(page);
  await expect(heading(page, 'Pet Restored!')).toBeVisible();
  await press(page, 'View Pet');
  await expect(heading(page, 'Baby = 0 / 120 Days')).toBeVisible();
  await press(page, 'Back');
  await expect(page).toHaveURL(/CollectionMain/);
  await expect(page.getByRole('button', { name: 'Restore' })).toHaveCount(0);
});

test('all hungry pets are fed, whatever becomes of one of them', async ({ open, control }) => {
  const pets = [35, 60, 90, 100].map((health, index) => ({ name: `Pet ${index + 1}`, health }));
  const page = await open({ player: { rewards: 1000, pets }, path: '/Collection' });
  await press(page, 'Feed Multiple Pets');
  await press(page, 'Feed Pets');
  await expect(heading(page, 'Feed Multiple Pets')).toBeVisible();
  await press(page, 'Confirm and Purchase');
  await expect(page.getByText('Restore 3 NFTs')).toBeVisible();
  await control.fail({ operation: 'CreateHealUpPayment', delay: 6000 }); // until the player is back
  const first = isAsked(page, 'CreateHealUpPayment');
  await press(page, 'Confirm');
  await first;

  // Whoever leaves finds the same run again.
  await expect(heading(page, 'Health is being Restored')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await press(page, 'Close');
  await press(page, 'Leave anyway');
  await control.mend();
  await control.fail({ operation: 'CreateHealUpPayment', code: 'BAD_USER_INPUT', delay: 1500, times: 1 });
  await press(page, 'Confirm and Purchase');
  await press(page, 'Confirm');
  await page.getByRole('button', { name: /Some NFT transactions failed/ }).click();
  await expect(heading(page, 'NFTs Health Restored!')).toBeVisible();
  await expect(page.getByText('Feeding 3 pets')).toBeVisible();

  const fed = await control.requests({ operation: 'CreateHealUpPayment' });
  expect(fed.map(({ variables }) => variables.healthPoints)).toEqual([65, 40, 10, 40]);
  await page.goBack();
  await expect(page).toHaveURL(/CollectionMain/);
  await expect(page.getByRole('button', { name: 'Feed', exact: true })).toHaveCount(0);
});

testLoading({
  'food for several pets': {
    fault: { operation: 'HealupPayments', answer: 'drop' },
    async visit(page) {
      await press(page, 'Feed Multiple Pets');
      await press(page, 'Feed Pets');
    },
    shows: page => page.getByText('105 VZLVP'),
  },
});
