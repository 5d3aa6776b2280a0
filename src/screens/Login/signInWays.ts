import type { ApolloClient } from '@apollo/client';
import { LOGIN_WITH_APPLE, LOGIN_WITH_FACEBOOK, LOGIN_WITH_GOOGLE } from '@/api/documents/account';
import { mutate } from '@/api/requests';
import type { ServerConfig } from '@/api/types';
import { askApple } from '@/platform/appleSignIn';
import { outsideSignIn } from '@/platform/outsideSignIn';
import { isAndroid, isIOS, isRunningInDevClient } from '@/utils/env';

const googleClientId = (config?: ServerConfig) => {
  if (isRunningInDevClient) return config?.googleWebClientId;
  if (isIOS) return config?.googleIosClientId;
  return isAndroid ? config?.googleAndroidClientId : config?.googleWebClientId;
};

const needed = (clientId?: string | null) => {
  if (!clientId) throw new Error('The configuration has no client id for this way to sign in');
  return clientId;
};

type Way = {
  /** The token of the outside account; nothing when the player went back. */
  ask: (config?: ServerConfig) => Promise<string | undefined>;
  /** Whether a failure to ask is told: the system's own sheet says enough. */
  tellsFailure: boolean;
  /** The token of a request that this page left for and now returns from. */
  returned: () => string | undefined;
  /** The session that the game server gives for it. */
  signIn: (client: ApolloClient, token: string) => Promise<string>;
};

/** The outside accounts with which a player signs in. */
export const signInWays = {
  google: {
    ask: async config => outsideSignIn.ask('google', needed(googleClientId(config))),
    tellsFailure: true,
    returned: () => outsideSignIn.takeReturned('google'),
    signIn: async (client, accessToken) => {
      const answer = await mutate(client, LOGIN_WITH_GOOGLE, { loginWithGoogleInput: { accessToken } });
      return answer.loginWithGoogle.access_token;
    },
  },
  apple: {
    ask: askApple,
    tellsFailure: false,
    returned: () => undefined,
    signIn: async (client, identityToken) => {
      const answer = await mutate(client, LOGIN_WITH_APPLE, { loginWithAppleInput: { identityToken } });
      return answer.loginWithApple.access_token;
    },
  },
  facebook: {
    ask: async config => outsideSignIn.ask('facebook', needed(config?.facebookAppId)),
    tellsFailure: true,
    returned: () => outsideSignIn.takeReturned('facebook'),
    signIn: async (client, accessToken) => {
      const answer = await mutate(client, LOGIN_WITH_FACEBOOK, { loginWithFacebookInput: { accessToken } });
      return answer.loginWithFacebook.access_token;
    },
  },
} satisfies Record<string, Way>;

export type SignInWay = keyof typeof signInWays;
