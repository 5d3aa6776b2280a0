import type { Page } from '@playwright/test';
import { expect, test } from './support';

const dialog = (page: Page, name: string) => page.getByRole('dialog', { name });
const later = (page: Page, seconds: number) => page.clock.fastForward(seconds * 1000);
const player = { createdAt: '2020-01-01T00:00:00.000Z' };

test('full maintenance has no way out, asks every 10 seconds, and ends by itself', async ({ open, control }) => {
  const page = await open({ player });
  await expect(page).toHaveURL(/Home/);
  await page.clock.install();
  await control.setConfig({ isFullMaintenance: true });
  await page.reload();
  const maintenance = dialog(page, 'App Is Under Maintenance');
  await expect(maintenance).toBeVisible();
  await expect(maintenance.getByRole('button')).toHaveCount(0);

  const asked = async () => (await control.requests({ operation: 'Me' })).length;
  await expect.poll(asked).toBe(3); // at each of the two starts, and once more when maintenance began
  await later(page, 10);
  await expect.poll(asked).toBe(4);
  await expect(page.getByText(/^Connection lost/)).toHaveCount(0);

  await control.setConfig({ isFullMaintenance: false });
  // A poll is left out while the last one is unanswered.
  await expect(async () => {
    await later(page, 10);
    await expect(maintenance).toBeHidden({ timeout: 1000 });
  }).toPass();
  await expect(page).toHaveURL(/Home/);
});

test('full maintenance ends for somebody who is signed out, too', async ({ open, control }) => {
  await control.setConfig({ isFullMaintenance: true });
  await control.fail({ operation: 'Config', code: 'FULL_MAINTENANCE', action: 'FULL_MAINTENANCE', times: 1 });
  const page = await open();
  await expect(dialog(page, 'App Is Under Maintenance')).toBeVisible();
  await control.setConfig({ isFullMaintenance: false });
  await page.clock.install();
  await page.reload();
  await later(page, 10);
  await expect(dialog(page, 'App Is Under Maintenance')).toBeHidden();
  await expect(page).toHaveURL(/Login/);
});

test('an outage ends when the player can be loaded again', async ({ open, control }) => {
  const page = await open({ player });
  await page.clock.install();
  await control.fail({ operation: 'Me', code: 'INTERNAL_SERVER_ERROR' });
  await page.reload();
  await expect(dialog(page, 'Unscheduled Maintenance')).toBeVisible();
  await control.mend();
  await later(page, 10);
  await expect(dialog(page, 'Unscheduled Maintenance')).toBeHidden();
  await expect(page).toHaveURL(/Home/);
});

test('game maintenance takes the open task away; its dialog can be closed while the app goes on asking', async ({
  open,
  control,
}) => {
  const page = await open({ player, path: '/download/verify/XYZ' });
  await page.clock.install();
  await page.reload();
  await expect.poll(() => control.requests({ operation: 'CurrentGameIteration' })).not.toEqual([]);
  await expect(page).toHaveURL(/XYZ/);
  await control.setConfig({ isGameMaintenance: true });
  await control.fail({ operation: 'CurrentGameIteration', code: 'X', action: 'GAME_MAINTENANCE', times: 1 });
  await later(page, 30);
  await expect(dialog(page, 'Game Maintenance')).toBeVisible();
  await expect(page).not.toHaveURL(/XYZ/);

  await dialog(page, 'Game Maintenance').getByRole('button', { name: 'Got It' }).click();
  await expect(dialog(page, 'Game Maintenance')).toBeHidden();
  const asked = async () => (await control.requests({ operation: 'GameMaintenance' })).length;
  const before = await asked();
  await later(page, 10);
  await expect.poll(asked).toBe(before + 1);
});

test('a forced update beats everything, and its button does not end it', async ({ open, control }) => {
  const page = await open({ player });
  await control.setConfig({ isFullMaintenance: true });
  await control.fail({ operation: 'Config', code: 'X', action: 'FORCE_UPDATE', times: 1 });
  await page.reload();
  await expect(dialog(page, 'Update Available')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await page.getByRole('button', { name: 'Update' }).click();
  // The browser closes a dialog by itself when it is asked twice.
  await page.evaluate(() => (document.activeElement as HTMLElement).blur());
  for (const key of ['Escape', 'Escape']) await page.keyboard.press(key);
  await expect(page.locator('dialog:modal')).toHaveAccessibleName('Update Available');
});

test('a start whose code never came can be tried again', async ({ open }) => {
  const page = await open({ player });
  await page.route('**/*.js', route => route.abort());
  await page.reload();
  const again = page.locator('#again');
  await expect(again).toBeHidden();
  await again.evaluate(link => link.getAnimations()[0]!.finish()); // instead of waiting
  await page.unrouteAll();
  await again.click();
  await expect(page).toHaveURL(/Home/);
  await expect(page.getByRole('tab', { name: 'Main' })).toBeVisible();
  await expect(again).toBeHidden();
});

test('a lost connection is told once for each time', async ({ open }) => {
  const page = await open({ player });
  await expect(page).toHaveURL(/Home/);
  await page.context().setOffline(true);
  await page.getByRole('button', { name: 'Got It' }).click();
  await expect(dialog(page, 'No Connection')).toBeHidden();
  await page.context().setOffline(false);
  await page.context().setOffline(true);
  await expect(dialog(page, 'No Connection')).toBeVisible();
  await page.context().setOffline(false);
  await expect(dialog(page, 'No Connection')).toBeHidden();
});

test('a shake opens the feedback form, which can switch the shaking off for good', async ({ open, control }) => {
  // The first screen of a new player has no tips of its own, which would come first.
  const page = await open({ player: { pets: [], createdAt: new Date().toISOString() } });
  await expect(page).toHaveURL(/InitialMint/);
  const form = dialog(page, 'Share Your Feedback');
  const shake = (strength: number) =>
    page.evaluate(g => {
      const accelerationIncludingGravity = { x: 0, y: 0, z: 9.81 * g };
      dispatchEvent(Object.assign(new Event('devicemotion'), { accelerationIncludingGravity }));
    }, strength);

  await shake(3.9);
  await expect(form).toBeHidden();
  await shake(4.01);
  const entry = form.getByRole('textbox');
  await entry.fill('My pet is invisible');
  await control.fail({ operation: 'ShareFeedback', code: 'X', times: 1 });
  await form.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('Please try again')).toBeVisible();
  await expect(entry).toHaveValue('My pet is invisible');
  await form.getByRole('button', { name: 'Submit' }).click();
  await expect(form).toBeHidden();
  const [, sent] = await control.requests({ operation: 'ShareFeedback' });
  expect(sent!.variables.message).toBe('My pet is invisible');
  expect(JSON.parse(sent!.variables.logs as string)).not.toEqual([]);

  await expect(async () => {
    await shake(5);
    await expect(entry).toHaveValue('', { timeout: 500 });
  }).toPass();
  await form.getByRole('checkbox').press('Space');
  await form.getByRole('button', { name: 'Close' }).click();
  await expect(form).toBeHidden();
  for (const again of [() => {}, () => page.reload()]) {
    await again();
    await expect(page).toHaveURL(/InitialMint/);
    await shake(5);
    await expect(form).toBeHidden();
  }
});
