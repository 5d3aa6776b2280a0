import type { Page } from '@playwright/test';
import { testLoading } from './storm';
import { closeTip, expect, press, test } from './support';

const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();
const inTwoDays = new Date(Date.now() + 2 * 86_400_000).toISOString();
const listing = { exchange: 'DaZad', startsAt: inTwoDays, url: 'https://vote.example.com' };
const vote = (page: Page) => page.getByRole('heading', { name: /^Vote for ZLV/ });

test('rewards are told once, on Home, and lead to their balance; a promotion waits for them', async ({
  open,
  control,
}) => {
  test.slow();
  await control.setConfig({ listing });
  await control.fail({ operation: 'TransactionHistory', delay: 8000, times: 1 });
  const email = 'ann@example.com';
  const createdAt = new Date().toISOString();
  const page = await open({
    player: {
      email,
      rewards: [{ type: 'GameIterationReward', amount: 60, unlocked: 15, createdAt }],
      gaming: [{ type: 'GamesTurnoverReward', amount: 12, createdAt }],
    },
  });
  const isTold = page.waitForResponse(
    response => response.request().postData()?.includes('"TransactionHistory"') ?? false,
  );
  await closeTip(page);
  await expect.poll(() => control.requests({ operation: 'TransactionHistory' })).not.toHaveLength(0);
  const news = page.getByRole('heading', { name: 'You Received Daily Reward & PvP Bonus' });
  await openTab(page, 'Charity');
  await isTold;
  await expect(news).toBeHidden();

  await openTab(page, 'Main');
  await expect(news).toBeVisible();
  await expect(vote(page)).toBeHidden();
  await page.getByRole('button', { name: 'Available Rewards 15 / 60 ZLVP' }).click();
  await expect(page).toHaveURL('/WalletRewardsMain');

  await page.goto('/');
  await expect(vote(page)).toBeVisible();
  await expect(news).toBeHidden();

  await control.setPlayer({ email, energy: 50 });
  await control.endDay();
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Daily Reward Available In Your Wallet' })).toBeVisible();
});

test('an unfinished duel goes on above its lobby, and ends its reminder; then a promotion may come', async ({
  open,
  control,
}) => {
  test.slow();
  await control.setConfig({ listing });
  const page = await open({ player: { email: 'ann@example.com', duels: ['MysteriousLikes'] } });
  await closeTip(page);
  const reminder = page.getByRole('button', { name: /^Continue Playing!/ });
  await expect(reminder.getByText('1 / 3')).toBeVisible();
  await reminder.click();
  await expect(page).toHaveURL('/MysteryLikesSelectRange');
  await page.goBack();
  await expect(page).toHaveURL('/MysteryLikesActiveOrder');
  await page.goBack();
  await expect(page).toHaveURL('/Home');
  await expect(reminder).toBeVisible();

  await control.signIn({ email: 'ann@example.com', duels: ['NftRoyale'] });
  await openTab(page, 'Charity');
  await openTab(page, 'Main');
  await expect(reminder).toContainText('There are 2 unfinished game');
  await reminder.click();
  await expect(page.getByRole('dialog').getByRole('button', { name: /^Dez Oderi Zoze/ })).toBeVisible();
  await expect(vote(page)).toBeHidden();
  await press(page, 'Close');

  await control.endDuels({ email: 'ann@example.com' });
  await openTab(page, 'Charity');
  await openTab(page, 'Main');
  await expect(reminder).toBeHidden();
  await expect(vote(page)).toBeVisible();
});

test('a locked achievement tells how far it is, and an unlocked one can be shared', async ({ open }) => {
  const page = await open({ player: {} });
  await closeTip(page);
  await press(page, 'View All');
  const list = page.getByRole('main').filter({ hasText: 'Thrilling tasks' });
  await expect(list.getByRole('progressbar', { name: 'Loyal Fighter' })).toHaveAttribute('aria-valuetext', '6 / 10');
  await expect(list.getByRole('button', { name: /^Loyal Fighter/ })).toHaveCount(0);
  await list.getByRole('button', { name: /^Money Bag/ }).click();
  await expect(page.getByRole('heading', { name: 'Money Bag Unlocked!' })).toBeVisible();
  await press(page, 'Share Achievement');
  await expect(page.getByRole('dialog').getByRole('button', { name: 'Share', exact: true })).toBeVisible();
});

test('Home leads to the games, their bonus and the tasks; one that is switched off stays closed', async ({
  open,
  control,
}) => {
  await control.setConfig({ zlvDepositBonus: { endsAt: inTwoDays, bonusPercentage: 15 } });
  await control.setGames({ closed: ['Tokenteller'] });
  const page = await open({ player: {} });
  await closeTip(page);
  await expect(page.getByRole('button', { name: 'Tokenteller' })).toBeDisabled();
  await page.getByRole('button', { name: /won in the/ }).dispatchEvent('click'); // it never stands still
  await expect(page).toHaveURL('/WelcomeHowMysteryLikesWork');
  await page.goBack();

  await page.getByRole('button', { name: /^Competitive Games/ }).click();
  await expect(page.getByText('15% for Every Top-Up')).toBeVisible();
  await press(page, 'Play PVP Games');

  await control.fail({ operation: 'BreedingRanksStats', delay: 4000, times: 1 });
  await page.getByRole('button', { name: 'DOD Edororevu' }).click();
  await page.getByRole('button', { name: /^Competitive Games/ }).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await expect(page).toHaveURL('/NftEvolutionWelcome');
  await expect(page.getByRole('dialog')).toBeHidden(); // it belongs to Home
  await page.goBack();
  await press(page, 'Play PVP Games');
  await page.getByRole('button', { name: /^Walking Task/ }).click();
  await expect(page).toHaveURL('/PlayTasksActive');
});

test('the game opens also while the server has no rates, boosts or achievements to tell of', async ({
  open,
  control,
}) => {
  const nothing = [
    'ExchangeRates',
    'StakingMaxRewardPlanBoostsRequirements',
    'UserAchievements',
    'RecentlyUserAchievements',
  ];
  for (const operation of nothing) await control.fail({ operation, value: null });
  const page = await open({ player: {} });
  for (const operation of nothing) await expect.poll(() => control.requests({ operation })).not.toHaveLength(0);
  await expect(page.getByRole('button', { name: 'DOD Edororevu' })).toBeVisible();
});

testLoading({
  "Home's games": {
    fault: { operation: 'MysteryGames', answer: 'drop' },
    start: { path: '/' },
    shows: page => page.getByRole('button', { name: 'DOD Edororevu' }),
  },
  "Home's achievements": {
    fault: { operation: 'UserAchievements', answer: 'empty' },
    start: { path: '/' },
    shows: page => page.getByRole('button', { name: /^Money Bag/ }),
  },
  "Home's tasks": {
    fault: { operation: 'verificationTaskConfig', status: 500 },
    start: { path: '/' },
    shows: page => page.getByRole('button', { name: /^Walking Task/ }),
  },
  'the achievements': {
    fault: { operation: 'UserAchievements', code: 'INTERNAL_SERVER_ERROR' },
    start: { route: 'Achievements' },
    shows: page => page.getByRole('button', { name: /^Money Bag/ }),
  },
});
