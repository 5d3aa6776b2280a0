import type { Page } from '@playwright/test';
import { chooseRank, chooseWay, newcomer, openFirstMint, sendFile, takePhoto } from './minting';
import { testLoading } from './storm';
import { expect, passDoubleTap, press, test } from './support';

const dialog = (page: Page, name: string) => page.getByRole('dialog', { name });
const next = 'Continue to Next Step';

test('who takes the free rank is offered the bonus of the highest one, and may refuse it', async ({ open }) => {
  const page = await open({ player: newcomer() });
  await openFirstMint(page);
  await chooseRank(page, 'Free');
  const offer = dialog(page, 'You Are Missing Out On Huge Bonus!');
  await offer.getByRole('button', { name: 'Get My Bonus' }).click();
  await expect(page.getByRole('heading', { name: /instant ZLVP Bonus/ })).toBeVisible();
  await press(page, next);
  await expect(page.getByRole('heading', { name: 'Create Your NFT Pet' })).toBeVisible();

  await press(page, 'Back');
  await expect(page.getByRole('radio', { name: 'Diamond' })).toBeChecked();
  await page.getByRole('radio', { name: 'Free' }).click();
  await press(page, next);
  await offer.getByRole('button', { name: 'Proceed Without Bonus' }).click();
  await expect(page.getByRole('heading', { name: 'Create Your NFT Pet' })).toBeVisible();
});

test('nobody leaves a pet unfinished by accident', async ({ open }) => {
  const page = await open({ player: newcomer() });
  await openFirstMint(page);
  await chooseRank(page, 'Rare');
  await press(page, 'Back');
  const leaving = dialog(page, 'Do You Want to Leave?');
  for (const answer of ['Finish Your Pet', 'Yes, Leave']) {
    await passDoubleTap(page);
    await press(page, 'Close');
    await leaving.getByRole('button', { name: answer }).click();
    await expect(leaving).toBeHidden();
  }
  await press(page, 'Create Your First Pet');
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
  await press(page, 'Close');
  await expect(page).toHaveURL(/InitialMint/);
});

test('a reload loses no unfinished pet, whatever button leads back to it', async ({ open }) => {
  const page = await open({ player: { pets: [{}, {}, {}, {}] }, path: '/CollectionMain' });
  const create = page.getByRole('button', { name: 'Create a Pet' });
  await create.click();
  await takePhoto(page, 'Rare');
  await page.reload();
  await page.goto('/CollectionMain');
  await create.click();
  await expect(page.getByRole('radio', { name: 'Rare', exact: true })).toBeChecked();
  await press(page, next);
  await expect(page.getByRole('heading', { name: 'Customize Your Pet' })).toBeVisible();
});

const drawing = '<svg xmlns="http://www.w3.org/2000/svg" width="300" height="200"><circle r="90" /></svg>';
const photo = { name: 'cat.svg', mimeType: 'image/svg+xml', buffer: Buffer.from(drawing) };

test('only a small enough photo of an animal is taken, and whoever fails tries again', async ({ open, control }) => {
  const page = await open({ player: newcomer() });
  await openFirstMint(page);
  await chooseRank(page, 'Rare');
  await chooseWay(page, 'NFT from Photo');
  const pick = async (button: string, file = photo) => {
    const chooser = page.waitForEvent('filechooser');
    await press(page, button);
    await (await chooser).setFiles([file]);
  };
  const most = 10 * 1024 * 1024;
  await pick('Choose from Gallery', { ...photo, buffer: Buffer.alloc(most + 1) });
  await expect(page.getByText('Image file must be less than 10.0 MB')).toBeVisible();
  for (const mimeType of ['text/plain', 'video/mp4']) {
    await pick('Choose from Gallery', { name: 'cat', mimeType, buffer: Buffer.from('cat') });
    await expect(page.getByText('Can not process your image')).toBeVisible();
    await expect(page.getByText('Can not process your image')).toBeHidden();
  }
  expect(await control.requests({ operation: 'ImageUploadUrl' })).toEqual([]);

  const noAnimal = dialog(page, 'No Animal Here');
  await control.fail({ operation: 'MarkImageUploaded', code: 'IMAGE_NOT_ANIMAL', times: 1 });
  await pick('Choose from Gallery', { ...photo, buffer: Buffer.from(drawing.padEnd(most)) });
  await expect(noAnimal).toBeVisible();
  await page.route('**/files/*', route =>
    route.fulfill({ status: 403, headers: { 'access-control-allow-origin': '*' } }),
  );
  await pick('Try Again');
  await expect(noAnimal.getByText('Upload failed')).toBeVisible();
  await page.unroute('**/files/*');
  await press(page, 'Cancel');
  await pick('Open Camera');
  await expect(page).toHaveURL(/MintPetEditPhoto/);
  await press(page, 'Back');
  await press(page, 'Yes, Leave');
  await expect(page.getByRole('heading', { name: 'Create Your NFT Pet' })).toBeVisible();
});

test('the same dream gives the same pets until the player wants new ones', async ({ open, control }) => {
  const page = await open({ player: newcomer() });
  await openFirstMint(page);
  await chooseRank(page, 'Rare');
  await control.fail({ operation: 'Text2ImageData', delay: 1000, times: 1 });
  await chooseWay(page, 'NFT from Your Imagination');

  await press(page, 'Animal');
  await page.getByPlaceholder('Search').fill('CAT');
  await page.getByRole('radio', { name: 'Cat' }).click();
  await press(page, 'Cat Breed');
  await page.getByRole('radio', { name: 'Persian' }).click();
  await press(page, 'Accessories');
  for (const name of ['Hat', 'Bow', 'Hat']) await page.getByRole('checkbox', { name }).click();
  await press(page, 'Select Accessories');

  const drawn = async () => {
    await press(page, 'Generate NFT');
    const pets = page.getByRole('radio').locator('img');
    await expect(pets).toHaveCount(4);
    return pets.evaluateAll(images => images.map(image => (image as HTMLImageElement).src));
  };
  const first = await drawn();
  await press(page, 'Back');
  expect(await drawn()).toEqual(first);
  await press(page, 'Retry');
  await press(page, 'Yes, Take Me Back');
  expect(await drawn()).not.toEqual(first);
  const requests = await control.requests({ operation: 'Text2Image' });
  const asked = [
    { id: 'animal', optionIds: ['cat'] },
    { id: 'cat', optionIds: ['persian'] },
    { id: 'accessories', optionIds: ['bow'] },
  ];
  expect(requests.map(({ variables }) => variables.text2ImageInput)).toEqual([asked, asked]);
});

test('drawn pets outlive a reload, and new ones can be had after it', async ({ open }) => {
  const page = await open({ player: newcomer() });
  await openFirstMint(page);
  await chooseRank(page, 'Rare');
  await chooseWay(page, 'NFT from Your Imagination');
  await press(page, 'Randomize');
  await press(page, 'Generate NFT');
  await page.getByRole('radio').first().click();
  await press(page, next);
  await expect(page).toHaveURL(/MintPetName/);

  await page.reload(); // the pictures are kept, the screens below them aren't
  await openFirstMint(page);
  await press(page, next);
  await press(page, 'Retry');
  await press(page, 'Yes, Take Me Back');
  await expect(page.getByRole('heading', { name: 'Describe Your Dream Pet' })).toBeVisible();
});

test('no pet can be drawn when the day is used up or the server too busy', async ({ open, control }) => {
  const page = await open({ player: newcomer() });
  await openFirstMint(page);
  await chooseRank(page, 'Rare');
  await chooseWay(page, 'NFT from Your Imagination');
  await press(page, 'Randomize');
  await control.fail({ operation: 'Text2Image', code: 'TEXT2IMAGE_MAINTENANCE', times: 1 });
  await press(page, 'Generate NFT');
  const overloaded = dialog(page, 'Our AI models are overloaded');
  await expect(overloaded).toBeVisible();
  await control.fail({ operation: 'Text2Image', code: 'TEXT2IMAGE_USER_RATE_LIMIT', times: 1 });
  await overloaded.getByRole('button', { name: 'Try Again' }).click();
  await dialog(page, 'No Mints Left').getByRole('button', { name: 'Mint from Photo' }).click();
  await expect(page.getByRole('heading', { name: 'Create Your NFT Pet' })).toBeVisible();
});

testLoading({
  'the ranks of a mint': {
    fault: { operation: 'Ranks', code: 'INTERNAL_SERVER_ERROR' },
    start: { route: 'MintPetRanks' },
    shows: page => page.getByRole('radio', { name: 'Rare', exact: true }),
  },
  'ranks that the server leaves out': {
    fault: { operation: 'ranks', value: null },
    start: { route: 'RanksDetailedInfo', params: { screenConfig: { slug: 'rare' } } },
    shows: page => page.getByRole('heading', { name: 'Rare Rank' }),
  },
  'the backgrounds of a mint': {
    fault: { operation: 'getBackgrounds', answer: 'empty' },
    async visit(page) {
      await page.getByRole('button', { name: 'Create a Pet' }).first().click();
      await chooseRank(page, 'Rare');
      await chooseWay(page, 'NFT from Photo');
      await sendFile(page);
    },
    shows: page => page.getByRole('radiogroup', { name: /background/i }),
  },
});
