import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';

/** The identity token of the player's Apple account; the system's sheet asks for it. */
export const askApple = async (): Promise<string | undefined> => {
  const { identityToken } = await signInAsync({ requestedScopes: [AppleAuthenticationScope.EMAIL] });
  return identityToken ?? undefined;
};
