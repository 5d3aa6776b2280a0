import { appLock } from './appLock';
import { secureStore } from './secureStore';

jest.mock('./secureStore');
jest.mock('./biometrics', () => ({
  biometrics: { isAvailable: async () => false, prompt: () => Promise.reject(new Error()) },
}));

test('a lock that cannot be read stays locked, until a new wallet is made', async () => {
  await appLock.savePassCodeToStorage('1234');
  await appLock.enablePassCode();
  expect(await appLock.checkPassCode('1234')).toBe(true);
  await appLock.forgetUnreadable();
  expect(await appLock.checkAuthEnabled()).toBe(true);

  jest.spyOn(secureStore, 'get').mockRejectedValueOnce(new Error('broken'));
  expect(await appLock.checkAuthEnabled()).toBe(true);
  jest.spyOn(secureStore, 'get').mockRejectedValueOnce(new Error('broken'));
  await appLock.forgetUnreadable();
  expect(await appLock.checkAuthEnabled()).toBe(false);
  expect(await appLock.checkPassCode('1234')).toBe(false);
});

test('a failing prompt recognises nobody', async () => {
  expect(await appLock.promptBiometric({ promptMessage: 'Who is there?', cancelLabel: 'Nobody' })).toBe(false);
});
