/**
 * Measures how quick and light the client is, built as players get it, in a browser with a slowed processor.
 *
 *   npm run bench                          beside the figures of the last run
 *   npm run bench -- --before /tmp/client  beside another build, in turns: figures differ from minute to minute
 *   npm run bench -- --only start,scroll   some of it
 *
 * It fails above its budgets. The builds are kept for an hour in .cache/client-release-*: copy one to compare with it later.
 */
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { parseArgs } from 'node:util';
import { gzipSync } from 'node:zlib';
import { type Browser, type BrowserContext, type CDPSession, chromium, type Page } from '@playwright/test';
import { launchOptions, openPage } from './runner/browser';
import { exportClient } from './runner/client';
import { openQuietBrowser } from './runner/quietBrowser';
import { openControl } from './server/control';

const kept = join(__dirname, '../.cache/bench.json');
const SLOWER = 4;
/** Of the player whose duels have ended. */
const email = 'ann@example.com';

type Figures = Record<string, number>;

/** How high a figure may be; the others are there to be compared. */
const budgets: Figures = {
  'first control of Home stands, s': 1.1,
  'the splash has gone, s': 3,
  'code for the first screen, KB': 645,
  'missed frames in a scroll by mouse, %': 5,
  'its time without some of the rows, %': 5,
  'missed frames in a scroll by finger, %': 5,
  'its time without some of them, %': 5,
  'missed frames in a history by finger, %': 5,
  'its time without some of its rows, %': 5,
  'missed frames in the history of a game, %': 5,
  'its time without some, %': 5,
  'first press on a slow line, s': 1.5,
  'processor of a player who waits for a result, %': 10,
  'visits of 7 that never rest': 0,
};

/** Notes in the page itself when its first control stood and the splash went: asking from outside would slow it. */
function watchStart() {
  const times: Figures = {};
  Object.assign(globalThis, { startTimes: times });
  let hadSplash = false;
  new MutationObserver(() => {
    if (document.querySelector('#root [role=tab]')) times.control ??= performance.now();
    const hasSplash = !!document.querySelector('[data-testid=splash]');
    if (hadSplash && !hasSplash) times.splash ??= performance.now();
    hadSplash = hasSplash;
  }).observe(document, { childList: true, subtree: true });
}

/** Notes for how long a scrolled list shows room where its rows aren't drawn yet. */
function watchRows() {
  const times: Figures = { scrolled: 0, empty: 0 };
  Object.assign(globalThis, { rowTimes: times });
  let last = performance.now();
  document.addEventListener(
    'scroll',
    ({ target }) => {
      const list = (target as Element).querySelector('[data-start]')?.parentElement;
      if (!list) return;
      const screen = (target as Element).getBoundingClientRect();
      const { top, bottom } = list.getBoundingClientRect();
      const [above, below] = [parseFloat(list.style.paddingTop), parseFloat(list.style.paddingBottom)];
      const isEmpty = (above && top + above > screen.top) || (below && bottom - below < screen.bottom);
      const now = performance.now();
      const passed = Math.min(now - last, 500); // or somebody has paused
      times.scrolled! += passed;
      if (isEmpty) times.empty! += passed;
      last = now;
    },
    { capture: true, passive: true },
  );
}

/** How one motion went, such as a scroll by wheel or finger. */
type FrameEvent = { name: string; args: { name?: string; args?: { data: Figures } } };

/** The driver's own script asks to hear of each touch first, and each scroll by finger would wait for the page. */
async function forgetDriver(devtools: CDPSession) {
  const worlds: number[] = [];
  devtools.on('Runtime.executionContextCreated', ({ context }) => {
    if (context.auxData?.type === 'isolated') worlds.push(context.id);
  });
  await devtools.send('Runtime.enable');
  for (const contextId of worlds) {
    const about = { expression: 'window', contextId, objectGroup: 'driver' };
    const { objectId } = (await devtools.send('Runtime.evaluate', about)).result;
    const { listeners } = await devtools.send('DOMDebugger.getEventListeners', { objectId: objectId! });
    for (const { type, handler } of listeners.filter(listener => listener.type === 'touchstart')) {
      await devtools.send('Runtime.callFunctionOn', {
        objectId,
        functionDeclaration: 'function (type, handler) { this.removeEventListener(type, handler, true); }',
        arguments: [{ value: type }, { objectId: handler!.objectId }],
      });
    }
  }
  await devtools.send('Runtime.disable');
}

/** For how many frames a scroll stood still, as the browser itself counts, and for how much of its time rows were missing. */
async function measureScroll(page: Page, devtools: CDPSession, act: () => Promise<unknown>) {
  const counted = { expected: 0, missed: 0 };
  devtools.on('Tracing.dataCollected', ({ value }) => {
    for (const { name, args } of value as unknown as FrameEvent[]) {
      if (name !== 'FrameSequenceTrackerV3' || !args.name?.endsWith('Scroll') || !args.args) continue;
      counted.expected += args.args.data.expected!;
      counted.missed += args.args.data.dropped_v3!;
    }
  });
  await forgetDriver(devtools);
  await page.evaluate(watchRows);
  await devtools.send('Tracing.start', { categories: 'cc,benchmark' });
  await act();
  const complete = new Promise(resolve => devtools.once('Tracing.tracingComplete', resolve));
  await devtools.send('Tracing.end');
  await complete;
  const { scrolled, empty } = await noted<Figures>(page, 'rowTimes');
  return { missed: (100 * counted.missed) / counted.expected, empty: (100 * empty!) / scrolled! };
}

/** A finger that comes back for each stroke, and lets the list run on. */
async function fling(devtools: CDPSession, strokes: number) {
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints });
  for (let stroke = 0; stroke < strokes; stroke++) {
    await touch('touchStart', { x: 195, y: 550 });
    for (let y = 520; y > 150; y -= 30) {
      void touch('touchMove', { x: 195, y }); // a finger doesn't wait for the page
      await wait(16);
    }
    await touch('touchEnd');
    await wait(300);
  }
}

/** From the second stroke on: a list at its top may be pulled, and asks the page first. */
async function measureFling(page: Page, devtools: CDPSession) {
  await fling(devtools, 1);
  return measureScroll(page, devtools, () => fling(devtools, 20));
}

/** Counts how often the page wants to draw the next frame. */
function countFrames() {
  const counted = globalThis as unknown as { framesAsked: number };
  const ask = requestAnimationFrame;
  counted.framesAsked = 0;
  globalThis.requestAnimationFrame = draw => {
    counted.framesAsked++;
    return ask(draw);
  };
}

const noted = <Value>(page: Page, name: string) =>
  page.evaluate(key => (globalThis as unknown as Record<string, Value>)[key]!, name);

async function slowPage(context: BrowserContext) {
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

async function openWallet(page: Page, options?: { force: boolean }) {
  await page.getByRole('button', { name: 'Wallet' }).first().click(options);
  await page.getByRole('button', { name: 'Deposit' }).waitFor();
}

const splashGone = (page: Page) => page.getByTestId('splash').waitFor({ state: 'detached' });

/** Until nothing lies over the screen any more. */
async function openQuietly(page: Page, path = '/') {
  await page.goto(path);
  await splashGone(page);
  await closePrompts(page);
}

type Visitor = {
  context: BrowserContext;
  url: string;
  profile: string;
  quietBrowser?: ReturnType<typeof openQuietBrowser>;
};
type Measure = { pets: number; duels?: number; turns: number; take: (visitor: Visitor) => Promise<Figures> };

export const measures: Record<string, Measure> = {
  start: {
    pets: 3,
    turns: 7,
    async take(visitor) {
      const { context, url, profile } = visitor;
      await context.close();
      visitor.quietBrowser ??= openQuietBrowser(profile);
      const { control, splash, scripts } = await visitor.quietBrowser.visit<{
        control: number;
        splash: number;
        scripts: string[];
      }>({
        url,
        slower: SLOWER,
        script: `(${watchStart})()`,
        result: `startTimes.splash && {
          ...startTimes,
          scripts: performance.getEntriesByType('resource')
            .filter(({ name, startTime }) => name.endsWith('.js') && startTime < startTimes.control)
            .map(({ name }) => name),
        }`,
      });
      const files = await Promise.all(scripts.map(async script => (await fetch(script)).arrayBuffer()));
      const code = files.reduce((sum, script) => sum + gzipSync(script).length, 0);
      return {
        'first control of Home stands, s': control / 1000,
        'the splash has gone, s': splash / 1000,
        'code for the first screen, KB': code / 1000,
      };
    },
  },

  scroll: {
    pets: 1000,
    turns: 5,
    async take({ context }) {
      const { page, devtools } = await slowPage(context);
      await openQuietly(page, '/CollectionMain');
      const scroll = { x: 195, y: 500, yDistance: -12_000, speed: 3000, gestureSourceType: 'mouse' } as const;
      const mouse = await measureScroll(page, devtools, () => devtools.send('Input.synthesizeScrollGesture', scroll));
      const finger = await measureFling(page, devtools);
      await page.close();
      return {
        'missed frames in a scroll by mouse, %': mouse.missed,
        'its time without some of the rows, %': mouse.empty,
        'missed frames in a scroll by finger, %': finger.missed,
        'its time without some of them, %': finger.empty,
      };
    },
  },

  history: {
    pets: 3,
    duels: 300,
    turns: 5,
    async take({ context, url }) {
      await openControl(url).endDuels({ email });
      await openControl(url).joinDuels({ email });
      const { page, devtools } = await slowPage(context);
      await openQuietly(page);
      await openWallet(page);
      await page.getByRole('tab', { name: 'Rewards' }).click();
      const missed = async (row: string) => {
        await page.getByText(row).first().waitFor();
        await page.waitForTimeout(2000);
        return measureFling(page, devtools);
      };
      const rewards = await missed('Tasks reward');
      await openQuietly(page);
      await page.getByRole('button', { name: /^Dez Oderi Zoze/ }).click();
      await page.getByRole('button', { name: 'Explore Games' }).click();
      await page.getByRole('tab', { name: 'History' }).click();
      const games = await missed('milo');
      await page.close();
      return {
        'missed frames in a history by finger, %': rewards.missed,
        'its time without some of its rows, %': rewards.empty,
        'missed frames in the history of a game, %': games.missed,
        'its time without some, %': games.empty,
      };
    },
  },

  line: {
    pets: 3,
    turns: 5,
    async take({ context }) {
      const page = await context.newPage();
      const devtools = await context.newCDPSession(page);
      await devtools.send('Network.enable');
      await devtools.send('Network.clearBrowserCache');
      const speed = 1_600_000 / 8;
      const line = { offline: false, latency: 150, downloadThroughput: speed, uploadThroughput: speed };
      await devtools.send('Network.emulateNetworkConditions', line);
      await page.goto('/');
      await splashGone(page);
      const pressed = performance.now();
      await openWallet(page, { force: true }); // at once, though the screen still moves
      const taken = performance.now() - pressed;
      await page.close();
      return { 'first press on a slow line, s': taken / 1000 };
    },
  },

  rest: {
    pets: 3,
    turns: 1,
    async take({ context }) {
      const page = await context.newPage();
      let requests = 0;
      page.on('request', request => (requests += Number(request.method() === 'POST')));
      await page.clock.install();
      await page.goto('/');
      for (let second = 0; second < 300; second++) {
        await page.clock.runFor(1000);
        await page.waitForTimeout(30); // for the answers
      }
      await page.close();
      return { 'requests in five minutes of rest': requests };
    },
  },

  calm: {
    pets: 3,
    turns: 1,
    async take({ context }) {
      const visit = async () => {
        const page = await context.newPage();
        await page.addInitScript(countFrames);
        await page.goto('/CollectionMain');
        await splashGone(page);
        await page.waitForTimeout(10_000);
        const before = await noted<number>(page, 'framesAsked');
        await page.waitForTimeout(3000);
        const asked = (await noted<number>(page, 'framesAsked')) - before;
        await page.close();
        return asked;
      };
      const asked = await Promise.all(Array.from({ length: 7 }, visit));
      return { 'visits of 7 that never rest': asked.filter(frames => frames > 30).length };
    },
  },

  idle: {
    pets: 3,
    turns: 3,
    async take({ context }) {
      const page = await context.newPage(); // a slowed one is held up by a thread that takes time itself
      await openQuietly(page);
      const home = await processorAtRest(page);
      await page.getByRole('tab', { name: 'Charity' }).click();
      const covered = await processorAtRest(page);
      await page.close();
      return { 'processor of Home at rest, %': home, 'processor of another tab, %': covered };
    },
  },

  waiting: {
    pets: 3,
    turns: 1,
    async take({ context }) {
      const page = await context.newPage();
      await openQuietly(page);
      await page.getByRole('button', { name: /^Lucky Strike/ }).click();
      await page.getByRole('button', { name: 'Explore Games' }).click();
      await page.getByRole('button', { name: 'Grab Tickets' }).nth(2).click(); // of the round that lasts an hour
      await page.getByRole('radio', { name: '1', exact: true }).click();
      await page.getByRole('button', { name: 'Purchase for 5 VZLV' }).click();
      await page.getByRole('button', { name: 'Confirm' }).click();
      await page.getByRole('heading', { name: 'Waiting for Results!' }).waitFor();
      const processor = await processorAtRest(page);
      await page.close();
      return { 'processor of a player who waits for a result, %': processor };
    },
  },

  heap: {
    pets: 3,
    turns: 1,
    async take({ context }) {
      const page = await context.newPage();
      const devtools = await context.newCDPSession(page);
      await openQuietly(page, '/CollectionMain');
      for (let visit = 0; visit < 50; visit++) {
        await page.getByRole('button', { name: 'Biscuit', exact: true }).click();
        await page.getByRole('button', { name: 'Back' }).click();
      }
      await devtools.send('Performance.enable');
      await devtools.send('HeapProfiler.collectGarbage');
      const heap = await readMetric(devtools, 'JSHeapUsedSize');
      await page.close();
      return { "heap after 50 visits to a pet's page, MB": heap / 1e6 };
    },
  },
};

async function readMetric(devtools: CDPSession, name: string) {
  const { metrics } = await devtools.send('Performance.getMetrics');
  return metrics.find(metric => metric.name === name)!.value;
}

/** What a page takes of the slowed processor that nobody has touched for a while. */
async function processorAtRest(page: Page) {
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

/** The browser of somebody who comes back, which has kept the code in a form that starts at once. */
const returning = (profile: string): Pick<Browser, 'newContext'> => ({
  newContext: options => chromium.launchPersistentContext(profile, { ...launchOptions, ...options }),
});

const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1]!;

/** Takes each measure of all builds in turns; the medians, build by build. */
export async function measure(builds: string[], names: string[]): Promise<Figures[]> {
  const serving = fork(join(__dirname, 'runner/serve.ts'), builds);
  const [urls] = (await once(serving, 'message')) as [string[]];
  const results: Figures[] = builds.map(() => ({}));
  for (const name of names) {
    const { pets, duels = 0, turns, take } = measures[name]!;
    const rewards = Array.from({ length: 300 }, () => ({ type: 'GameIterationReward', amount: 1 }));
    const player = {
      email: duels ? email : undefined,
      pets: Array.from({ length: pets }, () => ({})),
      rewards,
      duels: Array.from({ length: duels }, () => 'NftRoyale' as const),
    };
    const visitors: Visitor[] = [];
    for (const url of urls) {
      const profile = await mkdtemp(join(tmpdir(), 'bench-'));
      const page = await openPage(returning(profile), url, { player, size: 'android' });
      const context = page.context();
      await splashGone(page);
      await page.close();
      visitors.push({ context, url, profile });
    }
    const taken: Figures[][] = builds.map(() => []);
    for (let turn = 0; turn < turns; turn++) {
      for (const [build, visitor] of visitors.entries()) taken[build]!.push(await take(visitor));
    }
    for (const [build, all] of taken.entries()) {
      for (const key of Object.keys(all[0]!)) results[build]![key] = median(all.map(figures => figures[key]!));
    }
    for (const { context, profile, quietBrowser } of visitors) {
      await context.close();
      await quietBrowser?.close();
      await rm(profile, { recursive: true });
    }
  }
  serving.kill();
  return results;
}

async function main() {
  const { values } = parseArgs({ options: { before: { type: 'string' }, only: { type: 'string' } } });
  const last: Figures = existsSync(kept) ? JSON.parse(readFileSync(kept, 'utf8')) : {};
  const client = await exportClient({ release: true });
  const names = values.only?.split(',') ?? Object.keys(measures);
  const [now, before = last] = await measure([client, ...(values.before ? [values.before] : [])], names);
  writeFileSync(kept, JSON.stringify({ ...last, ...now }));
  const round = (value: number | undefined) => value?.toFixed(value < 10 ? 2 : 0) ?? '';
  console.table(
    Object.fromEntries(
      Object.entries(now!).map(([key, value]) => [
        key,
        { before: round(before[key]), now: round(value), budget: budgets[key] ?? '' },
      ]),
    ),
  );
  const above = Object.keys(now!).filter(key => now![key]! > (budgets[key] ?? Infinity));
  if (!above.length) return;
  console.error(`Above the budget: ${above.join('; ')}`);
  process.exitCode = 1;
}

if (require.main === module) void main();
