import { instagramAuthUrl } from '@/utils/env';
import type { InstagramCode } from './instagramAccess';
import { signInReturn } from './signInReturn';

const account = 'instagram';

/** The browser leaves for Instagram, and comes back to the same page with the answer. */
export const instagramAccess = {
  ask(clientId: string, playerId: string): Promise<InstagramCode | undefined> {
    const redirectUri = location.origin + location.pathname;
    const query = new URLSearchParams({
      client_id: clientId,
      redirect_uri: redirectUri,
      response_type: 'code',
      scope: 'user_profile',
      display: 'popup',
      auth_nonce: crypto.randomUUID().replaceAll('-', ''),
      state: signInReturn.expect({ account, playerId, redirectUri }),
    });
    location.assign(`${instagramAuthUrl}?${query}`);
    return new Promise(() => {}); // this page is over
  },
  takeReturned(playerId: string): InstagramCode | undefined {
    const answer = signInReturn.take(account, playerId);
    return answer && { authCode: answer.token, redirectUri: answer.redirectUri };
  },
};

({}) as typeof import('./instagramAccess.web') satisfies typeof import('./instagramAccess');
