jest.mock('./secureStore');
jest.mock('expo-crypto', () => ({ randomUUID: jest.fn(jest.requireActual('node:crypto').randomUUID) }));

function start() {
  jest.resetModules();
  return {
    ...(require('./deviceId') as typeof import('./deviceId')),
    ...(require('./secureStore') as typeof import('./__mocks__/secureStore')),
    randomUUID: jest.mocked((require('expo-crypto') as typeof import('expo-crypto')).randomUUID),
  };
}

test('requests that start together share the one id that is stored', async () => {
  const { getDeviceId, contents } = start();
  const ids = await Promise.all([getDeviceId(), getDeviceId(), getDeviceId()]);
  expect(new Set(ids)).toEqual(new Set([contents.get('deviceId')]));
});

test('storage that fails costs no request, and never replaces the stored id', async () => {
  const { getDeviceId, contents, secureStore } = start();
  contents.set('deviceId', 'mine');
  secureStore.get.mockRejectedValue(new Error('busy'));
  const id = await getDeviceId();
  expect(id).toMatch(/.{32}/);
  expect(await getDeviceId()).toBe(id);
  expect(contents.get('deviceId')).toBe('mine');
});

test('without a UUID, 32 letters and digits do', async () => {
  const { getDeviceId, randomUUID } = start();
  randomUUID.mockImplementation(() => {
    throw new Error('no source');
  });
  expect(await getDeviceId()).toMatch(/^[A-Za-z0-9]{32}$/);
});
