import { isFresh } from '@/api/requests';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { isSessionOver } from '@/utils/graphqlErrors';
import { reuse } from '@/utils/records';
import { type Question as Asked, findCircle, joinCircle, peekInto, type Request, sendInto } from './circles';

/** Told what failed, and whether the player waits for it in front of what was there before. */
export type OnError = (failure: unknown, isAwaited: boolean) => void;

export type Source<Value> = Asked<Value> & {
  /** What may be shown until the answer comes. */
  peek?: () => Value | null;
  /** Brings what is shown up to date with an answer that nobody sees come. Without it, the answer takes its place. */
  join?: (answer: Value, held: Value) => Value;
};

type Question<Value> = Source<Value> & { onError: OnError };

type State<Value> = {
  /** The last good answer. */
  held: { key: string; value: Value } | undefined;
  /** The key whose answer is on its way, with nothing of it to show yet. */
  awaited: string | undefined;
  /** The key whose last request has ended, well or not. */
  settled: string | undefined;
  /** The request that the player is waiting for. */
  refreshing: number | undefined;
  isExtending: boolean;
  isExtensionFailed: boolean;
};

/** Lives outside React, so that an answer meets the state of its own time and not that of its question. */
export function createLoader<Value>(owner: unknown, source: Source<Value>) {
  let question: Question<Value> = { ...source, onError: errorsHandler };
  let circle = findCircle(owner, source);
  let isOpen = false;
  let asked = 0;
  let answered = 0;
  let unanswered = 0;
  /** The request that the held value began with; if it came before `anew`, the next answer takes its place. */
  let start = 0;
  let anew = 0;
  /** What has become of the last request that this one waits for. */
  let awaited: { request: Request<Value>; result: Promise<Value | undefined> } | undefined;
  const listeners = new Set<() => void>();

  const known = peekInto(circle, source);
  let state: State<Value> = {
    held: known === undefined ? undefined : { key: source.key, value: known },
    awaited: undefined,
    settled: undefined,
    refreshing: undefined,
    isExtending: false,
    isExtensionFailed: false,
  };

  function set(changes: Partial<State<Value>>) {
    const next = reuse(state, { ...state, ...changes });
    if (next === state) return;
    state = next;
    for (const listener of listeners) listener();
  }

  /** Takes an answer, whoever has asked for it. */
  function take(turn: number, answer: Value) {
    if (turn <= answered) return;
    answered = turn;
    const { key, join } = question;
    const { held } = state;
    if (join && held?.key === key && start >= anew) return set({ held: { key, value: join(answer, held.value) } });
    start = turn;
    set({
      held: { key, value: answer },
      awaited: undefined,
      settled: key,
      isExtending: false,
      isExtensionFailed: false,
    });
  }

  async function wait(request: Request<Value>): Promise<Value | undefined> {
    const { key, peek, onError } = question;
    const { turn, answer, told } = request;
    const from = circle;
    const isWanted = () => isOpen && circle === from;
    asked = turn;
    if (state.held?.key !== key) {
      const value = peekInto(circle, question) ?? peek?.();
      set(value ? { held: { key, value } } : { awaited: key, settled: undefined });
    }
    unanswered++;
    try {
      const value = await answer;
      if (!isWanted()) return undefined;
      take(turn, value);
      return state.held?.value;
    } catch (failure) {
      if (!isWanted() || turn < asked) return undefined;
      set({ awaited: undefined, settled: key });
      if (isSessionOver(failure) || told.has(onError)) return undefined;
      told.add(onError);
      onError(failure, turn === state.refreshing);
      return undefined;
    } finally {
      unanswered--;
      if (turn === asked) set({ awaited: undefined });
    }
  }

  function follow(request: Request<Value>) {
    const result = wait(request);
    awaited = { request, result };
    return result;
  }
  // Who has left may still bring up to date what the others see.
  const send = () => sendInto(isOpen ? circle : findCircle(owner, question), question);
  const ask = () => follow(send());

  function visit() {
    const { latest } = circle;
    if (!latest || !isFresh(latest.askedAt)) return ask();
    return awaited?.request === latest ? awaited.result : follow(latest);
  }

  async function refresh() {
    const before = anew;
    const request = send();
    const { turn } = request;
    anew = turn;
    set({ refreshing: turn });
    const value = await follow(request);
    if (state.refreshing === turn) set({ refreshing: undefined });
    if (value === undefined && anew === turn) anew = before;
    return value;
  }

  async function extend(load: (value: Value) => Promise<Value>, append: (held: Value, more: Value) => Value) {
    const { held, isExtending } = state;
    const { key, onError } = question;
    if (held?.key !== key || isExtending) return;
    const from = start;
    const isWanted = () => isOpen && start === from && key === question.key;
    set({ isExtending: true, isExtensionFailed: false });
    unanswered++;
    try {
      const more = await load(held.value);
      if (isWanted()) set({ held: { key, value: append(state.held!.value, more) } });
    } catch (failure) {
      if (!isWanted() || isSessionOver(failure)) return;
      set({ isExtensionFailed: true });
      onError(failure, false);
    } finally {
      unanswered--;
      if (start === from) set({ isExtending: false });
    }
  }

  return {
    ask,
    visit,
    refresh,
    extend,
    /** Fetches anew, unless that is under way. */
    renew() {
      if (!unanswered) void ask();
    },
    /** The same, unless somebody else has just done it. */
    poll() {
      if (!unanswered) void (awaited?.request === circle.latest ? ask() : visit());
    },
    setQuestion(next: Question<Value>) {
      question = next;
    },
    /** Begins to take part in what is asked under the question's key. */
    open() {
      const joined = joinCircle(owner, question, take);
      circle = joined.circle;
      isOpen = true;
      answered = 0;
      return () => {
        isOpen = false;
        joined.leave();
      };
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    getState: () => state,
  };
}
