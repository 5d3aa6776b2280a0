import type { Page } from '@playwright/test';
import { name, newcomer, openFirstMint, pay, takePhoto } from './minting';
import { closeTip, expect, isSent, press, test } from './support';

const success = (page: Page) => page.getByRole('heading', { name: 'New NFT Pet Created' });
/** The coins in the top bar: 20 thousand ZLV until something is paid. */
const expectZlv = (page: Page, amount: string) =>
  expect(page.getByRole('button', { name: new RegExp(`\\bZLV ${amount}$`) })).toBeVisible();
const names = (page: Page) => page.getByRole('main').getByText(/^(Rex|Biscuit|Shadow|Pepper)$/);

test('a pet from a photo is paid once, though the connection breaks on the way', async ({ open, control }) => {
  const page = await open({ player: { pets: [{ name: 'Biscuit' }] }, path: '/CollectionMain' });
  await page.getByRole('button', { name: 'Create a Pet' }).first().click();
  await takePhoto(page, 'Rare');
  await control.fail({ operation: 'Ranks', status: 500, times: 1 });
  await name(page, 'Rex');
  await press(page, 'Try Again'); // nobody pays before the price is known
  await control.fail({ operation: 'CreatePet', answer: 'lose', times: 1 });
  await pay(page);
  await expect(page.getByText('Unknown error').first()).toBeVisible();
  const sent = isSent(page);
  await pay(page);
  await sent;
  await page.goBack(); // nothing can hold a player in a browser
  await page.context().setOffline(true);
  await page.waitForTimeout(2000);
  await page.context().setOffline(false);
  await expect(success(page)).toBeVisible();
  await press(page, 'View Collection');
  await expect(names(page)).toHaveText(['Rex', 'Biscuit']);
  await expectZlv(page, '18.5K');
});

test('a first pet is there after a restart that came while it was being paid', async ({ open }) => {
  const page = await open({ player: newcomer() });
  await openFirstMint(page);
  await takePhoto(page, 'Rare');
  await name(page, 'Rex');
  const sent = isSent(page);
  await pay(page);
  await sent;
  await page.reload();
  await press(page, 'OK');
  await closeTip(page);
  await page.getByRole('tab', { name: 'Collection' }).click();
  await expect(names(page)).toHaveText(['Rex']);
  await expectZlv(page, '18.5K');
});

test('rewards pay for a pet once, though the answer is lost', async ({ open, control }) => {
  const page = await open({ player: { ...newcomer(), rewards: 9000 } });
  await openFirstMint(page);
  await takePhoto(page, 'Rare');
  await name(page, 'Rex');
  await press(page, 'ZLV Wallet');
  await page.getByRole('radio', { name: /VZLVP/ }).click();
  await control.fail({ operation: 'CreatePet', answer: 'lose', times: 1 });
  await pay(page);
  await expect(success(page)).toBeVisible();
  expect(await control.requests({ operation: 'CreatePet' })).toHaveLength(1);
  await press(page, 'Start Playing');
  await closeTip(page);
  await press(page, 'Close'); // Home tells of the rewards
  await page.getByRole('tab', { name: 'Collection' }).click();
  await expect(names(page)).toHaveText(['Rex']);
});

test('a free mint is tried again at once, reads as free to its end, and leads back to no checkout', async ({
  open,
  control,
}) => {
  test.slow();
  const page = await open({ player: { whitelist: ['rare'] }, path: '/CollectionMain' });
  const create = page.getByRole('button', { name: 'Create a Pet' }).first();
  for (const [rank, price] of [
    ['Free', 'Free'],
    ['Rare', 'Whitelist (1)'],
  ] as const) {
    await create.click();
    await takePhoto(page, rank);
    await name(page, 'Rex');
    await control.fail({ operation: 'CreatePet', answer: 'drop', times: 1 });
    await pay(page);
    await expect(page.getByText('Nothing was taken from your balance')).toBeVisible({ timeout: 15_000 });
    await press(page, 'Try Again');
    // The pet itself uses up what was free.
    const isFailed = page
      .getByText('Failed to Mint NFT')
      .waitFor({ timeout: 60_000 })
      .then(
        () => true,
        () => false,
      );
    await pay(page);
    await expect(success(page)).toBeVisible();
    await page.waitForTimeout(1000); // the ranks follow the player
    expect(await Promise.race([isFailed, false])).toBe(false);
    await expect(page.getByText(price, { exact: true }).last()).toBeVisible();
    await page.goBack();
    await expect(page.getByRole('radio', { name: 'Free', exact: true })).toBeVisible();
    await page.goBack();
    await expect(create).toBeVisible();
  }
});

test('a refused name is told, and maintenance keeps the player beside the new pet', async ({ open, control }) => {
  const page = await open({ player: {}, path: '/CollectionMain' });
  await page.getByRole('button', { name: 'Create a Pet' }).first().click();
  await takePhoto(page, 'Free');
  await name(page, 'Damn');
  await pay(page);
  await expect(page.getByText('Pet name can not contain bad words')).toBeVisible();
  await press(page, 'Back');
  await page.getByLabel('Name', { exact: true }).fill('Rex');
  await press(page, 'Continue to Next Step');
  await pay(page);
  await expect.poll(() => control.requests({ operation: 'CreatePet' })).toHaveLength(2);
  await control.setConfig({ isGameMaintenance: true });
  await control.fail({ operation: 'Pets', code: 'FORBIDDEN', action: 'GAME_MAINTENANCE', times: 1 });
  await press(page, 'Got It');
  await press(page, 'Start Playing');
  await press(page, 'Got It');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(success(page)).toBeVisible();
  await expect(page.getByText('Rex').last()).toBeVisible();
  await press(page, 'View Collection');
  await expect(names(page).first()).toHaveText('Rex');
});
