import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { becomeOld } from '../sandbox/runner/browser';
import { exportClient } from '../sandbox/runner/client';
import { startServer } from '../sandbox/server/server';
import { expect, test } from './support';

/**
 * An empty app with the same libraries weighs 359 KB, and the game may add 60 % of that before its first screen. What
 * only some screens need comes with them, see `screenGroup`, or stands behind an `import()`.
 */
const limit = 359_000 * 1.6;

// One after the other: both take the same build, which is made as players get it and has to share the machine.
test.describe.configure({ mode: 'default', timeout: 900_000 });

/** All scripts of an exported client, as one text. */
async function scriptsOf(folder: string) {
  const files = (await readdir(folder, { recursive: true })).filter(name => name.endsWith('.js'));
  return (await Promise.all(files.map(name => readFile(join(folder, name), 'utf8')))).join();
}

test('players get no door to every screen', async () => {
  expect(await scriptsOf(await exportClient())).toContain('openScreen');
  expect(await scriptsOf(await exportClient({ release: true }))).not.toContain('openScreen');
});

test('the first screen comes with little code, and stands in old browsers too', async ({ chain, page }) => {
  const { url, close } = await startServer(chain, { client: await exportClient({ release: true }) });
  const scripts: Promise<[string, number]>[] = [];
  page.on('response', response => {
    if (response.request().resourceType() !== 'script') return;
    scripts.push(response.body().then(body => [new URL(response.url()).pathname, gzipSync(body).length]));
  });
  await page.addInitScript(becomeOld);
  await page.goto(url);
  await expect(page.getByRole('button').first()).toBeVisible();
  const weights = await Promise.all(scripts);
  const total = weights.reduce((sum, [, weight]) => sum + weight, 0);
  expect(total, JSON.stringify(weights, null, 2)).toBeLessThan(limit);
  await close();
});
