export const biometrics = {
  isAvailable: async () => false,
  prompt: async () => false,
};

({}) as typeof import('./biometrics.web') satisfies typeof import('./biometrics');
