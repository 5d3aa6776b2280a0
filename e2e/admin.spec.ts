import type { Page } from '@playwright/test';
import { press } from './minting';
import { expect, test } from './support';

const code = (page: Page) => page.getByLabel('Pet ID', { exact: true });
const post = (page: Page) => page.getByRole('link', { name: /^@/ });

/** Players of the sandbox write it behind their names. */
async function verify(page: Page) {
  const name = await post(page).innerText();
  await code(page).fill(name.split('.')[1]!.toLowerCase());
  await page.waitForTimeout(1000); // a second press within a second is dropped
  await press(page, 'Verify');
  return name;
}

test('a moderator verifies or rejects one post after the other, until none is left', async ({ open, control }) => {
  const email = 'sharer@example.com';
  await control.signIn({ email, post: { status: 'AWAITS_VERIFICATION' } });
  const page = await open({ player: { role: 'MODERATOR' }, route: 'ProfileMain' });
  await page.getByRole('button', { name: /^Verify users/ }).click();
  await expect(post(page)).toHaveText('@sharer');
  await code(page).fill('ab-12');
  await expect(page.getByText('Only digits and A-Z characters are allowed')).toBeVisible();
  await code(page).fill('ab12');
  await expect(code(page)).toHaveValue('AB12');
  await press(page, 'Verify');
  await expect(page.getByText('Incorrect Pet ID, try again').first()).toBeVisible();
  await expect(code(page)).toHaveValue('AB12');

  await press(page, 'Pet ID not Found');
  await expect(page.getByRole('button', { name: 'Yes, Confirm' })).toBeDisabled();
  await page.getByRole('radio', { name: /^Pet ID Not Found/ }).click();
  await press(page, 'Yes, Confirm');
  await expect(page.getByText('User is rejected')).toBeVisible();
  const sharer = await open({ player: { email }, route: 'PlayTasksActive' });
  await press(sharer, 'Failed');
  await expect(sharer.getByText("Other users said they couldn't find Pet ID")).toBeVisible();

  const name = await verify(page);
  await expect(page.getByText('Congrats! User is verified')).toBeVisible();
  await expect(post(page)).not.toHaveText(name);
  await control.fail({ operation: 'ModerationSocialTask', value: null });
  await verify(page);
  await expect(page.getByText('No more tasks')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Verify' })).toHaveCount(0);
});

test('a decision without an answer is told as failed only if the post still waits', async ({ open, control }) => {
  const page = await open({ player: { role: 'MODERATOR' }, route: 'AdminVerify' });
  const failed = page.getByText('Error occurred, please report it to admin');
  await control.fail({ operation: 'ModerateSocialTask', answer: 'lose', times: 1 });
  const name = await verify(page);
  await expect(post(page)).not.toHaveText(name);
  await expect(code(page)).toHaveValue('');
  await expect(failed).toHaveCount(0);

  await control.fail({ operation: 'ModerateSocialTask', answer: 'drop', times: 1 });
  const next = await verify(page);
  await expect(failed).toBeVisible();
  await expect(post(page)).toHaveText(next);
  await expect(code(page)).toHaveValue('');
});
