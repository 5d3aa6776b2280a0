import { applicationId } from 'expo-application';
import { AuthRequest, makeRedirectUri } from 'expo-auth-session';
import { randomUUID } from 'expo-crypto';
import { instagramAuthUrl } from '@/utils/env';
import { fromSystemPage } from '@/utils/systemPage';

/** With which the game server learns from Instagram whose account it is. */
export type InstagramCode = { authCode: string; redirectUri: string };

/** Lets players show on Instagram's own page which account is theirs. */
export const instagramAccess = {
  /** Nothing when the player went back. */
  async ask(clientId: string, _playerId: string): Promise<InstagramCode | undefined> {
    const redirectUri = makeRedirectUri({ native: `${applicationId}.auth://instagram` });
    const request = new AuthRequest({
      clientId,
      redirectUri,
      scopes: ['user_profile'],
      extraParams: { display: 'popup', auth_nonce: randomUUID().replaceAll('-', '') },
      usePKCE: false, // the server exchanges the code, and has no verifier
    });
    const answer = await fromSystemPage(request.promptAsync({ authorizationEndpoint: instagramAuthUrl }));
    const authCode = answer.type === 'success' ? answer.params.code : undefined;
    return authCode ? { authCode, redirectUri } : undefined;
  },
  /** The code with which a page was opened again, once, and only for the player who has asked. */
  takeReturned: (_playerId: string): InstagramCode | undefined => undefined,
};
