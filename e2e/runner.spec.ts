import type { Page } from '@playwright/test';
import { expect, press, test } from './support';

const email = 'runner@example.com';
const good = { score: 600, countEatenFruits: 12, lives: 2 };
const poor = { score: 40, countEatenFruits: 1, lives: 0 };

const isTurned = (page: Page) => page.evaluate(() => document.documentElement.classList.contains('landscape'));
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const energy = (page: Page, amount: number) => page.getByText(`${amount} / 25 Energy Collected`).last();
/** Shows while the pet runs. */
const pause = (page: Page) => page.frameLocator('iframe').getByRole('button', { name: 'Pause' });

/** A message from inside the game's frame counts as the game's own. */
const tell = (page: Page, title: string, data: object) =>
  page
    .frameLocator('iframe')
    .locator('canvas')
    .evaluate((_, message) => parent.postMessage(JSON.stringify({ sender: 'runnergamebridge', ...message }), '*'), {
      title,
      data,
    });

/** From the welcome slides into the game. */
async function startPlaying(page: Page) {
  await press(page, 'Start Playing');
  await expect(heading(page, 'Prepare to Play')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Start Playing' }).click();
  await expect(pause(page)).toBeVisible();
}

async function openGame(page: Page) {
  await press(page, 'Open Playing Task');
  await startPlaying(page);
}

const route = 'PlayTasksActive' as const;

test("the day's run gives energy once; the next one is practice", async ({ open, control }) => {
  test.slow();
  const page = await open({ player: { email, energy: 0 }, size: 'android', route });
  await press(page, 'Open Playing Task');
  await expect(page.getByText('25 Total Energy').first()).toBeVisible();
  await press(page, 'Start Playing');
  await page.getByRole('dialog').getByRole('button', { name: 'Start Playing' }).click();
  await expect(page.getByText('Tap to jump over obstacles')).toBeVisible();
  await expect(pause(page)).toBeVisible();
  await tell(page, 'win', good);
  await expect(heading(page, 'Task Completed')).toBeVisible();
  await expect(page.getByRole('dialog').getByText('2 / 3')).toBeVisible();
  await press(page, 'Finish');
  await expect(heading(page, 'Game Completed')).toBeVisible();
  await expect(energy(page, 15)).toBeVisible();
  await expect(page.getByRole('progressbar', { name: 'Energy' }).last()).toHaveAttribute('aria-valuenow', '15');
  await press(page, 'View More Tasks');
  await expect(energy(page, 15)).toBeVisible();

  await press(page, 'Open Playing Task');
  await expect(page.getByText('Sandbox').first()).toBeVisible();
  await startPlaying(page);
  await tell(page, 'win', good);
  await expect(heading(page, 'Game is Finished')).toBeVisible();
  await expect(page.getByText("You've already played for energy today").last()).toBeVisible();
  await press(page, 'Finish');
  await expect(heading(page, 'Daily Tasks')).toBeVisible();
  expect(await control.requests({ operation: 'CreatePlayTask' })).toHaveLength(1);
  expect(await control.requests({ operation: 'MarkPlayTaskDone' })).toHaveLength(1);
  expect(await control.setPlayer({ email })).toMatchObject({ energy: 15 });
});

for (const [what, fault] of [
  ['the answer to its beginning is lost', { operation: 'CreatePlayTask', answer: 'lose' }],
  ['the answer to its report is lost', { operation: 'MarkPlayTaskDone', answer: 'lose' }],
  ['its report takes long', { operation: 'MarkPlayTaskDone', delay: 10_000 }],
] as const) {
  test(`a run ends on its result, and is credited once, when ${what}`, async ({ open, control }) => {
    const page = await open({ player: { email, energy: 0 }, size: 'android', route });
    await control.fail({ times: 1, ...fault });
    await openGame(page);
    await tell(page, 'loose', good);
    await press(page, 'Finish');
    await expect(energy(page, 15)).toBeVisible({ timeout: 20_000 });
    expect(await control.setPlayer({ email })).toMatchObject({ energy: 15 });
  });
}

test('a run that ends without a connection is credited once there is one, also after a reload', async ({
  open,
  control,
}) => {
  test.slow();
  const page = await open({ player: { email, energy: 0 }, size: 'android', route });
  await openGame(page);
  const isOnItsWay = page.getByText('Your result is on its way');
  await control.fail({ operation: 'MarkPlayTaskDone', answer: 'drop' });
  await control.fail({ operation: 'PlayTaskConfig', answer: 'drop' });
  await tell(page, 'win', good);
  await press(page, 'Finish');
  await expect(heading(page, 'Daily Tasks')).toBeVisible({ timeout: 20_000 });
  await expect(isOnItsWay).toBeVisible();
  await page.reload();
  await page.evaluate(name => openScreen(name), route);
  await expect(isOnItsWay).toBeVisible();
  await control.mend();
  await expect(energy(page, 15)).toBeVisible({ timeout: 40_000 });
  await expect(isOnItsWay).toHaveCount(0);
  await expect(page.getByRole('progressbar', { name: 'Energy' }).last()).toHaveAttribute('aria-valuenow', '15');
  expect(await control.setPlayer({ email })).toMatchObject({ energy: 15 });
});

test("a run across the end of the day says that it's over, and nothing else", async ({ open, control }) => {
  const page = await open({ player: { email, energy: 0 }, size: 'android', route });
  await openGame(page);
  await control.endDay();
  await tell(page, 'win', good);
  await press(page, 'Finish');
  await expect(heading(page, 'Daily Tasks')).toBeVisible();
  await expect(page.getByText('Task is expired, please try again')).toBeVisible();
});

test('a paused run goes on with the keyboard, and gives what it has come to when the player leaves', async ({
  open,
}) => {
  const page = await open({ player: { energy: 0 }, size: 'desktop', route });
  await openGame(page);
  await pause(page).click();
  await expect(heading(page, 'Do You Want to Leave?')).toBeVisible();
  await press(page, 'No, Continue');
  await expect(pause(page)).toBeVisible();
  await expect
    .poll(() =>
      page
        .frameLocator('iframe')
        .locator('canvas')
        .evaluate(() => document.hasFocus()),
    )
    .toBe(true);
  await tell(page, 'fruit-pause', good);
  await press(page, 'Yes, Leave');
  await expect(energy(page, 15)).toBeVisible();
});

test('what is played after the end of a run changes nothing', async ({ open }) => {
  const page = await open({ player: { energy: 0 }, size: 'android', route });
  await openGame(page);
  await tell(page, 'win', good);
  await press(page, 'Play More');
  await expect(heading(page, 'Task Completed')).toHaveCount(0);
  await tell(page, 'loose', poor);
  await expect(page.getByRole('dialog').getByText('0 / 3')).toBeVisible();
  await press(page, 'Finish');
  await expect(energy(page, 15)).toBeVisible();
  await expect(page.getByText('2/3', { exact: true })).toBeVisible();
});

test('a game that fails begins anew from its loader and still counts, or leads back to the tasks', async ({ open }) => {
  const page = await open({ player: { energy: 0 }, size: 'android', route });
  const fail = () => tell(page, 'error', { error: 'Out of memory' });
  await press(page, 'Open Playing Task');
  await press(page, 'Start Playing');
  await page.getByRole('dialog').getByRole('button', { name: 'Start Playing' }).click();
  await expect(page.getByRole('timer').getByText('3')).toBeVisible();
  expect(await isTurned(page)).toBe(true);
  await fail();
  await expect(page.getByText('Out of memory')).toBeVisible();
  await press(page, 'Reload App');
  await expect(page.getByRole('timer').getByText('3')).toBeVisible();
  await expect(pause(page)).toBeVisible();
  await tell(page, 'win', good);
  await press(page, 'Finish');
  await expect(energy(page, 15)).toBeVisible();

  await press(page, 'View More Tasks');
  await openGame(page);
  await fail();
  await press(page, 'Exit');
  await expect(heading(page, 'Daily Tasks')).toBeVisible();
  expect(await isTurned(page)).toBe(false);
});

test('a game that falls silent can be left, and goes on when it speaks again', async ({ open }) => {
  const page = await open({ player: {}, size: 'android', route });
  await page.clock.install();
  await openGame(page);
  await tell(page, 'obstacle-avoided', {});
  await page
    .frameLocator('iframe')
    .locator('canvas')
    .evaluate(() => (window.requestAnimationFrame = () => 0));
  const problem = heading(page, 'Client side error');
  await page.waitForTimeout(500); // its last words
  await page.clock.fastForward(26_000);
  await expect(problem).toBeVisible();
  await tell(page, 'fruit-collected', {});
  await expect(problem).toHaveCount(0);
  await page.clock.fastForward(26_000);
  await press(page, 'Exit');
  await expect(heading(page, 'Daily Tasks')).toBeVisible();
});

test('a screen above a running game stands upright, and is left in peace until the game is in front again', async ({
  open,
}) => {
  const page = await open({ player: {}, size: 'android', route });
  await page.clock.install();
  await openGame(page);
  await tell(page, 'obstacle-avoided', {});
  await page.evaluate(() => globalThis.openScreen('WalletSettings'));
  await expect(heading(page, 'Security Settings')).toBeVisible();
  await expect.poll(() => isTurned(page)).toBe(false);
  await page.clock.fastForward(60_000);
  await page.waitForTimeout(500);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await press(page, 'Back');
  await expect(pause(page)).toBeVisible();
  await expect.poll(() => isTurned(page)).toBe(true);
});

test('while the pet runs, nothing behind the game moves', async ({ open }) => {
  const page = await open({ player: {}, route });
  await openGame(page);
  const countMoves = () =>
    page.evaluate(async () => {
      let changes = 0;
      const observer = new MutationObserver(all => (changes += all.length));
      observer.observe(document.body, { subtree: true, childList: true, characterData: true, attributes: true });
      await new Promise(resolve => setTimeout(resolve, 2500));
      observer.disconnect();
      return changes + document.getAnimations().length;
    });
  // The last answers may still come in at first.
  await expect.poll(countMoves, { timeout: 20_000 }).toBe(0);
});

test('the history shows what is over, page by page, and leads to the rewards', async ({ open }) => {
  const page = await open({ player: { energy: 0, pastTasks: 33 }, size: 'android', route });
  const rows = page.getByRole('button', { name: /Task.* \/ 25$/ });
  await page.getByRole('tab', { name: 'History' }).click();
  await expect(heading(page, 'Tasks History')).toBeVisible();
  await expect(rows.first()).toContainText('25 / 25');
  await expect(rows.nth(1)).toContainText('16 / 25');
  await expect(async () => {
    await rows.last().scrollIntoViewIfNeeded();
    await expect(rows).toHaveCount(33, { timeout: 500 });
  }).toPass();

  await page.getByRole('tab', { name: 'Active' }).click();
  await openGame(page);
  await tell(page, 'loose', poor);
  await press(page, 'Finish');
  await press(page, 'View More Tasks');
  await page.getByRole('tab', { name: 'History' }).click();
  await heading(page, 'Tasks History').scrollIntoViewIfNeeded(); // what is new waits for whoever reads further down
  await expect(rows.first()).toContainText('1 / 25');
  await rows.first().click();
  await expect(heading(page, 'Task Details')).toBeVisible();
  await expect(energy(page, 1)).toBeVisible();
  await press(page, 'View in Reward Wallet');
  await expect(page).toHaveURL(/WalletRewards/);
});
