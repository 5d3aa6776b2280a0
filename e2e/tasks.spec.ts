import type { Page } from '@playwright/test';
import { testLoading } from './storm';
import { addAccount, expect, press, test } from './support';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const rejected = { status: 'FAILED', moderatorRejectReason: 'PET_ID_NOT_FOUND' } as const;

test('a rejected post says why', async ({ open }) => {
  const page = await open({ player: { post: rejected }, route: 'PlayTasksActive' });
  await button(page, 'Failed').click();
  await expect(heading(page, "Your Post hasn't been Verified")).toBeVisible();
  await expect(page.getByText("Other users said they couldn't find Pet ID")).toBeVisible();
  await button(page, 'Back to Play').click();
  await expect(heading(page, "Your Post hasn't been Verified")).toHaveCount(0);
});

test('newcomers are pointed once to the reason', async ({ open }) => {
  const page = await open({ player: { post: rejected, createdAt: new Date().toISOString() } });
  const tip = page.getByRole('tooltip');
  await expect(tip).toBeVisible(); // the wallet's, which holds up no other screen's
  await page.evaluate(() => openScreen('PlayTasksActive'));
  await expect(tip).toHaveText(/^Tap the "Failed" tag/);
  await page.evaluate(() => openScreen('Achievements'));
  await expect(tip).toHaveCount(0);
  await page.goBack();
  await expect(tip).toHaveText(/^Tap the "Failed" tag/);
  await button(page, 'Failed').click();
  await button(page, 'Back to Play').click();
  await button(page, 'Open Walking Task').click();
  await button(page, 'Close').click();
  await expect(heading(page, 'Daily Tasks')).toBeVisible();
  await expect(tip).toHaveCount(0);
});

test('who has linked no account does so on the way to the first share', async ({ open }) => {
  const page = await open({ player: {}, route: 'PlayTasksActive' });
  await button(page, 'Add Social Account').click();
  await button(page, 'Connect TikTok').click();
  await page.getByLabel('Username').fill('ann.b');
  await addAccount(page);
  await expect(button(page, 'Start Sharing')).toBeVisible();
  await page.goBack();
  await expect(button(page, 'Open Social Task')).toBeVisible();
});

test('who plays with dead pets only is told at each visit', async ({ open }) => {
  const page = await open({ player: { pets: [{ health: 0 }] }, route: 'PlayTasksActive' });
  for (const _ of [1, 2]) {
    await expect(heading(page, 'Your Pets Are Dead')).toBeVisible();
    await button(page, 'Restore Pets').click();
    await expect(heading(page, 'Your Pets Are Dead')).toHaveCount(0);
    await page.evaluate(() => openScreen('PlayTasksActive'));
  }
});

test('a verified post shows what it gave, and leads back to the tasks', async ({ open }) => {
  const page = await open({
    player: { energy: 5, post: { status: 'COMPLETED' } },
    route: 'PlayTasksActive',
    params: { success: true },
  });
  await expect(heading(page, 'Sharing Task Completed')).toBeVisible();
  await expect(page.getByText('25 / 25 Energy Collected').last()).toBeVisible();
  await expect(page.getByRole('progressbar', { name: 'Energy' }).last()).toHaveAttribute('aria-valuenow', '30');
  await button(page, '120 XP').click();
  await expect(heading(page, 'Pets Experience')).toBeVisible();
  await button(page, 'Close').click();
  await button(page, 'View More Tasks').click();
  await expect(heading(page, 'Daily Tasks')).toBeVisible();
  await expect(heading(page, 'Sharing Task Completed')).toHaveCount(0);
});

testLoading({
  'the daily tasks': {
    fault: { operation: 'moveTaskConfig', code: 'INTERNAL_SERVER_ERROR' },
    start: { route: 'PlayTasksActive' },
    shows: page => page.getByRole('button', { name: 'Open Walking Task' }),
  },
  'the tasks that are over': {
    fault: { operation: 'TasksHistory', answer: 'drop' },
    start: { route: 'PlayTasksHistory', player: { pastTasks: 1 } },
    shows: page => page.getByRole('button', { name: /^Playing Task/ }),
  },
});

test('a task that fails to open says so, and opens when the server has recovered', async ({ open, control }) => {
  const page = await open({ player: {}, route: 'PlayTasksActive' });
  for (const [button, operation, screen] of [
    ['Find Other Pets', 'verificationTaskConfig', /SocializeToEarnWelcomeVerify/],
    ['Open Playing Task', 'PlayTaskConfig', /PlayToEarnWelcome/],
  ] as const) {
    await expect(page.getByRole('button', { name: button })).toBeEnabled();
    await control.fail({ operation, status: 500 });
    await press(page, button);
    await expect(page.getByText('Unknown error').last()).toBeVisible(); // the former may still fade
    await control.mend();
    await expect(async () => {
      await press(page, button); // which counts once a second
      await expect(page).toHaveURL(screen, { timeout: 2000 });
    }).toPass();
    await page.goBack();
  }
});
