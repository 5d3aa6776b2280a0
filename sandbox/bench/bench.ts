/**
 * Measures how quick and light the client is, built as players get it, in a browser with a slowed processor.
 *
 *   npm run bench                          beside the figures of the last run
 *   npm run bench -- --before /tmp/client  beside another build, in turns: figures differ from minute to minute
 *   npm run bench -- --only start,scroll   some of it
 *
 * It fails above its budgets. Builds are kept for an hour in .cache/client-release-*: copy one to compare it later.
 */
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { type Browser, chromium } from '@playwright/test';
import { launchOptions, openPage } from '../runner/browser';
import { exportClient } from '../runner/client';
import { email, measures, type Visitor } from './measures';
import { type Figures, median, splashGone } from './pages';

const kept = join(__dirname, '../../.cache/bench.json');

/** How high a figure may be; the others are there to be compared. */
const budgets: Figures = {
  'first control of Home stands, s': 1.1,
  'the splash has gone, s': 3,
  'code for the first screen, KB': 645,
  'scroll by mouse: missed frames, %': 5,
  'scroll by mouse: time without some rows, %': 5,
  'scroll by finger: missed frames, %': 5,
  'scroll by finger: time without some rows, %': 5,
  'history of rewards: missed frames, %': 5,
  'history of rewards: time without some rows, %': 5,
  'history of a game: missed frames, %': 5,
  'history of a game: time without some rows, %': 5,
  'first press on a slow line, s': 1.5,
  'processor of a player who waits for a result, %': 10,
  'visits of 7 that never rest': 0,
};

/** The browser of somebody who comes back, which has kept the code in a form that starts at once. */
const returning = (profile: string): Pick<Browser, 'newContext'> => ({
  newContext: options => chromium.launchPersistentContext(profile, { ...launchOptions, ...options }),
});

/** Takes each measure of all builds in turns; the medians, build by build. */
export async function measure(builds: string[], names: string[]): Promise<Figures[]> {
  const serving = fork(join(__dirname, 'serve.ts'), builds);
  const failed = once(serving, 'exit').then(() => Promise.reject(new Error("The server doesn't start.")));
  const [urls] = (await Promise.race([once(serving, 'message'), failed])) as [string[]];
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
