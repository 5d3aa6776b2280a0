import type { Browser, BrowserContextOptions } from '@playwright/test';
import { Wallet } from 'ethers/wallet';
import { openControl } from '../server/control';
import type { Player } from '../server/state';
import { storeSecrets } from './deviceKeys';

export const launchOptions = {
  executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
  args: ['--no-sandbox'],
};

const sizes = {
  phone: { viewport: { width: 390, height: 844 }, hasTouch: true },
  desktop: { viewport: { width: 1280, height: 800 } },
} satisfies Record<string, BrowserContextOptions>;

export interface PageOptions {
  /** Signed in as a player with these properties; signed out without. */
  player?: Partial<Player>;
  /** Whether the device holds the player's wallet; by default it does. */
  hasWallet?: boolean;
  path?: string;
  theme?: 'light' | 'dark';
  size?: keyof typeof sizes;
}

/** Opens the client that the sandbox at `url` serves, as a fresh device of its own. */
export async function openPage(
  browser: Browser,
  url: string,
  { player, hasWallet = true, path = '/', theme = 'dark', size = 'phone' }: PageOptions = {},
) {
  const wallet = hasWallet ? Wallet.createRandom() : undefined;
  const session = player && (await openControl(url).signIn({ walletAddress: wallet?.address, ...player }));
  const localStorage = session ? [{ name: 'ACCESS_TOKEN', value: session.token }] : [];
  const context = await browser.newContext({
    ...sizes[size],
    baseURL: url,
    colorScheme: theme,
    storageState: { cookies: [], origins: [{ origin: url, localStorage }] },
  });
  const page = await context.newPage();
  if (session && wallet) await storeSecrets(page, { [`WALLET_KEY${session.player.id}`]: wallet.privateKey });
  await page.goto(path);
  return page;
}
