import { biometrics, type PromptTexts } from './biometrics';
import { secureStore } from './secureStore';

// The lock belongs to this installation, whoever signs in.
const keys = {
  authEnabled: 'Auth_Enabled',
  passCode: 'Pass_Code',
  tmpPassCode: 'TMP_Pass_Code',
  biometricEnabled: 'Biometric_Enabled',
} as const;

/** The optional lock before single important actions: a passcode, and on top of it a face or a finger. */
export const appLock = {
  /** An entry that can't be read may be a lock: it counts as one. */
  checkAuthEnabled: () =>
    secureStore.get(keys.authEnabled).then(
      entry => !!entry,
      (error: unknown) => {
        Console.error('[AppLock] Unreadable, so it counts as locked', error);
        return true;
      },
    ),
  enablePassCode: () => secureStore.set(keys.authEnabled, 'true'),
  savePassCodeToStorage: (code: string) => secureStore.set(keys.passCode, code),
  /** Keeps a new code until it is confirmed: till then it opens nothing. */
  saveTmpPassCodeToStorage: (code: string) => secureStore.set(keys.tmpPassCode, code),
  checkPassCode: async (code: string, fromTemporary = false) =>
    code === (await secureStore.get(fromTemporary ? keys.tmpPassCode : keys.passCode)),
  async disablePassCode() {
    for (const key of Object.values(keys)) await secureStore.delete(key);
  },

  checkBiometricAvailability: biometrics.isAvailable,
  checkBiometricEnabled: async () => !!(await secureStore.get(keys.biometricEnabled)),
  enableBiometric: () => secureStore.set(keys.biometricEnabled, 'true'),
  disableBiometric: () => secureStore.delete(keys.biometricEnabled),
  /** False also when the phone reports an error: the passcode then stands in. */
  promptBiometric: (texts: PromptTexts) =>
    biometrics.prompt(texts).catch((error: unknown) => {
      Console.error('[AppLock] The biometric prompt failed', error);
      return false;
    }),

  /** For a new wallet: a lock that nobody can open any more would hold it for good. */
  async forgetUnreadable() {
    const entries = await Promise.allSettled([keys.authEnabled, keys.passCode].map(secureStore.get));
    if (entries.some(entry => entry.status === 'rejected')) await appLock.disablePassCode();
  },
};
