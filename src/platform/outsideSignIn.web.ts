import type { OutsideAccount } from './outsideSignIn';
import { signInReturn } from './signInReturn';

const services: Record<OutsideAccount, { address: string; scope: string }> = {
  google: { address: 'https://accounts.google.com/o/oauth2/v2/auth', scope: 'openid profile email' },
  facebook: { address: 'https://www.facebook.com/v23.0/dialog/oauth', scope: 'public_profile,email' },
};

/** The browser leaves for the other service, and the page is opened anew with the answer. */
export const outsideSignIn = {
  ask(account: OutsideAccount, clientId: string): Promise<string | undefined> {
    const { address, scope } = services[account];
    const redirectUri = `${location.origin}/`;
    const query = new URLSearchParams({
      client_id: clientId,
      redirect_uri: redirectUri,
      response_type: 'token',
      scope,
      state: signInReturn.expect({ account, redirectUri }),
    });
    location.assign(`${address}?${query}`);
    return new Promise(() => {}); // this page is over
  },
  takeReturned: (account: OutsideAccount) => signInReturn.take(account)?.token,
};

({}) as typeof import('./outsideSignIn.web') satisfies typeof import('./outsideSignIn');
