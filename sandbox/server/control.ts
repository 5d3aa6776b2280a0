import { boxControls } from './boxes';
import type { Fault } from './faults';
import { gameControls } from './games/games';
import { type Seed, signIn } from './signIn';
import type { Player, State } from './state';
import { taskControls } from './tasks';
import { known, type World } from './world';

/** The side door: what tests and curious developers may do to the server, each as POST /control/<name>. */
export const controls = {
  ...taskControls,
  ...boxControls,
  ...gameControls,

  /** Signs a player in; who doesn't exist yet is made as the seed says. */
  signIn: (world: World, seed: Seed) => signIn(world, seed),
  setPlayer({ state }: World, { email, ...properties }: Partial<Player> & { email: string }) {
    return Object.assign(known(state, email), properties);
  },
  /** Changes values of the configuration, maintenance among them. */
  setConfig({ state }: World, values: Partial<State['config']>) {
    return Object.assign(state.config, values);
  },
  /** Sets the server's clock, which runs on from there; without a date it shows the real time again. */
  setClock({ state }: World, { date }: { date?: string }) {
    state.clockOffset = date ? Date.parse(date) - Date.now() : 0;
  },
  /** Makes the server quicker or slower to settle rounds, in seconds, and to hear of the chain, in blocks. */
  setDelays({ state }: World, delays: Partial<State['delays']>) {
    return Object.assign(state.delays, delays);
  },
  /** Makes the first node that clients ask lie. Tell it before they start, if only that it may later on. */
  setNode({ state }: World, lies: NonNullable<State['nodeLies']>) {
    state.nodeLies = lies;
    state.config.rpcPublicProviders = [`${state.url}/node`, state.chain.url];
  },
  /** Gives coins to a wallet. */
  fund({ state }: World, { address, ...amounts }: { address: string } & Parameters<State['chain']['fund']>[1]) {
    return state.chain.fund(address, amounts);
  },
  /** Another trader changes what a coin is worth on the exchange, by so many percent. */
  movePrice({ state }: World, { coin, percent }: { coin: 'ZLV' | 'ZLVP'; percent: number }) {
    return state.chain.movePrice(coin, percent);
  },
  /** Lets time pass, on the chain as well. */
  passTime({ state }: World, { seconds }: { seconds: number }) {
    state.clockOffset += seconds * 1000;
    return state.chain.passTime(seconds);
  },
  /** Makes an operation go wrong until `mend`. */
  fail({ faults }: World, fault: Fault) {
    faults.unshift(fault);
  },
  mend({ faults }: World) {
    faults.length = 0;
  },
  /** What the server was asked so far. */
  requests({ requests }: World, { operation }: { operation?: string }) {
    return requests.filter(request => !operation || [request.operation, ...request.fields].includes(operation));
  },
  /** The last sign-in code that was sent to an address. */
  readCode({ state }: World, { email }: { email: string }) {
    return [...state.codes.values()].findLast(code => code.email === email)?.token ?? null;
  },
};

type Controls = typeof controls;
type Answer<Name extends keyof Controls> = Promise<Awaited<ReturnType<Controls[Name]>>>;

export type Control = {
  [Name in keyof Controls]: Parameters<Controls[Name]> extends [World, infer Input]
    ? (input: Input) => Answer<Name>
    : () => Answer<Name>;
};

/** Opens the side door of the server at an address. */
export function openControl(url: string) {
  return new Proxy({} as Control, {
    get: (_, name: string) => async (input: unknown) => {
      const response = await fetch(`${url}/control/${name}`, { method: 'POST', body: JSON.stringify(input ?? {}) });
      if (!response.ok) throw new Error(`${name}: ${await response.text()}`);
      return response.json();
    },
  });
}
