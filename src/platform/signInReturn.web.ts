import type { OutsideRequest } from './signInReturn';

const REQUEST = 'signInRequest';

type Request = OutsideRequest & { state: string };
let returned: (Request & { token: string }) | undefined;
/** Where an answer to our own request has led, also one that says no. */
let page: string | undefined;

/** Takes an answer out of the page's address: an access token comes in its fragment, a code in its query. */
function takeFromAddress() {
  for (const part of [location.search, location.hash]) {
    const answer = new URLSearchParams(part.slice(1));
    const token = answer.get('access_token') ?? answer.get('code');
    if (!token && !answer.has('state')) continue;
    history.replaceState(history.state, '', location.pathname + (part === location.hash ? location.search : ''));
    return { token, state: answer.get('state') };
  }
}

let handed: { session: string; page: string } | undefined;

/** A phone opens this page with its own session in the address: nobody finds it there later. */
function takeSession() {
  const query = new URLSearchParams(location.search);
  const session = query.get('s');
  if (session === null) return;
  query.delete('s');
  const page = location.pathname.replace(/^\/+/, '/'); // two would lead to another site
  history.replaceState(history.state, '', `${page}${String(query) && `?${query}`}${location.hash}`);
  if (session) handed = { session, page };
}

/** The answer to a request that left this page for another service. */
export const signInReturn = {
  /** Remembers a request in this tab; its answer must carry the state. */
  expect(request: OutsideRequest): string {
    const state = crypto.randomUUID();
    sessionStorage.setItem(REQUEST, JSON.stringify({ ...request, state } satisfies Request));
    return state;
  },

  /** Before anything else reads the address: believes only the answer to our own request. */
  read() {
    takeSession();
    const answer = takeFromAddress();
    if (!answer) return;
    const asked = sessionStorage.getItem(REQUEST);
    sessionStorage.removeItem(REQUEST);
    const request = asked ? (JSON.parse(asked) as Request) : undefined;
    if (!request || request.state !== answer.state) return;
    page = location.pathname;
    if (answer.token) returned = { ...request, token: answer.token };
  },

  /** The answer, once, and only for whoever has asked. */
  take(account: string, playerId?: string): { token: string; redirectUri: string } | undefined {
    if (returned?.account !== account) return undefined;
    const answer = returned;
    returned = undefined;
    return answer.playerId === playerId ? answer : undefined;
  },

  takeHanded() {
    const given = handed;
    handed = undefined;
    return given;
  },

  /** Begins anew, as somebody who is signed in. */
  openPage: (path: string) => location.replace(path),

  isReturnTo: (path: string) => path === page,

  forget() {
    returned = undefined;
  },
};

({}) as typeof import('./signInReturn.web') satisfies typeof import('./signInReturn');
