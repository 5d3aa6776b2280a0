import type { BrowserContext, CDPSession, Page } from '@playwright/test';

export type Figures = Record<string, number>;

export const SLOWER = 4;

export const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1]!;

export const noted = <Value>(page: Page, name: string) =>
  page.evaluate(key => (globalThis as unknown as Record<string, Value>)[key]!, name);

export async function slowPage(context: BrowserContext) {
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  return { page, devtools };
}

/** What the game explains once, one after the other, would lie over what is measured. */
async function closePrompts(page: Page) {
  for (let prompt = 0; prompt < 4; prompt++) {
    await page.waitForTimeout(500);
    await page.keyboard.press('Escape');
  }
}

export async function openWallet(page: Page, options?: { force: boolean }) {
  await page.getByRole('button', { name: 'Wallet' }).first().click(options);
  await page.getByRole('button', { name: 'Deposit' }).waitFor();
}

export const splashGone = (page: Page) => page.getByTestId('splash').waitFor({ state: 'detached' });

/** Until nothing lies over the screen any more. */
export async function openQuietly(page: Page, path = '/') {
  await page.goto(path);
  await splashGone(page);
  await closePrompts(page);
}

export async function readMetric(devtools: CDPSession, name: string) {
  const { metrics } = await devtools.send('Performance.getMetrics');
  return metrics.find(metric => metric.name === name)!.value;
}

/** What a page takes of the slowed processor that nobody has touched for a while. */
export async function processorAtRest(page: Page) {
  const browser = await page.context().browser()!.newBrowserCDPSession();
  /** Of all processes of the browser, in seconds: to draw is mostly others' work than the page's. */
  const used = async () => {
    const { processInfo } = await browser.send('SystemInfo.getProcessInfo');
    return processInfo.reduce((sum, { cpuTime }) => sum + cpuTime, 0);
  };
  await page.waitForTimeout(15_000);
  const shares: number[] = [];
  while (shares.length < 7) {
    const before = await used();
    await page.waitForTimeout(2000);
    shares.push(((await used()) - before) * 50 * SLOWER);
  }
  return median(shares); // now and then the browser clears its memory after the start
}
