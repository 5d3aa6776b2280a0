import type { Page } from '@playwright/test';
import { chooseFile, newcomer, openFirstMint, takePhoto } from './minting';
import { expect, press, test } from './support';

const pet = (page: Page) => page.locator('img[src*="/files/"]').nth(1);

/** Moves one finger or two, each from its first point to its second. */
async function touch(page: Page, ...fingers: [from: [number, number], to: [number, number]][]) {
  const session = await page.context().newCDPSession(page);
  const { x, y, width, height } = (await pet(page).boundingBox())!;
  const [left, top] = [x + width / 2, y + height / 2];
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', done: number) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints:
        type === 'touchEnd'
          ? []
          : fingers.map(([from, to], id) => ({
              id,
              x: left + from[0] + (to[0] - from[0]) * done,
              y: top + from[1] + (to[1] - from[1]) * done,
            })),
    });
  await send('touchStart', 0);
  for (let step = 1; step <= 10; step++) await send('touchMove', step / 10);
  await send('touchEnd', 1);
}

/** How much two pictures differ where they overlap: 0 for none, 255 for black and white. */
const difference = (page: Page, ...urls: string[]) =>
  page.evaluate(async addresses => {
    const side = 350;
    const pixels = await Promise.all(
      addresses.map(async address => {
        const image = new Image();
        image.src = address;
        await image.decode();
        const context = new OffscreenCanvas(side, side).getContext('2d')!;
        context.drawImage(image, 0, 0, side, side);
        // The buttons stand at the right, and the corners are round.
        return context.getImageData(10, 10, 280, 330).data;
      }),
    );
    const [first, second] = pixels as [Uint8ClampedArray, Uint8ClampedArray];
    return first.reduce((sum, value, index) => sum + Math.abs(value - second[index]!), 0) / first.length;
  }, urls);

test('the pet looks as the player has composed it', async ({ open }) => {
  const page = await open({ player: newcomer() });
  await openFirstMint(page);
  await takePhoto(page, 'Starter');
  await page.getByRole('radio', { name: 'City' }).click();
  await touch(page, [
    [0, 0],
    [70, -40],
  ]);
  await touch(
    page,
    [
      [-50, 0],
      [-100, 0],
    ],
    [
      [50, 0],
      [100, 0],
    ],
  );
  await press(page, '−');
  await touch(page, [
    [0, 0],
    [-300, 30],
  ]);

  const { y } = (await pet(page).boundingBox())!;
  await page.getByRole('img', { name: 'Customize Your Pet' }).press('ArrowUp');
  expect((await pet(page).boundingBox())!.y).toBeCloseTo(y - 10);

  const clip = (await page.locator('img[src$="/files/city"]').first().boundingBox())!;
  const look = async () => `data:image/png;base64,${(await page.screenshot({ clip })).toString('base64')}`;
  const seen = await look();
  await press(page, 'Next');
  await expect(page.getByRole('heading', { name: 'Give Your Pet a Name' })).toBeVisible();
  const composed = (await page.locator('img').last().getAttribute('src'))!;
  expect(await difference(page, seen, composed)).toBeLessThan(2);

  await press(page, 'Edit');
  await press(page, '+');
  expect(await difference(page, await look(), composed)).toBeGreaterThan(10);
});

test('a dearer rank opens more backgrounds, and what can’t be composed is told', async ({ open, control }) => {
  const page = await open({ player: newcomer() });
  await page.route('**/files/forest', route => route.abort());
  await openFirstMint(page);
  await takePhoto(page, 'Starter');
  await expect(page.getByRole('radio', { name: 'Forest' })).toBeDisabled();
  await page.getByRole('button', { name: 'Upgrade to Rank' }).first().click();
  await page.getByRole('dialog', { name: 'Upgrade to Rank "Common"' }).getByRole('button').first().click();
  await expect(page.getByRole('radio', { name: 'Beach' })).toBeChecked();

  await control.fail({ operation: 'composeNftImage', status: 500, times: 1 });
  await press(page, 'Next');
  const failure = page.getByText('Unknown error');
  await expect(failure).toBeVisible();
  const next = (await page.getByRole('button', { name: 'Next' }).boundingBox())!;
  expect((await page.getByText('Please try again').boundingBox())!.y).toBeLessThan(next.y - 10);
  await failure.click();
  await expect(failure).toBeHidden();

  await page.getByRole('radio', { name: 'Forest' }).click();
  await press(page, 'Next'); // nobody can tell where the pet stands on a picture that isn't there
  await expect(page.getByText('Unknown error').first()).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('another photo takes the place of one that was deleted', async ({ open }) => {
  const page = await open({ player: newcomer() });
  await openFirstMint(page);
  await takePhoto(page, 'Starter');
  await press(page, '+');
  await press(page, 'Remove Photo');
  await press(page, 'Yes, Delete');
  await chooseFile(page);
  expect((await pet(page).boundingBox())!.width).toBeCloseTo(350); // the screen may still be coming
  await press(page, 'Back');
  await press(page, 'Yes, Leave');
  await expect(page.getByRole('heading', { name: 'Create Your NFT Pet' })).toBeVisible();
});
