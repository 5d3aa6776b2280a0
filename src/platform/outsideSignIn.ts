import { applicationId } from 'expo-application';
import { AuthRequest, exchangeCodeAsync, makeRedirectUri, ResponseType } from 'expo-auth-session';
import { isAndroid } from '@/utils/env';

export type OutsideAccount = 'google' | 'facebook';

const google = {
  authorizationEndpoint: 'https://accounts.google.com/o/oauth2/v2/auth',
  tokenEndpoint: 'https://oauth2.googleapis.com/token',
};
const facebook = { authorizationEndpoint: 'https://www.facebook.com/v23.0/dialog/oauth' };

async function askGoogle(clientId: string) {
  const redirectUri = makeRedirectUri({ native: `${applicationId}${isAndroid ? '.auth://' : ':/oauthredirect'}` });
  const request = new AuthRequest({ clientId, redirectUri, scopes: ['openid', 'profile', 'email'] });
  const answer = await request.promptAsync(google);
  if (answer.type !== 'success' || !answer.params.code) return undefined;
  const { accessToken } = await exchangeCodeAsync(
    { clientId, redirectUri, code: answer.params.code, extraParams: { code_verifier: request.codeVerifier ?? '' } },
    google,
  );
  return accessToken;
}

async function askFacebook(clientId: string) {
  const request = new AuthRequest({
    clientId,
    redirectUri: makeRedirectUri({ native: `fb${clientId}://authorize` }),
    responseType: ResponseType.Token,
    scopes: ['public_profile', 'email'],
    usePKCE: false,
  });
  const answer = await request.promptAsync(facebook);
  return answer.type === 'success' ? answer.params.access_token : undefined;
}

/** Signs in with an account of another service, in a browser session: its access token, or nothing when the player went back. */
export const outsideSignIn = {
  ask: (account: OutsideAccount, clientId: string): Promise<string | undefined> =>
    account === 'google' ? askGoogle(clientId) : askFacebook(clientId),
  /** The token with which a page was opened again, once. */
  takeReturned: (_account: OutsideAccount): string | undefined => undefined,
};
