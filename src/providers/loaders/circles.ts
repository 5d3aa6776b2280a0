import { isFresh } from '@/api/requests';

export type Question<Value> = {
  /** Another filter or another record has another key. */
  key: string;
  /** Of many requests, it sends no more than are wanted. */
  load: (isWanted: () => boolean) => Promise<Value>;
  /** Whoever names the same thing here, with the same key, asks the same. Without it, nobody else does. */
  sharedBy?: object;
  /** An old answer may be shown until the new one comes. */
  showsOld?: boolean;
};

export type Request<Value> = {
  /** Counts all requests: of several answers, the one that was asked for last holds. */
  turn: number;
  askedAt: number;
  answer: Promise<Value>;
  /** The handlers that have been told of its failure. */
  told: Set<unknown>;
};

type Member<Value> = (turn: number, answer: Value) => void;

/** All who ask one question: an answer reaches every one of them, whoever has asked for it. */
export type Circle<Value> = {
  members: Set<Member<Value>>;
  /** The last request, unless it has failed. */
  latest?: Request<Value>;
  /** The last good answer. */
  known?: { turn: number; askedAt: number; value: Value };
};

const shared = new WeakMap<object, Map<string, Circle<unknown>>>();

/** The owner is a session: nobody gets answers to another player. */
const nameOf = (owner: unknown, key: string) => `${String(owner)} ${key}`;

export const findCircle = <Value>(owner: unknown, { key, sharedBy }: Question<Value>) =>
  ((sharedBy && shared.get(sharedBy)?.get(nameOf(owner, key))) ?? { members: new Set() }) as Circle<Value>;

export function joinCircle<Value>(owner: unknown, question: Question<Value>, member: Member<Value>) {
  const circle = findCircle(owner, question);
  const { key, sharedBy } = question;
  const others = (sharedBy && shared.get(sharedBy)) ?? new Map<string, Circle<unknown>>();
  if (sharedBy) shared.set(sharedBy, others.set(nameOf(owner, key), circle as Circle<unknown>));
  circle.members.add(member);
  return {
    circle,
    /** The last one takes all along. */
    leave() {
      circle.members.delete(member);
      if (!circle.members.size) others.delete(nameOf(owner, key));
    },
  };
}

/** What a newcomer sees at once. */
export const peekInto = <Value>({ known }: Circle<Value>, { showsOld }: Question<Value>) =>
  known && (showsOld || isFresh(known.askedAt)) ? known.value : undefined;

let turns = 0;

export function sendInto<Value>(circle: Circle<Value>, { load }: Question<Value>): Request<Value> {
  const [turn, askedAt] = [++turns, Date.now()];
  const answer = load(() => circle.members.size > 0);
  const request = { turn, askedAt, answer, told: new Set() };
  circle.latest = request;
  answer.then(
    value => {
      if (turn > (circle.known?.turn ?? 0)) circle.known = { turn, askedAt, value };
      for (const member of circle.members) member(turn, value);
    },
    () => {
      if (circle.latest === request) circle.latest = undefined; // the next visit tries again
    },
  );
  return request;
}
