import { spawn } from 'node:child_process';
import { once } from 'node:events';
import type { Readable, Writable } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';
import { chromium } from '@playwright/test';
import { launchOptions } from '../runner/browser';

type Visit = {
  url: string;
  /** How many times slower than this machine's the processor is. */
  slower: number;
  /** Runs in the page before its own code. */
  script: string;
  /** Is read when the page has settled: the answer, or undefined until there is one. */
  result: string;
};

/**
 * A browser that nobody listens to, with the profile of an earlier one. Playwright hears of every request and of every
 * line that a page logs, and so holds up its start by a tenth of a second.
 */
export function openQuietBrowser(profile: string) {
  const browser = spawn(
    launchOptions.executablePath ?? chromium.executablePath(),
    ['--headless', '--no-first-run', '--remote-debugging-pipe', `--user-data-dir=${profile}`, ...launchOptions.args],
    { stdio: ['ignore', 'ignore', 'ignore', 'pipe', 'pipe'] },
  );
  const [commands, answers] = browser.stdio.slice(3) as unknown as [Writable, Readable];
  const awaited = new Map<number, (result: never) => void>();
  let unread = '';
  answers.on('data', part => {
    const messages = (unread + part).split('\0');
    unread = messages.pop()!;
    for (const { id, result } of messages.map(text => JSON.parse(text))) awaited.get(id)?.(result as never);
  });
  const send = <Result>(method: string, params: object = {}, sessionId?: string) =>
    new Promise<Result>(resolve => {
      const id = awaited.size;
      awaited.set(id, resolve);
      commands.write(`${JSON.stringify({ id, method, params, sessionId })}\0`);
    });

  return {
    async visit<Result>({ url, slower, script, result }: Visit) {
      const { targetId } = await send<{ targetId: string }>('Target.createTarget', { url: 'about:blank' });
      const target = { targetId, flatten: true };
      const { sessionId } = await send<{ sessionId: string }>('Target.attachToTarget', target);
      const phone = { width: 390, height: 844, deviceScaleFactor: 1, mobile: false };
      await send('Emulation.setDeviceMetricsOverride', phone, sessionId);
      await send('Emulation.setTouchEmulationEnabled', { enabled: true }, sessionId);
      await send('Emulation.setCPUThrottlingRate', { rate: slower }, sessionId);
      await send('Page.enable', {}, sessionId);
      await send('Page.addScriptToEvaluateOnNewDocument', { source: script }, sessionId);
      await send('Page.navigate', { url }, sessionId);
      for (let readings = 0; readings < 12; readings++) {
        await wait(5000);
        const reading = { expression: result, returnByValue: true };
        const read = await send<{ result: { value?: Result } }>('Runtime.evaluate', reading, sessionId);
        if (read.result.value === undefined) continue;
        await send('Target.closeTarget', { targetId });
        return read.result.value;
      }
      throw new Error(`${url} doesn't settle`);
    },
    async close() {
      void send('Browser.close');
      await once(browser, 'exit');
    },
  };
}
