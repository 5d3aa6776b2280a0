import { setTimeout as wait } from 'node:timers/promises';
import { test as base, type BrowserContext, expect, type Page, type Request } from '@playwright/test';
import { Wallet } from 'ethers';
import { type Chain, startChain } from '../sandbox/chain/chain';
import { openPage, type PageOptions } from '../sandbox/runner/browser';
import { startSandbox } from '../sandbox/runner/start';
import { type Control, openControl } from '../sandbox/server/control';

type Sandbox = {
  /** A game server of the test's own; the client is served there too. */
  url: string;
  /** The server's side door. */
  control: Control;
  /** Opens the client as on a fresh device. */
  open: (options?: PageOptions) => Promise<Page>;
};

export const test = base.extend<Sandbox, { chain: Chain }>({
  /** One for all tests of a worker: each test has wallets of its own. */
  chain: [
    // oxlint-disable-next-line no-empty-pattern -- Playwright reads the names of fixtures from it
    async ({}, provide) => {
      const chain = await startChain();
      await provide(chain);
      await chain.stop();
    },
    { scope: 'worker' },
  ],
  url: async ({ chain }, provide) => {
    const { url, close } = await startSandbox(chain);
    await provide(url);
    await close();
  },
  control: ({ url }, provide) => provide(openControl(url)),
  open: async ({ browser, url }, provide) => {
    const refused: string[] = [];
    const note = (context: BrowserContext) =>
      context.on(
        'console',
        message => message.text().includes('Content Security Policy') && refused.push(message.text()),
      );
    browser.on('context', note);
    await provide(options => openPage(browser, url, options));
    browser.off('context', note);
    // Now and then a browser never ends to close a page that just begins anew.
    await Promise.race([Promise.all(browser.contexts().map(context => context.close())), wait(10_000)]);
    expect(refused, 'what a screen needs belongs into the policy, see scripts/exportWeb.mjs').toEqual([]);
  },
});

/** Tests before this one may have moved the chain's clock on: the server's shows the same. For what ends by both. */
export async function followChainClock({ chain, control }: { chain: Chain; control: Control }) {
  const { timestamp } = (await chain.provider.getBlock('latest'))!;
  await control.setClock({ date: new Date(timestamp * 1000).toISOString() });
}

/** The player's wallet, as another app holds it. */
export const walletElsewhere = async (control: Control, chain: Chain, email: string) =>
  new Wallet((await control.signIn({ email })).wallet.privateKey, chain.provider);

/** Leaves the player's wallet without BNB for a fee. */
export async function spendBnb(wallet: Wallet, chain: Chain) {
  // No more than others pay: the next estimate would rise above what the player has confirmed.
  const fee = { gasPrice: (await chain.provider.getFeeData()).gasPrice!, gasLimit: 21_000n };
  const value = (await chain.provider.getBalance(wallet.address)) - fee.gasPrice * fee.gasLimit;
  await (await wallet.sendTransaction({ to: chain.bank.address, value, ...fee })).wait();
}

/** Confirms what the wallet can't pay the fee for, before the page looks at the balance again. */
export async function confirmWithoutBnb(page: Page, wallet: Wallet, chain: Chain) {
  const confirm = page.getByRole('button', { name: 'Confirm', exact: true });
  await expect(async () => {
    await expect(confirm).toBeEnabled({ timeout: 30_000 });
    await spendBnb(wallet, chain);
    try {
      await confirm.click({ timeout: 3000 });
    } catch (tooLate) {
      await chain.fund(wallet.address, { BNB: 1 });
      throw tooLate;
    }
  }).toPass();
}

export const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
/** The game takes a press that soon after another for the second of a double one. */
export const passDoubleTap = (page: Page) => page.waitForTimeout(300);

/** Says yes to the account whose name was typed. */
export async function addAccount(page: Page) {
  await press(page, 'Connect');
  await passDoubleTap(page);
  await press(page, 'It’s Me, Add Account');
}

/** The browser's own button. `page.goBack()` would wait for another page, which a dialog keeps away. */
export async function goBack(page: Page) {
  const door = await page.context().newCDPSession(page);
  const { currentIndex, entries } = await door.send('Page.getNavigationHistory');
  await door.send('Page.navigateToHistoryEntry', { entryId: entries[currentIndex - 1]!.id });
  await door.detach();
}

/** Pays for more in the gaming wallet, from the choice of how much. */
export async function topUp(page: Page, amount: string) {
  await page.getByRole('radio', { name: amount, exact: true }).click();
  await press(page, 'Checkout');
  await press(page, 'Top Up');
  await press(page, 'Confirm');
}

/** The wallet hands a signed transaction to the chain. */
export const isTransaction = (request: Request) => Boolean(request.postData()?.includes('eth_sendRawTransaction'));
export const isSent = (page: Page) => page.waitForRequest(isTransaction);
/** The page asks the server for an operation. */
export const isAsked = (page: Page, operation: string) =>
  page.waitForRequest(request => Boolean(request.postData()?.includes(operation)));

/** The tip that newcomers get takes the first press; it may come before it listens. */
export const closeTip = async (page: Page) => {
  const tip = page.getByRole('tooltip');
  await expect(tip).toBeVisible();
  await expect(async () => {
    await page.keyboard.press('Escape');
    await expect(tip).toBeHidden({ timeout: 1000 });
  }).toPass();
};

export { expect };
