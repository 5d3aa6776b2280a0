import { notifications } from './notifications';

/** The push service as the phone knows it. */
const mockService = { isRegistered: false, answer: Promise.resolve(), tap: (_response: object) => {} };
jest.mock('expo-device', () => ({ isDevice: true }));
jest.mock('expo-notifications', () => ({
  setNotificationHandler: () => {},
  getLastNotificationResponse: () => null,
  clearLastNotificationResponse: () => {},
  addNotificationResponseReceivedListener(tap: typeof mockService.tap) {
    mockService.tap = tap;
    return { remove() {} };
  },
  getPermissionsAsync: async () => ({ granted: true }),
  cancelAllScheduledNotificationsAsync: async () => {},
  dismissAllNotificationsAsync: async () => {},
  async getDevicePushTokenAsync() {
    await mockService.answer;
    mockService.isRegistered = true;
    return { data: 'token' };
  },
  async unregisterForNotificationsAsync() {
    mockService.isRegistered = false;
  },
}));

test('a registration that is answered after its player has left does not last, and the next one does', async () => {
  let arrive = () => {};
  mockService.answer = new Promise(resolve => {
    arrive = resolve;
  });
  const late = notifications.registerForPushNotificationsAsync();
  await notifications.endAll();
  arrive();
  await late;
  await new Promise(resolve => setTimeout(resolve, 0));
  expect(mockService.isRegistered).toBe(false);

  expect(await notifications.registerForPushNotificationsAsync()).toBe('token');
  expect(mockService.isRegistered).toBe(true);
});

test('a tapped message tells what it is about, wherever the phone has put that', () => {
  const tapped = jest.fn();
  notifications.onTap(tapped);
  const type = 'reward-earned';
  for (const request of [
    { content: { data: { type } }, trigger: { type: 'push' } },
    { content: { data: null }, trigger: { type: 'push', payload: { aps: {}, type } } },
    { content: { data: {} }, trigger: null },
  ])
    mockService.tap({ notification: { request } });
  expect(tapped.mock.calls).toEqual([[type], [type], [undefined]]);
});
