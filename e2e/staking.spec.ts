/*
 * Plays a boost through the browser, from the choice of a plan to the return of the coins, on a
 * server of each test's own and a chain that a worker's tests share. `stake` goes from the typed
 * amount to the question, and `confirm` from there to the word of success, so they run in that
 * order. Balances are read from the chain while the screens ask the server for 'Staked'; faults on
 * that operation hold the two apart. The rows at the end go to `testRetries` and `testLoading`,
 * which make a test of each.
 */
import type { Page } from '@playwright/test';
import { testLoading, testRetries } from './storm';
import { expect, followChainClock, isSent, passDoubleTap, test, walletElsewhere } from './support';

const email = 'ann@example.com';
const player = { email, pets: [{ name: 'Miso', rank: 'rare' }], coins: { ZLVP: 1000, BNB: 5 } };
const DAY = 24 * 3600;

/**
 * Takes the last match, as Playwright refuses to click when a name fits more than one button.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
const choose = (page: Page, name: string) => page.getByRole('radio', { name }).click();
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const shown = (page: Page, text: string) => page.getByRole('main').getByText(text, { exact: true });
const openStake = (page: Page) => page.evaluate(() => globalThis.openScreen('StakingAlready'));

/** From the amount to its confirmation. */
async function stake(page: Page, amount: string) {
  await page.getByRole('textbox', { name: 'Amount', exact: true }).fill(amount);
  await press(page, 'Calculate Daily Boost');
  await press(page, 'Enable Boost');
}

async function confirm(page: Page) {
  await press(page, 'Confirm');
  await expect(heading(page, 'Enabling boost Successfully')).toBeVisible({ timeout: 30_000 });
}

// The first test moves time on by a week, and the chain outlives it within a worker: without this,
// a later test's server would lag behind the chain.
test.beforeEach(followChainClock);

test('coins are locked, grow, get another plan, and come back when its time is over', async ({
  open,
  control,
  chain,
}) => {
  test.setTimeout(180_000);
  const page = await open({ player, route: 'WalletRewardsMain' });
  const { address } = await walletElsewhere(control, chain, email);
  // Dividing bigints drops the fraction, so 849.5 coins would read as 849. It is called only where
  // the balance is whole, at 900 and 1000.
  const held = async () => Number((await chain.contracts.zlvp.getFunction('balanceOf')(address)) / 10n ** 18n);
  await page.keyboard.press('Escape'); // the guide
  await press(page, 'Boost');
  await press(page, 'Enable Boost');
  await choose(page, 'Boost with ZLVP');
  await press(page, 'Continue');
  await expect(page.getByRole('radio', { name: 'Diamond' })).toBeDisabled();
  await press(page, 'Which Plan to Select?');
  await page.getByRole('tab', { name: '2 / 4' }).click();
  // A slide beside the screen could count as visible too. The whole heading has to be in view
  // before the press that selects this plan.
  await expect(heading(page, 'Silver')).toBeInViewport({ ratio: 1 });
  await press(page, 'Select Option');
  await expect(page.getByRole('radio', { name: 'Silver' })).toBeChecked();
  await passDoubleTap(page);
  await press(page, 'Enable Boost');
  await stake(page, '100');
  await expect(page.getByRole('dialog').getByText('Silver, 30 Days')).toBeVisible();
  // Whoever is done isn't held by a server that falls silent.
  await control.fail({ operation: 'Staked', answer: 'hang' });
  await confirm(page);
  await expect(shown(page, '100 ZLVP')).toBeVisible();
  await press(page, 'Back to Wallet');
  await expect(page).toHaveURL('/WalletCoinsMain');
  // 1000 - 100. Read once, without polling, so the coins must have left the wallet by the time
  // success shows.
  expect(await held()).toBe(900);
  await control.mend();

  await openStake(page);
  await expect(shown(page, '100 ZLVP')).toBeVisible();
  await press(page, 'Add More Tokens');
  await press(page, 'Add Tokens');
  await stake(page, '50.5');
  await confirm(page);
  await expect(shown(page, '150.5 ZLVP')).toBeVisible();

  await openStake(page);
  await expect(shown(page, '150.5 ZLVP')).toBeVisible(); // the server has heard of it
  await press(page, 'Upgrade Plan');
  await press(page, 'Upgrade');
  await expect(page.getByRole('radio', { name: 'Silver' })).toBeDisabled();
  await choose(page, 'Bronze');
  await press(page, 'Enable Boost');
  // Leaves out the amount: only the plan changes, and the stake stays at 100 + 50.5 = 150.5.
  await press(page, 'Skip Step');
  await expect(heading(page, 'Daily Boost = 2%')).toBeVisible();
  await press(page, 'Enable Boost');
  await confirm(page);
  await expect(shown(page, '150.5 ZLVP')).toBeVisible();

  await openStake(page);
  await expect(page.getByRole('button', { name: 'Add More Tokens' })).toBeVisible();
  // Silver would hold the coins for 30 days, so their return after 7 also shows that the new
  // plan's time counts. The screen isn't opened again: it has to notice by itself.
  await control.passTime({ seconds: 7 * DAY });
  await press(page, 'Get Tokens');
  await press(page, 'Confirm');
  await expect(heading(page, 'Removing boost successfully')).toBeVisible({ timeout: 30_000 });
  expect(await held()).toBe(1000);
});

test('a stake whose page was loaded anew is told of, and shows', async ({ open }) => {
  test.slow();
  const page = await open({ player, route: 'StakingPlans' });
  await choose(page, 'Gold');
  await press(page, 'Enable Boost');
  await stake(page, '10');
  // Listens before the press, or the request might be gone before anyone waits for it.
  const sent = isSent(page);
  await press(page, 'Confirm');
  await sent;
  // The request has only been sent, so this page goes away without telling of success; the next
  // one has to.
  await page.reload();
  const notice = page.getByRole('dialog', { name: 'Success' });
  await expect(notice.getByText('Enable Boost: Gold, 10 ZLVP')).toBeVisible({ timeout: 30_000 });
  await press(page, 'OK');
  await page.evaluate(() => globalThis.openScreen('WalletRewardsMain'));
  await page.getByRole('button', { name: /^Boost.*1$/ }).click(); // once the server has heard of it
  await expect(shown(page, '10 ZLVP')).toBeVisible();
});

test('the boost leads to a new stake though the server hears of it late, and is never shown for another plan', async ({
  open,
  control,
}) => {
  test.slow();
  const page = await open({ player, route: 'StakingPlans' });
  await choose(page, 'Silver');
  await press(page, 'Enable Boost');
  await page.getByRole('textbox', { name: 'Amount', exact: true }).fill('1000');
  await press(page, 'Calculate Daily Boost');
  await expect(heading(page, 'Daily Boost = 10%')).toBeVisible();
  await page.goBack();
  await page.goBack();
  // Two steps back lie the plans, two forward the boost worked out for Silver. Its 10% must not
  // return under Gold: the screen falls to 0% and can't be confirmed until the amount is
  // calculated again.
  await choose(page, 'Gold');
  await page.goForward();
  await page.goForward();
  await expect(heading(page, 'Daily Boost = 0%')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Enable Boost' }).last()).toBeDisabled();

  await page.goBack();
  await stake(page, '1000');
  await expect(page.getByRole('dialog').getByText('Gold, 90 Days')).toBeVisible();
  // The server answers, but knows of no stake yet, so the button below has to stay busy.
  await control.fail({ operation: 'Staked', value: null });
  await confirm(page);
  await press(page, 'Back to Wallet');
  await page.getByRole('tab', { name: 'Rewards', exact: true }).click();
  await page.keyboard.press('Escape'); // the guide
  const boost = page.getByRole('button', { name: /^Boost/ });
  await expect(boost).toHaveAttribute('aria-busy', 'true');
  await control.mend();
  await boost.click();
  await expect(shown(page, '1000 ZLVP')).toBeVisible();
});

test('the boost introduces itself once, on the tab of the day’s tasks', async ({ open, control }) => {
  const page = await open({ player, isIntroduced: false, path: '/Home' });
  const introduction = page.getByRole('dialog', { name: 'Boost', exact: true });
  // Before the page has asked for stakes, the absence of the introduction further down would prove
  // nothing.
  await expect.poll(() => control.requests({ operation: 'Staked' })).not.toHaveLength(0);
  await expect(page.getByRole('tooltip')).toBeVisible();
  await expect(introduction).toHaveCount(0);
  await page.keyboard.press('Escape'); // or it would have to wait for the tip
  await page.getByRole('tab', { name: 'Play', exact: true }).click();
  await expect(introduction).toBeVisible();
  await introduction.getByRole('button', { name: 'Enable Boost' }).click();
  await expect(page).toHaveURL('/StakingOptions');
  await page.goto('/Play');
  // Waits for the loaded tab first, as an empty page has no introduction either.
  await expect(page.getByRole('main').getByText('Miso')).toBeVisible();
  await expect(introduction).toHaveCount(0);
});

/** From the plans, or from where the player has come already. */
async function typeAmount(page: Page) {
  // `testRetries` calls this before each of its three presses, and after a failure the page is
  // still on the amount.
  if (new URL(page.url()).pathname === '/StakingPlans') {
    await choose(page, 'Gold');
    await press(page, 'Enable Boost');
  }
  await page.getByRole('textbox', { name: 'Amount', exact: true }).fill('10');
}

testRetries({
  'the boost of an amount': {
    operation: 'StakingRewardPlanBoosts',
    start: { player, route: 'StakingPlans' },
    visit: typeAmount,
    button: 'Calculate Daily Boost',
    shows: page => heading(page, 'Daily Boost = 0%'),
  },
  'a stake': {
    operation: 'CreateStaking',
    start: { player, route: 'StakingPlans' },
    async visit(page) {
      // From the second press on the boost is already calculated, and only the question has to be
      // opened again.
      if (new URL(page.url()).pathname !== '/StakingDailyBoost') {
        await typeAmount(page);
        await press(page, 'Calculate Daily Boost');
      }
      await press(page, 'Enable Boost');
    },
    button: 'Confirm',
    shows: page => page.getByText('Enabling boost, do not close the app...'),
  },
});

testLoading({
  'the plans of the boost': {
    fault: { operation: 'StakingMaxRewardPlanBoostsRequirements', status: 500 },
    start: { route: 'StakingPlans' },
    shows: page => page.getByRole('radio', { name: 'Silver' }),
  },
  'what explains them': {
    fault: { operation: 'StakingMaxRewardPlanBoostsRequirements', status: 500 },
    start: { route: 'StakingDetailedInfo' },
    shows: page => heading(page, 'Bronze'),
  },
});
