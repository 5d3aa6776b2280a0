import { authenticateAsync, hasHardwareAsync, isEnrolledAsync } from 'expo-local-authentication';

/** The phone's own prompt speaks English without them. */
export type PromptTexts = { promptMessage: string; cancelLabel: string };

/** Face or finger; nothing of the kind in a browser. */
export const biometrics = {
  async isAvailable() {
    const [hardware, enrolled] = await Promise.all([hasHardwareAsync(), isEnrolledAsync()]);
    return hardware && enrolled;
  },
  /** True once the player was recognised. */
  prompt: async (texts: PromptTexts) => (await authenticateAsync(texts)).success,
};
