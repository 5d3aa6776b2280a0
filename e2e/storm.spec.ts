/*
 * Spoils one request to the game server at a time and checks that the client says so and recovers
 * along with the server. `screens` lists what is loaded for a screen, `steps` what a press asks
 * for, and the loop after each table makes a test of every row. The order is the same in both:
 * `control.fail` names the operation, the message has to appear, `control.mend` ends the fault,
 * and only then may `shows` find its element. The tests between the tables cover a return of the
 * connection, the start of a walk and the opening of tasks.
 */
import type { Page } from '@playwright/test';
import type { PageOptions } from '../sandbox/runner/browser';
import type { Fault } from '../sandbox/server/faults';
import { chooseRank, chooseWay, press, sendFile } from './minting';
import { expect, test } from './support';

/** A screen that can't do without a request, and what shows once that was answered. */
type Row = {
  fault: Fault;
  /** Where the player starts: the screen itself, as a rule. */
  start?: PageOptions;
  /** The way on from there. */
  visit?: (page: Page) => Promise<void>;
  /**
   * Gives a locator rather than a result, because the same one is checked for absence during the
   * fault and for visibility after it. It must fit a single element in the end, hence `first()` or
   * `nth()` in some rows.
   */
  shows: (page: Page) => ReturnType<Page['getByText']>;
};

/**
 * Rows count on these values: 35 and 60 fall short of 100 by 65 and 40, together the 105 VZLVP for
 * food, and the wallet says '2 NFTs'.
 */
const pets = [
  { name: 'Miso', health: 35 },
  { name: 'Bo', health: 60 },
];
const beginMint = (page: Page) => page.getByRole('button', { name: 'Create a Pet' }).first().click();

const screens: Record<string, Row> = {
  'the collection': {
    fault: { operation: 'Pets', status: 500 },
    shows: page => page.getByRole('main').getByText('Miso'),
  },
  'the play tab': {
    fault: { operation: 'Pets', answer: 'empty' },
    start: { route: 'Play', player: { pets: [{ name: 'Miso' }] } },
    // The player of this row replaces the usual one as a whole, so there is only Miso here, with
    // no health given.
    shows: page => page.getByRole('button', { name: 'Miso' }),
  },
  'what energy is worth': {
    fault: { operation: 'SingleEnergyEstimatedGameReward', status: 500 },
    start: { route: 'EnergyInfoScreen' },
    shows: page => page.getByText('1 Energy ≈ 0.5 ZLVP'),
  },
  'the choice of pets that play': {
    fault: { operation: 'Pets', answer: 'drop' },
    start: { route: 'PlayEditNFTs' },
    shows: page => page.getByRole('checkbox', { name: 'Miso' }),
  },
  'food for several pets': {
    fault: { operation: 'HealupPayments', answer: 'drop' },
    async visit(page) {
      await press(page, 'Feed Multiple Pets');
      await press(page, 'Feed Pets');
    },
    shows: page => page.getByText('105 VZLVP'),
  },
  'the ranks of a mint': {
    fault: { operation: 'Ranks', code: 'INTERNAL_SERVER_ERROR' },
    start: { route: 'MintPetRanks' },
    shows: page => page.getByRole('radio', { name: 'Rare', exact: true }),
  },
  'the backgrounds of a mint': {
    fault: { operation: 'getBackgrounds', answer: 'empty' },
    // The fault is in place from the start but names only the backgrounds, so the steps up to them
    // work.
    async visit(page) {
      await beginMint(page);
      await chooseRank(page, 'Rare');
      await chooseWay(page, 'NFT from Photo');
      await sendFile(page);
    },
    shows: page => page.getByRole('radiogroup', { name: /background/i }),
  },
  'the marketplace': {
    fault: { operation: 'marketplaceFilteredActiveOrders', answer: 'drop' },
    start: { route: 'MarketPlaceActiveOrders' },
    // The fourth match, so at least four orders must have come. The `$` leaves out names that end
    // in ZLVP.
    shows: page => page.getByRole('button', { name: /ZLV$/ }).nth(3),
  },
  'the pets that can be sold': {
    fault: { operation: 'MarketplaceSaleablePets', code: 'INTERNAL_SERVER_ERROR' },
    start: { route: 'MarketPlaceSelectNft' },
    shows: page => page.getByRole('radio', { name: 'Miso' }),
  },
  "a trader's profile": {
    fault: { operation: 'MarketplaceProfile', answer: 'drop' },
    start: { route: 'MarketPlaceMyProfile' },
    // An empty list is the right answer here, and the test makes sure that a failure isn't passed
    // off as one.
    shows: page => page.getByText('No Orders'),
  },
  'the price of a mystery box': {
    fault: { operation: 'LootboxSaleOptions', status: 500 },
    start: { route: 'MysteryBoxPurchaseWelcome' },
    shows: page => page.getByText('60 ZLV').first(),
  },
  'the sale of mystery boxes': {
    fault: { operation: 'MysteryBoxSaleStats', code: 'INTERNAL_SERVER_ERROR' },
    start: { route: 'MysteryBoxMain' },
    shows: page => page.getByRole('button', { name: 'Purchase a Box' }),
  },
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
  'the daily tasks': {
    fault: { operation: 'moveTaskConfig', code: 'INTERNAL_SERVER_ERROR' },
    start: { route: 'PlayTasksActive' },
    shows: page => page.getByRole('button', { name: 'Open Walking Task' }),
  },
  'the tasks that are over': {
    fault: { operation: 'TasksHistory', answer: 'drop' },
    start: { route: 'PlayTasksHistory', player: { pastTasks: 1 } },
    // Needs the one past task given to the player above, or the history would have nothing to
    // show.
    shows: page => page.getByRole('button', { name: /^Playing Task/ }),
  },
  'the notification settings': {
    fault: { operation: 'NotificationSettings', answer: 'drop' },
    start: { route: 'ProfileNotificationsSettings' },
    shows: page => page.getByRole('switch', { name: 'Push Pet is Dead' }),
  },
  'the history of a coin': {
    fault: { operation: 'TokenTransactions', status: 500 },
    start: { route: 'WalletCoinsBalance', params: { balance: { name: 'ZLV' } } },
    shows: page => page.getByRole('button', { name: /^Deposit .*\+/ }),
  },
  "the history of the wallet's pets": {
    fault: { operation: 'TokenTransactions', answer: 'drop' },
    start: { route: 'WalletNFTSMain' },
    shows: page => page.getByRole('button', { name: /^Mint #/ }).first(),
  },
  "the wallet's pets": {
    fault: { operation: 'Pets', answer: 'empty' },
    start: { route: 'WalletNFTSMain' },
    shows: page => page.getByText('2 NFTs'),
  },
  'the gaming balance': {
    fault: { operation: 'ZlvBalance', status: 500 },
    start: { route: 'WalletGamingMain' },
    shows: page => page.getByText('1000 VZLV'),
  },
  'the history of the gaming balance': {
    fault: { operation: 'ZlvTransactionHistory', answer: 'drop' },
    start: { route: 'WalletGamingMain' },
    shows: page => page.getByRole('button', { name: /^Top Up .* 1K$/ }),
  },
  'the rewards': {
    fault: { operation: 'UserBalance', answer: 'empty' },
    start: { route: 'WalletRewardsMain' },
    shows: page => page.getByText('500 VZLVP'),
  },
  'the history of the rewards': {
    fault: { operation: 'TransactionHistory', code: 'INTERNAL_SERVER_ERROR' },
    start: { route: 'WalletRewardsMain' },
    shows: page => page.getByRole('button', { name: /^Mint Bonus .*\+500$/ }),
  },
  'the exchanges that sell the coin': {
    fault: { operation: 'Exchanges', code: 'INTERNAL_SERVER_ERROR' },
    start: { route: 'WalletCoinsBalance', params: { balance: { name: 'ZLV' } } },
    async visit(page) {
      await press(page, 'How to Purchase ZLV');
      await page.getByRole('button', { name: /^Buy On Exchanges/ }).click();
    },
    shows: page => page.getByRole('link', { name: /View$/ }).first(),
  },
};

for (const [screen, { fault, start, visit, shows }] of Object.entries(screens)) {
  test(`${screen}: a failure says so, and ends when the server has recovered`, async ({ open, control }) => {
    test.slow();
    // Set before the page opens, as many of these requests go out while it loads.
    await control.fail(fault);
    // What the row gives in `start` wins over the defaults, key by key: a row with only a route
    // keeps the two pets.
    const page = await open({ player: { pets }, path: '/CollectionMain', ...start });
    await visit?.(page);
    await expect(page.getByRole('alert').getByText('Something goes wrong :(')).toBeVisible();
    // Checked after the alert, since on a page that has drawn nothing yet this would pass at once.
    await expect(shows(page)).toHaveCount(0);
    await expect(page.getByRole('main').getByText('Loading..')).toHaveCount(0);

    await control.mend();
    // It may have come by itself meanwhile.
    const again = page.getByRole('button', { name: 'Try Again', exact: true });
    // If the page has already asked again, the button is gone and the click runs out of time. That
    // is no failure: the two checks below decide.
    await again.click({ timeout: 10_000 }).catch(() => {});
    await expect(shows(page)).toBeVisible();
    await expect(page.getByRole('alert')).toHaveCount(0);
  });
}

test('what failed comes by itself when the connection is back', async ({ open, control }) => {
  await control.fail({ operation: 'Pets', answer: 'drop' });
  const page = await open({ player: { pets }, path: '/CollectionMain' });
  await expect(page.getByRole('alert')).toBeVisible();
  await control.mend();
  // Going offline and back makes the browser tell the page that it is online. The server is mended
  // before, so the request that follows can succeed without a press on 'Try Again'.
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await expect(page.getByRole('main').getByText('Miso')).toBeVisible();
});

test('a walk that fails to begin says so, and begins when the server has recovered', async ({ open, control }) => {
  test.slow();
  await control.fail({ operation: 'MoveTaskConfig', status: 500 });
  const page = await open({ player: {} });
  const begin = async () => {
    await page.evaluate(() => openScreen('MoveToEarnProgress', { permissions: { pedometer: true } }));
    await page.getByRole('dialog').getByRole('button', { name: 'Start Walking' }).click();
  };
  await begin();
  await expect(page.getByText('Unknown error')).toBeVisible({ timeout: 15_000 });
  await expect(page.getByText('Walking Your Pet')).toHaveCount(0);
  await control.mend();
  await begin();
  await expect(page.getByText('Stopped', { exact: true })).toBeVisible();
});

test('a task that fails to open says so, and opens when the server has recovered', async ({ open, control }) => {
  const page = await open({ player: {}, route: 'PlayTasksActive' });
  // `as const` keeps each row a tuple; otherwise all three values would have the type `string |
  // RegExp` and `press` wouldn't take the button.
  for (const [button, operation, screen] of [
    ['Find Other Pets', 'verificationTaskConfig', /SocializeToEarnWelcomeVerify/],
    ['Open Playing Task', 'PlayTaskConfig', /PlayToEarnWelcome/],
  ] as const) {
    // Waits until the button is ready before setting the fault, so that it meets the press and not
    // the loading of the screen.
    await expect(page.getByRole('button', { name: button })).toBeEnabled();
    await control.fail({ operation, status: 500 });
    await press(page, button);
    await expect(page.getByText('Unknown error').last()).toBeVisible(); // the former may still fade
    await control.mend();
    // A press too soon after the last one is lost, so press and check are repeated together. The
    // two seconds for the address leave enough time between tries.
    await expect(async () => {
      await press(page, button); // which counts once a second
      await expect(page).toHaveURL(screen, { timeout: 2000 });
    }).toPass();
    // The second task is opened from the same list.
    await page.goBack();
  }
});

/** A press that asks the server, and what shows once that was answered. */
type Step = {
  operation: string;
  start: PageOptions;
  /** The way to what is pressed, each time. */
  visit?: (page: Page) => Promise<void>;
  button: string;
  /** Tells of the failure. */
  says?: string;
  shows: Row['shows'];
};

/**
 * An account that is linked already, for the rows that share a pet or end the link.
 */
const tiktok = { id: 'ann', username: 'ann', isVerified: true, createdAt: '', updatedAt: '' };

const steps: Record<string, Step> = {
  'the share of a pet': {
    operation: 'CreateSocialTask',
    start: { player: { tiktok }, route: 'SocializeToEarnWelcomeShare' },
    button: 'Start Sharing',
    shows: page => page.getByRole('heading', { name: 'Share Your Pet Photo' }),
  },
  'the word that a pet was shared': {
    operation: 'MarkSocialTaskAsCompleted',
    start: { player: { post: { status: 'CREATED' } }, route: 'SocializeToEarnCreateShareTemplate' },
    async visit(page) {
      const dialog = page.getByRole('dialog', { name: 'Select Sharing Method' });
      // `isVisible` answers at once without waiting. The dialog may still be open from a press
      // that failed, and is opened only if it isn't.
      if (!(await dialog.isVisible())) await press(page, 'Select Sharing Method');
      await press(page, 'I have Shared Pet ID');
    },
    button: 'Yes, Continue',
    shows: page => page.getByRole('heading', { name: 'Find Other Pets' }),
  },
  'the search for a pet': {
    operation: 'CreateVerificationTask',
    start: { player: {}, route: 'SocializeToEarnWelcomeVerify' },
    button: 'Start Find Task',
    shows: page => page.getByLabel('Pet ID', { exact: true }),
  },
  'the code of a found pet': {
    operation: 'CompleteVerificationTask',
    start: { player: {}, route: 'SocializeToEarnWelcomeVerify' },
    async visit(page) {
      const code = page.getByLabel('Pet ID', { exact: true });
      if (!(await code.isVisible())) await press(page, 'Start Find Task');
      // Wrong on purpose: the row ends with the server's refusal and its count of attempts, which
      // also proves that the request was answered.
      await code.fill('wrong');
    },
    button: 'Verify',
    shows: page => page.getByText('Attempts left 2!'),
  },
  'the link to an account': {
    operation: 'LinkTiktokUsername',
    start: { player: {}, route: 'ProfileSocialAccountsSettings' },
    async visit(page) {
      const name = page.getByLabel('Username');
      if (!(await name.isVisible())) await press(page, 'Connect TikTok');
      await name.fill(''); // only an edit takes the message away
      await name.fill('ann');
      // Opens the question that the row's button says yes to.
      await press(page, 'Connect');
    },
    button: 'It’s Me, Add Account',
    says: 'Something went wrong, please try again',
    shows: page => page.getByRole('button', { name: 'Disconnect TikTok' }),
  },
  'the end of a linked account': {
    operation: 'unlinkTiktok',
    start: { player: { tiktok }, route: 'ProfileSocialAccountsSettings' },
    visit: page => press(page, 'Disconnect TikTok'),
    button: 'Yes, Disconnect',
    // Exact, because 'Connect TikTok' is also part of 'Disconnect TikTok' when case is ignored.
    shows: page => page.getByRole('button', { name: 'Connect TikTok', exact: true }),
  },
};

for (const [step, { operation, start, visit, button, says = 'Unknown error', shows }] of Object.entries(steps)) {
  test(`${step}: a failure says so, also one that takes long, and the next press counts`, async ({ open, control }) => {
    test.slow();
    const page = await open(start);
    // Lets the test move the page's timers ahead, for the hanging request and for the toast.
    await page.clock.install();
    const go = async () => {
      await visit?.(page);
      await press(page, button);
    };
    for (const fault of [{ answer: 'hang' }, { status: 500 }] as const) {
      await control.fail({ operation, ...fault });
      await go();
      // The count runs on over both rounds: 1 after the hang, 2 after the status. More would mean
      // that the page had repeated a request by itself. Waiting for it also makes sure that the
      // request is out before the clock jumps.
      await expect.poll(async () => (await control.requests({ operation })).length).toBe('status' in fault ? 2 : 1);
      // A hanging request brings no answer, so the page has to give up by itself within these 30
      // seconds.
      if ('answer' in fault) await page.clock.fastForward(30_000);
      await expect(page.getByText(says).last()).toBeVisible();
      await control.mend();
      await page.clock.fastForward(3000); // the toast goes
      // The old message must be gone, or the next round could take it for its own. A row with its
      // own `says` relies on `visit` for that.
      await expect(page.getByText('Unknown error')).toHaveCount(0);
    }
    // The third press meets no fault and has to work without a reload.
    await go();
    await expect(shows(page)).toBeVisible();
  });
}
