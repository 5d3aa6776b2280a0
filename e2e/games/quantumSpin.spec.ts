import type { Page } from '@playwright/test';
import { testLoading } from '../storm';
import { expect, passDoubleTap, press, test, topUp } from '../support';

const email = 'ann@example.com';
const wheel = { player: { email }, route: 'QuantumSpinMain' } as const;
const TURN = 15_500;

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const spinButton = (page: Page) => page.getByRole('button', { name: /^Spin ?10/ });
const balance = (page: Page) => page.getByRole('button', { name: /^Gaming Wallet/ });

async function spin(page: Page) {
  await spinButton(page).click();
  await press(page, 'Start Playing');
  await press(page, 'Confirm');
}

test('the wheel stops on the prize that the server has drawn, and nothing tells it before', async ({
  open,
  control,
}) => {
  test.slow();
  await control.setSpinPrize({ amount: 100 });
  const page = await open({ player: { email } });
  await page.getByRole('button', { name: /^Zerizod Orir/ }).click();
  await press(page, 'Start Playing');
  await spin(page);
  await expect(page.getByText('Spinning')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Close', exact: true })).toBeDisabled();
  await page.evaluate(() => window.dispatchEvent(new Event('focus')));
  await page.waitForTimeout(3000);
  await expect(balance(page)).toHaveText(/1K$/);

  const details = page.getByRole('button', { name: 'View Details' });
  await expect(details).toBeVisible({ timeout: 20_000 });
  await expect(balance(page)).toHaveText(/1\.09K$/);
  await details.click();
  await expect(heading(page, '100 VZLV Won!')).toBeVisible();
  await passDoubleTap(page);
  await press(page, 'Back to Disk');
  const [won, middle] = [
    await page.getByRole('main').getByText('100', { exact: true }).boundingBox(),
    await spinButton(page).boundingBox(),
  ];
  expect(won!.y).toBeLessThan(middle!.y);
  expect(won!.x + won!.width / 2).toBeCloseTo(middle!.x + middle!.width / 2, 0);

  await page.getByRole('tab', { name: 'History' }).click();
  await page.getByRole('button', { name: /^VZLV.*100$/ }).click();
  await expect(heading(page, '100 VZLV Won!')).toBeVisible();
  await press(page, 'Spin Again');
  await expect(spinButton(page)).toBeVisible();
});

test('a spin whose answer was lost turns to what was drawn, and is paid once', async ({ open, control }) => {
  await control.setSpinPrize({ amount: 5 });
  await control.fail({ operation: 'QuantumSpinGameSpin', answer: 'lose' });
  const page = await open(wheel);
  await page.clock.install();
  await spin(page);
  await expect(page.getByText('Spinning')).toBeVisible();
  await page.clock.fastForward(TURN);
  await press(page, 'View Details');
  await expect(heading(page, '5 VZLV Won!')).toBeVisible();
  await expect(balance(page)).toHaveText(/995$/);
  expect(await control.requests({ operation: 'QuantumSpinGameSpin' })).toHaveLength(1);
});

test('a prize that the wheel does not show needs no turn', async ({ open, control }) => {
  await control.setSpinPrize({ amount: 7 });
  const page = await open(wheel);
  await spin(page);
  await press(page, 'View Details');
  await expect(heading(page, '7 VZLV Won!')).toBeVisible({ timeout: 5000 });
});

test('whoever loads the page anew while the wheel turns reads how the spin has ended', async ({ open, control }) => {
  const page = await open(wheel);
  await spin(page);
  await expect(page.getByText('Spinning')).toBeVisible();
  await page.reload();
  await expect(page.getByRole('dialog').getByText(/Zerizod Orir/)).toBeVisible();
  await press(page, 'OK');
  expect(await control.requests({ operation: 'QuantumSpinGameSpin' })).toHaveLength(1);
});

test('whoever goes back in the browser while the wheel turns soon reads how the spin has ended', async ({ open }) => {
  const page = await open({ player: { email } });
  await page.getByRole('button', { name: /^Zerizod Orir/ }).click();
  await press(page, 'Start Playing');
  await spin(page);
  await expect(page.getByText('Spinning')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('dialog').getByText(/Zerizod Orir/)).toBeVisible({ timeout: 30_000 });
});

test('whoever has too little tops up, and finds the wheel again', async ({ open }) => {
  test.slow();
  const page = await open({ ...wheel, player: { email, gaming: 9 } });
  await spinButton(page).click();
  await expect(page.getByRole('button', { name: 'Start Playing', exact: true })).toBeDisabled();
  await page.getByRole('button', { name: /^Not enough coins/ }).click();
  await topUp(page, '100 VZLV');
  await press(page, 'Back to Game');
  await press(page, 'Start Playing');
  await press(page, 'Confirm');
  await expect(page.getByText('Spinning')).toBeVisible();
});

testLoading(
  Object.fromEntries(
    ['QuantumSpinGameConfig', 'QuantumSpinGamePrizes'].map(operation => [
      operation,
      { fault: { operation, status: 500 }, start: wheel, shows: spinButton },
    ]),
  ),
);
