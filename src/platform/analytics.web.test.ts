import { webcrypto } from 'node:crypto';
import { settings } from '@/utils/env';
import { useAnalytics } from './analytics.web';

const request = jest.fn<Promise<Response>, [string, RequestInit]>(() => Promise.reject(new Error('blocked')));
beforeAll(() => {
  Object.defineProperty(globalThis, 'crypto', { value: webcrypto });
  Object.assign(globalThis, { fetch: request, Console: { error: jest.fn() } });
});

test('screens are reported by plain requests, with a player once there is one, and without the address', () => {
  const { onScreenView, setUser } = useAnalytics();
  onScreenView('Login');
  expect(request).not.toHaveBeenCalled();

  settings.analyticsMeasurementId = 'G-1';
  history.replaceState(null, '', '/download/verify/1?token=secret');
  onScreenView('Login');
  setUser('7');
  onScreenView('Home');
  const [first, second] = request.mock.calls.map(([address]) => Object.fromEntries(new URL(address).searchParams));
  expect(first).toMatchObject({ tid: 'G-1', en: 'screen_view', 'ep.name': 'Login', 'ep.platform': 'web' });
  expect(second).toEqual({ ...first, 'ep.name': 'Home', uid: '7' });
  expect(first?.dl).toBe(location.origin);
  expect(document.scripts).toHaveLength(0);
});
