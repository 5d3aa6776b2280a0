import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { expect, press } from './support';

export const newcomer = () => ({ createdAt: new Date().toISOString(), pets: [] });

const cat = {
  name: 'cat.svg',
  mimeType: 'image/svg+xml',
  buffer: readFileSync(join(__dirname, '../sandbox/pictures/pets/cat.svg')),
};

export async function sendFile(page: Page) {
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Choose from Gallery');
  await (await chooser).setFiles([cat]);
}

export async function chooseFile(page: Page) {
  await sendFile(page);
  await expect(page.getByRole('button', { name: 'Next' })).toBeEnabled();
}

export async function chooseRank(page: Page, rank: string) {
  await page.getByRole('radio', { name: rank, exact: true }).click();
  await press(page, 'Continue to Next Step');
}

export async function chooseWay(page: Page, way: 'NFT from Photo' | 'NFT from Your Imagination') {
  await page.getByRole('radio', { name: way }).click();
  await press(page, 'Continue');
}

/** From the choice of ranks to the place of the pet on its background. */
export async function takePhoto(page: Page, rank: string) {
  await chooseRank(page, rank);
  if (rank === 'Free') await press(page, 'Proceed Without Bonus');
  await chooseWay(page, 'NFT from Photo');
  await chooseFile(page);
}

export async function openFirstMint(page: Page) {
  await page.getByTestId('splash').waitFor({ state: 'detached' });
  await press(page, 'Maybe Later');
  await press(page, 'Create Your First Pet');
}

/** On to the checkout. */
export async function name(page: Page, petName: string) {
  await press(page, 'Next');
  await page.getByLabel('Name', { exact: true }).fill(petName);
  await press(page, 'Continue to Next Step');
}

export async function pay(page: Page) {
  await press(page, 'Confirm and Purchase');
  await press(page, 'Confirm');
}
