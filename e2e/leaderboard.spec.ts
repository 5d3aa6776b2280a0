import type { Page } from '@playwright/test';
import { expect, press, test } from './support';

const choose = async (page: Page, interval: string) => {
  await page.getByRole('button', { name: /^(Last|Today)/ }).click();
  await page.getByRole('radio', { name: interval }).click();
};
const total = (page: Page, name: string) => page.getByText(name, { exact: true }).last().locator('..');

test('a leaderboard tells its own figures for each interval, and says when it could not', async ({ open, control }) => {
  const page = await open({ player: { username: 'Ann', energy: 33 }, path: '/LeaderboardDailyTasks' });
  await expect(total(page, 'Collected Energy')).toContainText('K');
  const month = await total(page, 'Collected Energy').textContent();
  await choose(page, 'Last 7 days');
  await expect(total(page, 'Collected Energy')).not.toHaveText(month!);

  await control.fail({ operation: 'QueryDailyTasksLeaderboard', status: 500 });
  await choose(page, 'Today');
  await expect(page.getByRole('alert').getByText('Oops!')).toBeVisible();
  await expect(page.getByText('Collected Energy')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Today' })).toBeVisible();
  await control.mend();
  await press(page, 'Try Again');
  await expect(total(page, 'Collected Energy')).toContainText('208');

  await page.getByRole('tab', { name: 'PvP Leaderboard' }).click();
  await expect(page).toHaveURL('/LeaderboardPvpGames');
  await expect(page.locator('[aria-current]').last()).toHaveText(/^5Ann/);
  await expect(page.getByRole('button', { name: 'Last 30 days' })).toBeVisible();
  await page.getByRole('tab', { name: 'Task Leaderboard' }).click();
  await expect(page.getByRole('button', { name: 'Today' })).toBeVisible();
});
