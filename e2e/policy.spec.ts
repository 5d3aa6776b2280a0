import { openPage } from '../sandbox/runner/browser';
import { expect, test } from './support';

test('nothing but the client itself runs in its page', async ({ browser, url }) => {
  const page = await openPage(browser, url);
  await expect(page.getByRole('button').first()).toBeVisible();
  const foreign = url.replace('127.0.0.1', 'localhost');
  const ran = await page.evaluate(async address => {
    const names = ['inline', 'text', 'handler', 'outside'];
    const script = document.createElement('script');
    script.textContent = 'window.inline = true';
    const outside = document.createElement('script');
    outside.src = `${address}/runner/game.js`;
    const ended = new Promise<boolean>(resolve => {
      outside.onload = () => resolve(true);
      outside.onerror = () => resolve(false);
    });
    const picture = document.createElement('div');
    picture.innerHTML = '<img src="/favicon.svg" onload="window.handler = true">';
    document.body.append(script, outside, picture);
    setTimeout('window.text = true');
    Object.assign(window, { outside: await ended });
    await new Promise(resolve => setTimeout(resolve, 300));
    return names.filter(name => window[name as keyof Window]);
  }, foreign);
  expect(ran).toEqual([]);
});

test("the support chat's page lets no script in where it could reach the wallet", async ({ page, url }) => {
  await page.goto(`${url}/support.html`);
  const isIn = await page.evaluate(async () => {
    const frame = document.createElement('iframe');
    frame.src = location.href;
    document.body.append(frame);
    await new Promise(resolve => (frame.onload = resolve));
    const order = JSON.stringify({ script: '/chat/widget/any', player: {} });
    for (const target of [self, frame.contentWindow!]) target.postMessage(order, '*');
    await new Promise(resolve => setTimeout(resolve, 500));
    return [self, frame.contentWindow!].some(target => 'Intercom' in target);
  });
  expect(isIn).toBe(false);
});

test('no other page can show the client in a frame', async ({ page, url }) => {
  await page.setContent(`<iframe src="${url}"></iframe>`);
  const frame = await (await page.locator('iframe').elementHandle())!.contentFrame();
  await expect.poll(() => frame!.url()).toBe('chrome-error://chromewebdata/');
});
