import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { HostedPage } from './hostedPage.web';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

async function show(uri: string) {
  const heard: unknown[] = [];
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  await act(async () => root.render(<HostedPage uri={uri} title={uri} onMessage={data => heard.push(data)} />));
  const frame = document.querySelector<HTMLIFrameElement>(`[title="${uri}"]`)!;
  const tell = (data: string, origin: string, source: unknown = frame.contentWindow) =>
    dispatchEvent(new MessageEvent('message', { data, origin, source: source as Window }));
  return {
    heard,
    tell,
    rights: frame.getAttribute('sandbox')?.split(' '),
    leave: () => act(async () => root.unmount()),
  };
}

test('a page from our own address gets no address, so that it reads nothing of the app', async () => {
  const page = await show('/runner/');
  expect(page.rights).toContain('allow-scripts');
  expect(page.rights).not.toContain('allow-same-origin');
  page.tell('from the page', 'null');
  page.tell('from the app', location.origin);
  expect(page.heard).toEqual(['from the page']);
});

test('only the page that was opened is heard, and only while it shows', async () => {
  const page = await show('https://games.example.com/runner/?level=1');
  expect(page.rights).toContain('allow-same-origin');
  page.tell('from the page', 'https://games.example.com');
  page.tell('from where it has led', 'https://other.example.com');
  page.tell('from another window', 'https://games.example.com', window);
  await page.leave();
  page.tell('too late', 'https://games.example.com');
  expect(page.heard).toEqual(['from the page']);
});
