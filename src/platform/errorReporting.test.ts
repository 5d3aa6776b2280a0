const mockSettings = { sentryDsn: '' as string | undefined };
const mockUpdate = { group: '' };
jest.mock('@/utils/env', () => ({
  ...jest.requireActual('@/utils/env'),
  settings: mockSettings,
  get otaUpdateGroup() {
    return mockUpdate.group;
  },
}));
jest.mock('./secureStore');
const mockClear = jest.fn();
const mockSentry = {
  init: jest.fn(),
  setTag: jest.fn(),
  setUser: jest.fn(),
  captureException: jest.fn(),
  getIsolationScope: () => ({ clearBreadcrumbs: mockClear }),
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
  return ErrorReporting;
}

test('without keys nothing is loaded or sent', async () => {
  await start({ sentryDsn: undefined });
  for (const call of Object.values(mockSentry)) if (jest.isMockFunction(call)) expect(call).not.toHaveBeenCalled();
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

test('reports of an update are read with its own source maps, not with those of the release', async () => {
  const distribution = async (group: string) => {
    mockUpdate.group = group;
    await start({ sentryDsn: 'https://key@host/1' });
    return mockSentry.init.mock.calls[0]![0].dist;
  };
  expect([await distribution('update'), await distribution('')]).toEqual(['update', undefined]);
});

test('nothing of a player who has left goes along with later reports', async () => {
  const reporting = await start({ sentryDsn: 'https://key@host/1' });
  reporting.setUser(null);
  await Promise.resolve();
  expect(mockSentry.setUser).toHaveBeenLastCalledWith(null);
  expect(mockClear).toHaveBeenCalledTimes(1);
});
