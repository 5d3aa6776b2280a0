import type { Page } from '@playwright/test';
import { expect, test } from './support';

const otherPhrase = 'abandon abandon abandon abandon abandon abandon abandon abandon abandon abandon abandon about';

const field = (page: Page, number: number) => page.getByPlaceholder(`${number}. Type here`);
const paste = (page: Page, words: string) => field(page, 5).fill(words);

const row = (page: Page, position: number) => page.getByRole('radiogroup', { name: `${position}.`, exact: true });
const next = (page: Page) => page.getByRole('button', { name: 'Continue', exact: true });

/** Opens the page that asks for some words of a new phrase, and answers the phrase. */
async function writeDown(page: Page) {
  await page.getByRole('button', { name: 'Create a Wallet' }).click();
  await page.getByRole('button', { name: 'I Am Ready, Continue' }).click();
  await expect(page.getByRole('listitem')).toHaveCount(12);
  await expect(page.getByRole('heading', { name: 'Your Seed Phrase' })).toBeFocused();
  const words = (await page.getByRole('listitem').allInnerTexts()).map(text => text.replace(/^\d+\.\s*/, ''));
  await next(page).click();
  return words;
}

async function choose(page: Page, words: string[], ...positions: number[]) {
  for (const position of positions)
    await row(page, position)
      .getByRole('radio', { name: words[position - 1], exact: true })
      .click();
}

test('a new wallet is bound once its phrase was written down', async ({ open, control }) => {
  test.slow();
  const page = await open({ player: { hasWallet: false } });
  const words = await writeDown(page);
  await choose(page, words, 3, 5, 7);
  await row(page, 12).getByRole('radio').filter({ hasNotText: words[11] }).first().click();
  await next(page).click();
  await expect(page.getByRole('alert')).toContainText('Words order is incorrect');
  expect(await control.requests({ operation: 'VerifyWallet' })).toEqual([]);

  await page.waitForTimeout(1000); // a second press within a second is dropped
  await choose(page, words, 12);
  await next(page).click();
  await expect(page.getByText('Wallet Created')).toBeVisible();
  for (const title of ['Verification', 'Your Seed Phrase', 'Write Down Your Seed Phrase']) {
    await page.goBack();
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
  }
  await page.getByRole('button', { name: 'I Am Ready, Continue' }).click(); // no second phrase
  await expect(page.getByText('Wallet Created')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Write Down Your Seed Phrase' })).toBeVisible();
  await page.goBack(); // to the start, which asks for no import
  await expect(page.getByRole('heading', { name: 'Wallet Created' })).toBeVisible();
  expect(await control.requests({ operation: 'VerifyWallet' })).toHaveLength(1);
  await page.reload();
  await expect(page).toHaveURL('/Home');
});

test('an account that got its wallet on another device meanwhile is asked for that one', async ({ open, control }) => {
  const email = 'ann@example.com';
  const page = await open({ player: { email, hasWallet: false } });
  const words = await writeDown(page);
  await control.signIn({ email, walletAddress: `0x${'1'.repeat(40)}` });
  await choose(page, words, 3, 5, 7, 12);
  await next(page).click();
  await expect(page.getByText("does not match the account's wallet")).toBeVisible();
  await expect(page.getByText('We Found Your Account')).toBeVisible();
});

test('an account takes back its own wallet, and no other', async ({ open, control }) => {
  const email = 'ann@example.com';
  const page = await open({ player: { email }, hasKeys: false });
  const { phrase } = (await control.signIn({ email })).wallet;
  await page.getByRole('button', { name: 'Import Wallet' }).click();
  const submit = page.getByRole('button', { name: 'Import', exact: true });

  await paste(page, otherPhrase);
  await expect(field(page, 12)).toHaveValue('about');
  await submit.click();
  await expect(page.getByRole('alert')).toContainText("does not match the account's wallet");

  await page.waitForTimeout(1000); // a second press within a second is dropped
  await paste(page, phrase);
  await submit.click();
  await expect(page.getByText('Wallet Imported')).toBeVisible();
  expect(await control.requests({ operation: 'VerifyWallet' })).toEqual([]);
  const written = new RegExp(phrase.replaceAll(' ', '\\W+')); // a single word may be part of any name
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(written);
});

test('the wallet shows its phrase to who knows the passcode, while it is asked for', async ({ open }) => {
  const page = await open({ player: {} });
  const code = page.getByLabel('Passcode', { exact: true });
  const openSettings = async () => {
    await page.goto('/');
    await page.getByRole('button', { name: /^Wallet/ }).click();
    await page.getByRole('button', { name: 'Settings' }).click();
  };
  await openSettings();
  await page.getByRole('button', { name: /^Passcode and Biometrics/ }).click();
  await page.getByRole('button', { name: 'Enable Now' }).click();
  await code.fill('1234');
  await expect(page.getByText('Confirm Passcode').first()).toBeVisible();
  await code.fill('1234');
  await page.getByRole('button', { name: 'Back to Settings' }).click();

  await openSettings();
  await expect(code).toBeFocused();
  for (let press = 0; press < 8; press++) {
    await page.keyboard.press('Tab');
    const isCovered = () => !document.activeElement?.matches('body, [role=dialog] *');
    expect(await page.evaluate(isCovered), 'Tab leaves the passcode sheet').toBe(false);
  }
  await code.fill('4321');
  await expect(page.getByText(/^Incorrect code/)).toBeVisible();
  await code.fill('1234');
  await page.getByRole('button', { name: /^Seed Phrase/ }).click();
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: 'View' }).click();

  const words = page.getByRole('listitem');
  await expect(words.first()).toContainText('------');
  const reveal = page.getByRole('button', { name: 'Hold to Reveal' });
  await reveal.click();
  await expect(words.first()).toContainText('------');
  await reveal.click({ delay: 800 });
  await expect(words.first()).not.toContainText('------');

  // Neither an address nor the browser's way back leads around the lock.
  await page.goto('/WalletSettingsBackup');
  await expect(page.getByRole('button', { name: /^Wallet/ })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('button', { name: /^Wallet/ })).toBeVisible();
  await expect(words).toHaveCount(0);
});
