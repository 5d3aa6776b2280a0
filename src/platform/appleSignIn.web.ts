export const askApple = async (): Promise<string | undefined> => undefined;

({}) as typeof import('./appleSignIn.web') satisfies typeof import('./appleSignIn');
