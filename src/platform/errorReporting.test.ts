const mockSettings = { sentryDsn: '' as string | undefined, hasFirebase: false };
jest.mock('@/utils/env', () => ({ ...jest.requireActual('@/utils/env'), settings: mockSettings }));
jest.mock('./secureStore');
const mockSentry = {
  init: jest.fn(),
  setTag: jest.fn(),
  setUser: jest.fn(),
  captureException: jest.fn(),
};
jest.mock('@sentry/react-native', () => mockSentry);

async function start(values: Partial<typeof mockSettings>) {
  jest.resetModules();
  jest.clearAllMocks();
  Object.assign(mockSettings, values);
  const { ErrorReporting } = require('./errorReporting') as typeof import('./errorReporting');
  ErrorReporting.report('too early');
  await ErrorReporting.setup();
  ErrorReporting.setUser({ id: '1', email: null });
  await Promise.resolve();
}

test('without keys nothing is loaded or sent', async () => {
  await start({ sentryDsn: undefined });
  for (const call of Object.values(mockSentry)) expect(call).not.toHaveBeenCalled();
});

test('failures before the set-up are reported too, and no address with its query', async () => {
  await start({ sentryDsn: 'https://key@host/1' });
  expect(mockSentry.captureException).toHaveBeenCalledWith('too early');
  expect(mockSentry.setTag).toHaveBeenCalledWith('otaUpdateGroup', 'null');

  const { beforeSend, beforeBreadcrumb } = mockSentry.init.mock.calls[0]![0];
  const url = 'https://game.example/?s=secret';
  const reported = [beforeSend({ request: { url } }), beforeBreadcrumb({ data: { url, to: url, status: 200 } })];
  expect(JSON.stringify(reported)).not.toContain('secret');
});
