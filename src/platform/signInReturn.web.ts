const REQUEST = 'signInRequest';

type Request = { account: string; state: string };
let returned: { account: string; token: string } | undefined;

/** The answer of a sign-in that left this page for another service. It comes in the fragment of the page's address. */
export const signInReturn = {
  /** Remembers a request in this tab; its answer must carry the state. */
  expect(account: string): string {
    const state = crypto.randomUUID();
    sessionStorage.setItem(REQUEST, JSON.stringify({ account, state } satisfies Request));
    return state;
  },

  /** Before anything else reads the address: takes a token out of it, and believes only the answer to our own request. */
  read() {
    const answer = new URLSearchParams(location.hash.slice(1));
    const token = answer.get('access_token');
    if (!token) return;
    history.replaceState(history.state, '', location.pathname + location.search);
    const asked = sessionStorage.getItem(REQUEST);
    sessionStorage.removeItem(REQUEST);
    const request = asked ? (JSON.parse(asked) as Request) : undefined;
    if (request && request.state === answer.get('state')) returned = { account: request.account, token };
  },

  take(account: string): string | undefined {
    if (returned?.account !== account) return undefined;
    const { token } = returned;
    returned = undefined;
    return token;
  },

  forget() {
    returned = undefined;
  },
};

({}) as typeof import('./signInReturn.web') satisfies typeof import('./signInReturn');
