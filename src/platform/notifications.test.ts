import { notifications } from './notifications';

/** The push service as the phone knows it. */
const mockService = { isRegistered: false, answer: Promise.resolve() };
jest.mock('expo-device', () => ({ isDevice: true }));
jest.mock('expo-notifications', () => ({
  setNotificationHandler: () => {},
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
