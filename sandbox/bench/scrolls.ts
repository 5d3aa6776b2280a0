import { setTimeout as wait } from 'node:timers/promises';
import type { CDPSession, Page } from '@playwright/test';
import { type Figures, noted } from './pages';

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

/** How a frame went, and which thread moved the list meanwhile. */
type Frame = { state: string; scroll_state: string; frame_type?: string };
type FrameEvent = { args: { frame_reporter?: Frame } };

/** The share of the frames in which a list was to move and stood still. */
function shareMissed(frames: Frame[]) {
  const moving = frames.filter(
    frame =>
      frame.scroll_state !== 'SCROLL_NONE' &&
      frame.state !== 'STATE_NO_UPDATE_DESIRED' &&
      frame.frame_type !== 'FORKED', // the late half of another one
  );
  const still = moving.filter(
    ({ state, scroll_state }) =>
      state === 'STATE_DROPPED' || (state === 'STATE_PRESENTED_PARTIAL' && scroll_state === 'SCROLL_MAIN_THREAD'),
  );
  if (!moving.length) throw new Error('The browser tells of no scroll');
  return still.length / moving.length;
}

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

/** In how many of its frames a scroll stood still, and for how much of its time rows were missing. */
export async function measureScroll(page: Page, devtools: CDPSession, act: () => Promise<unknown>) {
  const frames: Frame[] = [];
  const collect = ({ value }: { value: unknown[] }) =>
    frames.push(...(value as FrameEvent[]).flatMap(({ args }) => args.frame_reporter ?? []));
  devtools.on('Tracing.dataCollected', collect);
  await forgetDriver(devtools);
  await page.evaluate(watchRows);
  await devtools.send('Tracing.start', { categories: 'cc,benchmark' });
  await act();
  const complete = new Promise(resolve => devtools.once('Tracing.tracingComplete', resolve));
  await devtools.send('Tracing.end');
  await complete;
  devtools.off('Tracing.dataCollected', collect);
  const { scrolled, empty } = await noted<Figures>(page, 'rowTimes');
  return { missed: 100 * shareMissed(frames), empty: (100 * empty!) / scrolled! };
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
export async function measureFling(page: Page, devtools: CDPSession) {
  await fling(devtools, 1);
  return measureScroll(page, devtools, () => fling(devtools, 20));
}
