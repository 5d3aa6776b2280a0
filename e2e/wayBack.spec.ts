import type { Page } from '@playwright/test';
import { expect, goBack, press, test } from './support';

const player = { createdAt: '2020-01-01T00:00:00.000Z', pets: [{ health: 35 }] };
const dialog = (page: Page, name: string) => page.getByRole('dialog', { name });

test('the way back closes the dialog on top, leads from each tab to Home, and from there out of the game', async ({
  open,
}) => {
  const page = await open({ player });
  const explanation = dialog(page, 'Play Competitive Games');
  const closeExplanation = async () => {
    await press(page, 'Competitive Games: How it Works');
    await expect(explanation).toBeVisible();
    await goBack(page);
    await expect(explanation).toBeHidden();
    await expect(page).toHaveURL('/Home');
  };
  await closeExplanation();
  await page.getByRole('tab', { name: 'Collection' }).click();
  await page.getByRole('tab', { name: 'Shop' }).click();
  await press(page, 'Filters');
  await expect(dialog(page, 'Filters')).toBeVisible();
  await goBack(page);
  await expect(dialog(page, 'Filters')).toBeHidden();
  await expect(page).toHaveURL('/MarketPlaceActiveOrders');
  await goBack(page);
  await expect(page).toHaveURL('/Home');
  await closeExplanation();
  await goBack(page);
  await expect(page).toHaveURL('/blank');
});

test('a browser that keeps nobody leads on at once, and the dialog waits on its screen', async ({ open }) => {
  const page = await open({ player });
  await page.addInitScript(() => Object.defineProperty(globalThis, 'navigation', { value: undefined }));
  await page.reload();
  await page.getByRole('tab', { name: 'Shop' }).click();
  await press(page, 'Filters');
  const sheet = dialog(page, 'Filters');
  await expect(sheet).toBeVisible();
  await goBack(page);
  await expect(page).toHaveURL('/Home');
  await expect(sheet).toBeHidden();
  await page.getByRole('tab', { name: 'Shop' }).click();
  await expect(sheet).toBeVisible();
});

test('after a reload, the way back leads through no screens that are gone', async ({ open }) => {
  const page = await open({ player, route: 'WalletSettings' });
  await page.getByRole('button', { name: 'Passcode' }).click();
  await expect(page).toHaveURL('/PassCodeWelcome');
  await page.reload();
  await expect(page).toHaveURL('/Home');
  await page.getByRole('tab', { name: 'Collection' }).click();
  await expect(page).toHaveURL('/CollectionMain');
  await page.reload();
  await expect(page.getByRole('heading', { name: 'My Collection' })).toBeVisible();
  await goBack(page);
  await expect(page.getByRole('heading', { name: 'Competitive Games' })).toBeVisible();
  await goBack(page);
  await expect(page).toHaveURL('/blank');
});

test('neither the way back nor the Escape key leaves a payment, and what it pays for goes along to another screen', async ({
  open,
  control,
}) => {
  const page = await open({ player, path: '/Collection' });
  await control.fail({ operation: 'CreateHealUpPayment', delay: 4000 });
  for (const name of ['Feed', 'Checkout', 'Confirm and Purchase', 'Confirm']) await press(page, name);
  const busy = page.locator('dialog:modal');
  await expect(busy).toHaveAccessibleName(/Loading|transaction/i);
  await goBack(page);
  await page.keyboard.press('Escape');
  await expect(busy).toBeVisible();
  await expect(page).toHaveURL(/Heal/);
  await page.evaluate(() => globalThis.openScreen('WalletSettings'));
  await expect(busy).toBeVisible();
});

test('a sheet stays behind on its screen when a notification leads to another one', async ({ open }) => {
  const page = await open({ player, route: 'MarketPlaceActiveOrders' });
  await press(page, 'Filters');
  const sheet = dialog(page, 'Filters');
  await expect(sheet).toBeVisible();
  await page.evaluate(() => globalThis.openScreen('WalletRewardsMain'));
  await expect(sheet).toBeHidden();
  await press(page, 'Back');
  await expect(sheet).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
});

test('the Escape key answers a question with what changes nothing', async ({ open }) => {
  const page = await open({ player, route: 'MintPetRanks' });
  const questions = [
    ['ProfileMain', 'Log Out', 'Already Leaving?'],
    ['WalletSettings', /^Seed Phrase/, 'Wallet Recovery Phrase / Key'],
  ] as const;
  await page.getByRole('radio').first().click();
  await press(page, 'Close');
  await expect(dialog(page, 'Do You Want to Leave?')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(dialog(page, 'Do You Want to Leave?')).toBeHidden();
  await expect(page).toHaveURL('/MintPetRanks');
  for (const [screen, button, question] of questions) {
    await page.evaluate(name => globalThis.openScreen(name), screen);
    await page.getByRole('button', { name: button }).click();
    await expect(dialog(page, question)).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(dialog(page, question)).toBeHidden();
    await expect(page).toHaveURL(`/${screen}`);
  }
});
